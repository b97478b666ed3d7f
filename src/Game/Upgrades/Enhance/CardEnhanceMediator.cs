namespace Game.Upgrades.Enhance;

/// <summary>Registered before the result's mediator, so that the screen has the enhanced card when the result opens.</summary>
[StartupMediator(12, ApplicationFacade.MODULE_CARD_ENHANCE)]
public sealed class CardEnhanceMediator(EnhanceView view) : WorkshopMediator(NAME, view)
{
    public const string NAME = "CardEnhanceMediator";

    private const int FirstStage = 0;
    private const int StepWithCard = 310;
    private const int TutorialCard = 16;

    private bool bShowAppRating;

    public override string GetModuleName() => ApplicationFacade.MODULE_CARD_ENHANCE;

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

    [Hears(ApplicationFacade.GET_ENHANCE_CARD_REPLY)]
    private void ShowCards() => Fill(() =>
    {
        view.Clear();
        Open();
        view.SetContent();
    });

    [Hears(ApplicationFacade.MENU_OPTION_MERGE_CARD)]
    private void Enhance()
    {
        view.SaveContent();
        CardMergeResultMediator.animCard = view.GetASacrifice();
    }

    [Hears(ApplicationFacade.ENHANCE_CARD_REPLY)]
    private void TakeEnhanced(EnhanceResultVO reply)
    {
        view.OnEnhanceFinishedReply(reply);
        bShowAppRating |= reply.newCard is { } enhanced && enhanced.level == enhanced.maxLevel;
    }

    [Hears(ApplicationFacade.FTE_PING_HINT_OBJECT)]
    private void PointAt(string tag)
    {
        if (!isActive)
            return;
        if (tag == ApplicationFacade.MENU_OPTION_MERGE_CARD && view.IsTooDear)
        {
            // The lesson comes again when the player may have the gold.
            SendNotification(ApplicationFacade.FTE_BREAK_CURRENT_STAGE);
            ConfirmationExtension.Tell(LocalizationKey.NOT_ENOUGH_GOLD);
        }
        else if (view.PingObjectByName(tag) is { } found)
        {
            SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT, found);
        }
    }

    [Hears(ApplicationFacade.FTE_PING_DRAG_OBJECT)]
    private void PointAtCards(string hint)
    {
        if (isActive)
            view.PongHintedCards(hint);
    }

    /// <summary>The scripted lesson needs a card that the server hasn't given.</summary>
    private void HardCodeFteStage()
    {
        if (ProxyManager.GetProxy<FTEProxy>()?.CheckFteStageAndStep(FirstStage, StepWithCard) != true
            || gdsProxy.gds_GetDeckItemVO(TutorialCard) is not { } card)
            return;
        view.picker.AddItem(new UICardPageItemVO(card));
        ProxyManager.GetProxy<MergeProxy>()?.AddCard(card);
    }
}
