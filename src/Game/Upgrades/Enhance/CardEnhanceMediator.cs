namespace Game.Upgrades.Enhance;

/// <summary>Registered before the result's mediator, so that the screen has the enhanced card when the result opens.</summary>
[StartupMediator(12, ApplicationFacade.MODULE_CARD_ENHANCE)]
public sealed class CardEnhanceMediator(EnhanceView view) : WorkshopMediator(NAME, view)
{
    /// <summary>The hearth is part of the screen, whose first card lies on the anvil.</summary>
    protected override string Room => "Bg/bg_forge_room";

    public const string NAME = "CardEnhanceMediator";

    private const int FirstStage = 0;
    private const int StepWithCard = 310;
    private const int TutorialCard = 16;

    private bool bShowAppRating;

    /// <summary>The card whose profile has asked for the screen.</summary>
    private DeckItemVO? prepared;

    public override string GetModuleName() => ApplicationFacade.MODULE_CARD_ENHANCE;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.ENHANCE_CARD_PERPARE, ApplicationFacade.GET_ENHANCE_CARD_REPLY, EnhanceView.SAVE_MERGE,
        ApplicationFacade.ENHANCE_CARD_REPLY, ApplicationFacade.FTE_PING_HINT_OBJECT, ApplicationFacade.FTE_PING_DRAG_OBJECT,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.ENHANCE_CARD_PERPARE, DeckItemVO card):
                prepared = card;
                break;
            case (ApplicationFacade.GET_ENHANCE_CARD_REPLY, _):
                Fill();
                break;
            case (EnhanceView.SAVE_MERGE, _):
                view.SaveContent();
                CardMergeResultMediator.animCard = view.GetASacrifice();
                break;
            case (ApplicationFacade.ENHANCE_CARD_REPLY, EnhanceResultVO reply):
                view.OnEnhanceFinishedReply(reply);
                bShowAppRating |= reply.newCard is { } enhanced && enhanced.level == enhanced.maxLevel;
                break;
            case (ApplicationFacade.FTE_PING_HINT_OBJECT, EnhanceView.SAVE_MERGE) when isActive && view.IsTooDear:
                // The lesson comes again when the player may have the gold.
                SendNotification(ApplicationFacade.FTE_BREAK_CURRENT_STAGE);
                ConfirmationExtension.Tell("error.10008");
                break;
            case (ApplicationFacade.FTE_PING_HINT_OBJECT, string tag) when isActive && view.PingObjectByName(tag) is { } found:
                SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT, found);
                break;
            case (ApplicationFacade.FTE_PING_DRAG_OBJECT, string hint) when isActive:
                view.PongHintedCards(hint);
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        if (bShowAppRating)
        {
            bShowAppRating = false;
            SendNotification(ApplicationFacade.MODULE_APP_RATING);
        }

        base.OnModuleSwitchedIn();
        GreyOut("enhance");
        if (!TutorialState.IsFirstStageOver)
        {
            SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_merge");
            SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_Inventory_Trigger");
        }
        else if (!TutorialState.IsOnScreen)
        {
            SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_currency_enhance");
        }
    }

    public override void OnModuleSwitchedOut()
    {
        base.OnModuleSwitchedOut();
        view.picker.CanDragY = true;
    }

    public override void OnModuleReturned(string lastModuleName)
    {
        if (TutorialState.IsRunning)
            HardCodeFteStage();
        base.OnModuleReturned(lastModuleName);
    }

    private void Fill()
    {
        DeckItemVO? chosen = MergeProxy.allCards.Find(card => card.gid == prepared?.gid && card.id == prepared.id);
        prepared = null;
        view.Clear();
        Open();
        view.SetContent();
        if (chosen == null)
            return;
        view.enhanceViewController.ShowView(AutoEnhanceMain.ViewStatus.Base);
        view.PlaceBaseCard(chosen);
    }

    /// <summary>The scripted lesson needs a card that the server hasn't given.</summary>
    private void HardCodeFteStage()
    {
        if (ProxyManager.GetProxy<FTEProxy>()?.CheckFteStageAndStep(FirstStage, StepWithCard) != true
            || GDSProxy.Instance.gds_GetDeckItemVO(TutorialCard) is not { } card)
            return;
        view.picker.AddItem(new UICardPageItemVO(card));
        ProxyManager.GetProxy<MergeProxy>()?.AddCard(card);
    }
}
