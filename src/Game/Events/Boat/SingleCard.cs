namespace Game.Events.Boat;

/// <summary>A slot of the boat: idle, counting a fusion down, or ready to be collected.</summary>
public sealed class SingleCard : Component
{
    public StarRow starRow = null!;
    public Label timeLabel = null!;
    public ViewObject plus = null!;
    public ViewObject sparks = null!;
    public ViewObject glow = null!;
    public Action<SingleCard>? OnCardClickAction;

    private bool isFusing;

    /// <summary>By the clock that goes on even while the machine sleeps.</summary>
    private float readyAt;

    /// <summary>The stars of the cards that it makes.</summary>
    public int mStar { get; private set; }

    public void SetContent(int star, SingleBoatVO? slot)
    {
        (mStar, isFusing, readyAt) = (star, slot is { status: SingleBoatVO.STATUES_INMERGE }, Clock.RealTime + (slot?.reTime ?? 0));
        starRow.Show(star);
        ShowTime();
    }

    public void ShowTime()
    {
        int secondsLeft = (int)Math.Ceiling(readyAt - Clock.RealTime);
        bool isRunning = isFusing && secondsLeft > 0;
        Get<TouchBox>()!.On = !isRunning;
        plus.Active = !isFusing;
        sparks.Active = isRunning;
        glow.Active = isFusing && !isRunning;
        timeLabel.SetActive(isFusing);
        timeLabel.Text = isRunning ? Utils.ts2HMS(secondsLeft) : DataStr.getString(LocalizationKey.MAGICBOAT_MERGE_GETFUSE);
    }

    private void OnCardClick() => OnCardClickAction?.Invoke(this);
}
