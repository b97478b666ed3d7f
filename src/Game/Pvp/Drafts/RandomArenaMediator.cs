namespace Game.Pvp.Drafts;

/// <summary>The enrolment and the picks of the random arena.</summary>
[StartupMediator(161)]
public sealed class RandomArenaMediator : DynamicModuleMediator<RandomArenaModule>
{
    public override string ModuleMenu => ApplicationConstants.MODULE_RANDOM_ARENA;

    protected override string ViewPrefabPath => "Prefabs/RandomArena/RandomArenaModule";

    private static RandomArenaProxy Arena => ProxyManager.GetProxy<RandomArenaProxy>()!;

    public override string GetModuleName() => ApplicationConstants.MODULE_RANDOM_ARENA;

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
                ConfirmationExtension.GetConfirmationVO("RandomArena.Tips.1", FeeOf(useGems)).SetOkClickHandler(() => Arena.Enroll(useGems))
                    .ShowConfirmView();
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

            case (ApplicationConstants.SHOW_REWARDS_PREVIEW, _):
                Arena.ReqGetRewards();
                break;

            case (ApplicationFacade.SHOW_CARD_BROWSER, _):
                SendNotification(ApplicationFacade.SHOW_CARD_BROWSER, args as DeckItemVO);
                break;
        }
    }

    [Hears(ApplicationConstants.ENTER_MODULE_RANDOM_ARENA)]
    private void Enter(object? answer)
    {
        if (answer is EntranceStatusVO step)
            ShowStep(step);
        else
            Arena.Enter();
    }

    /// <summary>The editor has no other way out, and another window may have given up the run.</summary>
    [Hears(ApplicationFacade.RESULT_ERROR_POP_FINISHED)]
    private void OnRefusalRead(BaseVO refused)
    {
        if (refused.action == "RandomArenaService.editParty")
            SendNotification(ApplicationFacade.MENU_OPTION_DECK_EDITOR_BACK);
    }

    [Hears(ApplicationConstants.RANDOM_ARENA_EDITOR_DECK)]
    private void EditParty() => Arena.GetCards();

    [Hears(ApplicationConstants.RANDOM_ARENA_CANCEL)]
    private void GiveUp() => Arena.ReqGiveUp();

    [Hears(ApplicationConstants.GET_HELP)]
    private void ShowHelp()
    {
        if (isActive)
            SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.RandomArena);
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
        // An arena beneath is that of a run which another window has given up. It would ask for this step whenever the player closes it.
        ProxyManager.GetProxy<ModuleStackProxy>()?.Close(ApplicationFacade.ENTER_TOURNAMENT);
        View?.SetContent(step);
        bool hasMenu = step.status is RandomArenaProxy.RA_STATUS_CLAN_SELECTED or RandomArenaProxy.RA_STATUS_SECOND_OPTIONS_SELECTED;
        HideSidebar(!hasMenu, new HideSideBarParam { bNow = true, bHideBuyMore = true });
    }

    private static string FeeOf(int useGems)
    {
        var step = Arena.curVO!;
        return useGems == 1
            ? DataStr.getString("item.used", Currency.Gems.Name, Utils.IntToString(step.entrancePrice))
            : DataStr.getString("item.used", Names.OfItem(step.entranceFeeItem), 1);
    }
}
