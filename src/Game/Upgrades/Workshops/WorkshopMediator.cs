namespace Game.Upgrades.Workshops;

/// <summary>Base of the workshops' mediators: their forge, and what is due when the player comes back to one.</summary>
public abstract class WorkshopMediator(string name, WorkshopView workshop) : GameModuleMediator(name, workshop)
{
    /// <summary>The party that was loaded when the workshop was filled.</summary>
    private List<DeckItemVO?>? party;

    public override void OnModuleSwitchedIn() => MainContainer.SetBackground("Bg/bg_deck");

    public override void OnModuleSwitchedOut() => CardBrowser.bCouldNotBeShown = false;

    public override void OnModuleReturned(string lastModuleName)
    {
        workshop.OnMediatorReturn();
        if (!ItemProxy.INVENTORY_COLLETED && party == DeckProxy.cardSlots)
            return;
        // Cards have come out of the vault or a chest, or a party's screen has loaded its own and may have changed who is in use.
        SendNotification(ApplicationFacade.SIDE_BAR_CLICK, GetModuleName());
    }

    protected override Change LoadsAgainAfter => Change.Choice;

    protected override void LoadAgain() => SendNotification(ApplicationFacade.SIDE_BAR_CLICK, GetModuleName());

    [Hears(ApplicationFacade.TOOGLE_CARD_LOCK_OK)]
    private void TakeLock(CardLockVO reply)
    {
        if (reply.lockcard is { } changed)
            workshop.TakeLock(changed);
    }

    /// <summary>Opens the workshop with the cards that have come, unless it is only being filled anew.</summary>
    protected void Open()
    {
        party = DeckProxy.cardSlots;
        ItemProxy.INVENTORY_COLLETED = false;
        if (!isPeek)
            Push();
    }

    /// <summary>Shows the cards that have come. When the open screen loads again, the player's choice stays on the tray.</summary>
    protected void Fill(Action fill)
    {
        var chooseAgain = IsLoadedAgain ? workshop.KeepChoice() : null;
        fill();
        chooseAgain?.Invoke();
    }

    /// <summary>The side bar's button of the workshop that the player is in.</summary>
    protected void GreyOut(string tag) => SendNotification(ApplicationFacade.SET_SIDE_BAR_GRAY, new SideButtonGrayVO(tag, true));
}
