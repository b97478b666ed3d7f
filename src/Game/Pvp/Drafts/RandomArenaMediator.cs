namespace Game.Pvp.Drafts;

/// <summary>The enrolment and the picks of the random arena.</summary>
[StartupMediator(161)]
public class RandomArenaMediator : DynamicModuleMediator<RandomArenaModule>
{
    public override string ModuleMenu => ApplicationConstants.MODULE_RANDOM_ARENA;

    protected override string ViewPrefabPath => "Prefabs/RandomArena/RandomArenaModule";

    private static RandomArenaProxy Arena => ProxyManager.GetProxy<RandomArenaProxy>()!;

    public override string GetModuleName() => ApplicationConstants.MODULE_RANDOM_ARENA;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationConstants.ENTER_MODULE_RANDOM_ARENA, ApplicationConstants.RANDOM_ARENA_EDITOR_DECK, ApplicationConstants.RANDOM_ARENA_CANCEL,
        ApplicationConstants.GET_HELP,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name)
        {
            case ApplicationConstants.ENTER_MODULE_RANDOM_ARENA when notification is { Type: RandomArenaProxy.SERVER_RESPONSE, Body: EntranceStatusVO step }:
                ShowStep(step);
                break;

            case ApplicationConstants.ENTER_MODULE_RANDOM_ARENA:
                Arena.Enter();
                break;

            case ApplicationConstants.RANDOM_ARENA_EDITOR_DECK:
                Arena.GetCards();
                break;

            case ApplicationConstants.RANDOM_ARENA_CANCEL:
                Arena.ReqGiveUp();
                break;

            // The editor has no other way out, and another window may have given up the run.
            case ApplicationFacade.RESULT_ERROR_POP_FINISHED when notification.Body is BaseVO { action: "RandomArenaService.editParty" }:
                SendNotification(ApplicationFacade.MENU_OPTION_DECK_EDITOR_BACK);
                break;

            case ApplicationConstants.GET_HELP when isActive:
                SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.RandomArena);
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        base.OnModuleSwitchedIn();
        MainContainer.SetBackground("Tournament/bg_random_arena");
    }

    public override void OnModulePopup() => ReleaseView();

    public override void OnModuleReturned(string lastModuleName)
    {
        if (Arena.curVO is { status: > RandomArenaProxy.RA_STATUS_CARDS_SELECTED })
            Pop();
    }

    protected override void HandlerViewEvent(string msgName, object? args)
    {
        switch (msgName, args)
        {
            case (ApplicationConstants.CLOSE, _):
                SafePop();
                break;

            case (ApplicationConstants.RANDOM_ARENA_ENROLL, int useGems):
                ConfirmationExtension.GetConfirmationVO("RandomArena.Tips.1").SetOkClickHandler(() => Arena.Enroll(useGems)).ShowConfirmView();
                break;

            case (ApplicationConstants.RANDOM_ARENA_CLAN_SLECETED, int index):
                Arena.ClanSelect(index);
                break;

            case (ApplicationConstants.RANDOM_ARENA_COMBO_SLECETED, int index):
                Arena.ComboSelect(index);
                break;

            case (ApplicationConstants.RANDOM_ARENA_CARDS_SLECETED, int index):
                Arena.CardSelect(index);
                break;

            case (RandomArenaModule.SHOW_REWARDS_PREVIEW, _):
                Arena.ReqGetRewards();
                break;

            case (ApplicationFacade.SHOW_CARD_BROWSER, _):
                SendNotification(ApplicationFacade.SHOW_CARD_BROWSER, args as DeckItemVO);
                break;
        }
    }

    private void ShowStep(EntranceStatusVO step)
    {
        if (step.status == RandomArenaProxy.RA_STATUS_CARDS_EDITOR)
        {
            SafePop(bShowNext: false);
            RunScreens.EditParty(DeckEditMode.RandomArena, step.cards, step.deck);
            return;
        }

        // The selectors fill only while they are on screen.
        Push();
        View?.SetContent(step);
        bool hasMenu = step.status is RandomArenaProxy.RA_STATUS_CLAN_SELECTED or RandomArenaProxy.RA_STATUS_SECOND_OPTIONS_SELECTED;
        HideSidebar(!hasMenu, new HideSideBarParam { bNow = true, bHideBuyMore = true });
    }
}
