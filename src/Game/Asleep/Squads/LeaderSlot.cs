namespace Game.Asleep.Squads;

/// <summary>A place for one card, with a hint while it is empty. A double tap opens the card's profile.</summary>
public sealed class LeaderSlot : Component
{
    public ViewObject go_lock = null!;
    public ViewObject? go_shine;
    public Card leaderCard = null!;
    public UIClicker clicker = null!;
    public ViewObject go_tip = null!;

    public DeckItemVO? data { get; private set; }

    public bool IsEmpty() => data == null;

    public void SetContent(DeckItemVO? card)
    {
        data = card;
        go_lock.Active = card != null;
        go_tip.Active = card == null;
        leaderCard.SetActive(card != null);
        leaderCard.SetDecorator(card);
    }

    public void Clear() => SetContent(null);

    /// <summary>Lights the slot. The object itself stays as it is.</summary>
    public new void SetActive(bool isLit) => go_shine?.Active = isLit;

    protected override void FirstShown() => clicker.doubleClickHandler += (_, _) =>
    {
        if (data != null)
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.SHOW_CARD_BROWSER, data);
    };
}
