namespace Game.Events.Boat;

/// <summary>A slot of the boat: idle, counting a fusion down, or ready to be collected.</summary>
public class SingleCard : Component
{
    public StarRow starRow = null!;
    public Label timeLabel = null!;
    public ViewObject plus = null!;
    public ViewObject sparks = null!;
    public ViewObject glow = null!;
    public Action<SingleCard>? OnCardClickAction;

    private bool isFusing;
    private int mRemainTime;

    /// <summary>The stars of the cards that it makes.</summary>
    public int mStar { get; private set; }

    public void SetContent(int star, SingleBoatVO? slot)
    {
        (mStar, isFusing, mRemainTime) = (star, slot is { status: SingleBoatVO.STATUES_INMERGE }, slot?.reTime ?? 0);
        starRow.Show(star);
        Show();
    }

    public void PassSecond()
    {
        mRemainTime--;
        Show();
    }

    private void Show()
    {
        bool isRunning = isFusing && mRemainTime >= 1;
        Get<TouchBox>()!.On = !isRunning;
        plus.Active = !isFusing;
        sparks.Active = isRunning;
        glow.Active = isFusing && !isRunning;
        timeLabel.SetActive(isFusing);
        timeLabel.Text = isRunning ? Utils.ts2HMS(mRemainTime) : DataStr.getString(LocalizationKey.MAGICBOAT_MERGE_GETFUSE);
    }

    private void OnCardClick() => OnCardClickAction?.Invoke(this);
}
