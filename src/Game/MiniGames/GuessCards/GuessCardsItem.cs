namespace Game.MiniGames.GuessCards;

/// <summary>One card on the table.</summary>
public sealed class GuessCardsItem : Component
{
    private const float FlipSeconds = 0.15f;

    public ViewObject face = null!;
    public ViewObject front = null!;
    public ViewObject back = null!;
    public CommonReward reward = null!;
    public ViewObject sparks = null!;
    public Action? Clicked;

    /// <summary>None while it lies face down.</summary>
    public QuestRewardNewVO? data { get; private set; }

    public void Show(QuestRewardNewVO? content)
    {
        StopRoutines();
        data = content;
        face.LocalScale = Vector3.One;
        sparks.Active = false;
        ShowFace();
    }

    public void Flip(QuestRewardNewVO? content)
    {
        data = content;
        sparks.Active = content != null;
        StartRoutine(CardTurn.Play(face, FlipSeconds, ShowFace));
    }

    /// <summary>Hiding may have ended a flip half way.</summary>
    protected override void Enabled() => Show(data);

    private void ShowFace()
    {
        (front.Active, back.Active) = (data != null, data == null);
        if (data != null)
            reward.SetContentCustomly(data, showName: true);
    }

    private void OnClick()
    {
        if (data == null)
            Clicked?.Invoke();
    }
}
