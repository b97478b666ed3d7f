namespace Game.Towers.WorldBosses;

/// <summary>The seven lists of world bosses and their pop-ups.</summary>
[StartupMediator(9, ApplicationFacade.MODULE_WORLD_BOSS)]
public sealed partial class WorldBossMediator(WorldBossView view) : GameModuleMediator(nameof(WorldBossMediator), view)
{
    private const string VersusSource = "world_boss";
    private const int EventOver = 10897;

    /// <summary>The bosses to fight, as the server last gave them.</summary>
    private WorldBossGetVO known = new();

    /// <summary>A battle or another screen has changed them since.</summary>
    private bool isOutdated;

    private Undertaking? undertaking;

    private static WorldBossProxy Bosses => WorldBossProxy.Instance!;

    public override string GetModuleName() => ApplicationFacade.MODULE_WORLD_BOSS;

    public override void OnRegister()
    {
        view.EnterBattle += OnEnterBattle;
        view.CancelAutoBattle += EndSeries;
    }

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_boss");
        MainContainer.SetOTABackground("bg_battle");
        if (!IsLoadedAgain)
            view.HidePopups();
        ShowRewardCount(known.rewardCount);
        if (!isOutdated)
            return;
        isOutdated = false;
        // The lists behind the tool bar are those of before the battle.
        if (view.curTab > WorldBossTab.MyJoined)
            view.ToggleTab(WorldBossTab.MyDiscovery);
        SendNotification(ApplicationFacade.WORLD_BOSS_REFRESH);
    }

    public override void OnModuleReturned(string lastModuleName)
    {
        if (lastModuleName == ApplicationFacade.MODULE_BOSS_FIGHTING)
            CloseSearch();
    }

    // An auto battle must not go on spending behind another screen.
    public override void OnModuleSwitchedOut()
    {
        if (undertaking is Series)
            Undertake(null);
    }

    protected override void LoadAgain()
    {
        SendNotification(ApplicationFacade.WORLD_BOSS_REFRESH);
        if (view.curTab == WorldBossTab.Abyss)
            AskForAbyss();
    }

    [Hears(ApplicationFacade.MODULE_WORLD_BOSS)]
    private void Open(WorldBossGetVO reply)
    {
        (isOutdated, known) = (false, reply);
        var tab = IsLoadedAgain || (isActive && view.curTab <= WorldBossTab.MyJoined) ? view.curTab : WorldBossTab.MyDiscovery;
        if (!isActive)
            Push();
        view.SetContent(reply, tab);
        ShowRewardCount(reply.rewardCount);
    }

    [Hears(ApplicationFacade.WORLD_BOSS_REFRESH)]
    private void Refresh() => Bosses.GetWorldBoss(known.id, known.from);

    [Hears(ApplicationFacade.WORLD_BOSS_NEED_REFRESH)]
    private void RefreshOnReturn() => isOutdated = true;

    [Hears(ApplicationFacade.WORLD_BOSS_HELP)]
    private void ShowHelp() => SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.WORLDBOSS);

    [Hears(ApplicationFacade.WORLD_BOSS_BACK)]
    private void GoBack()
    {
        // The count-down covers the lists, so the back key comes here and not to the button that cancels.
        if (undertaking is Series)
            EndSeries();
        else if (view.curTab > WorldBossTab.MyJoined)
            view.ToggleTab(WorldBossTab.MyDiscovery);
        else if (known.from == nameof(QuestPanelMediator))
            SendNotification(ApplicationFacade.MODULE_QUEST_AREA);
        else
            Pop();
    }

    [Hears(ApplicationFacade.RESULT_ERROR_POP_FINISHED)]
    private void OnRefusalRead(BaseVO refused)
    {
        // The search would go on offering it.
        if (refused.code == ServerErrorCode.GVG_ENEMY_WAS_DEAD)
            CloseSearch();

        if (refused.code == EventOver)
            SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_QUEST);
        else if (refused.action == WorldBossProxy.BattleAction)
            moduleStackProxy?.ShowHiddenTop();
        else if (isPeek && !refused.isOfReload)
            Miss(Change.Time);
    }

    [Hears(ApplicationFacade.WORLD_BOSS_REMOVE)]
    private void Remove(WorldBossTabItem row) => view[row.tab].RemoveItem(row.item);

    [Hears(ApplicationFacade.WORLD_BOSS_RELEASE)]
    private void AskWhomToCall(WorldBossItemVO boss) => view.releaseView.SetContent(boss);

    [Hears(ApplicationFacade.WORLD_BOSS_RELEASE_OK)]
    private void ShowReleased(WorldBossVO reply)
    {
        if (reply.boss == null)
            return;
        view.releaseView.SetActive(false);
        view[WorldBossTab.MyDiscovery].UpdateItem(reply.boss);
    }

    [Hears(ApplicationFacade.WORLD_BOSS_SEARCH)]
    private void OpenSearch() => view.searchView.SetContent(null);

    [Hears(ApplicationFacade.WORLD_BOSS_SEARCH_OK)]
    private void ShowFound(WorldBossVO reply) => view.searchView.SetContent(reply.boss);

    [Hears(ApplicationFacade.WORLD_BOSS_REWARDS)]
    private void AskForRewards() => Bosses.GetRewards();

    [Hears(ApplicationFacade.WORLD_BOSS_REWARDS_OK)]
    private void ListRewards(WorldBossListVO reply)
    {
        view.ShowList(WorldBossTab.Rewards, reply.bosses);
        ShowRewardCount(Math.Max(known.rewardCount, reply.bosses?.Count ?? 0));
    }

    [Hears(ApplicationFacade.WORLD_BOSS_CLAIM_REWARD)]
    private void ShowClaimed(WorldBossClaimVO reply)
    {
        if (reply.claimItem == null)
            return;
        view[WorldBossTab.Rewards].UpdateItem(reply.claimItem);
        ShowLoot(reply);
        ShowRewardCount(Math.Max(known.rewardCount - 1, 0));
    }

    [Hears(ApplicationFacade.WORLD_BOSS_CLAIM_ALL_REWARDS)]
    private void ShowAllClaimed(WorldBossClaimVO reply)
    {
        view.ShowList(WorldBossTab.Rewards, null);
        ShowLoot(reply);
        ShowRewardCount(0);
    }

    [Hears(ApplicationFacade.WORLD_BOSS_LOGS)]
    private void AskForLogs() => Bosses.GetLogs();

    [Hears(ApplicationFacade.WORLD_BOSS_LOGS_OK)]
    private void ListLogs(WorldBossListVO reply) => view.ShowList(WorldBossTab.Logs, reply.bosses);

    [Hears(ApplicationFacade.WORLD_BOSS_LOG)]
    private void ShowLog(WorldBossItemVO boss)
    {
        view[WorldBossTab.Logs].UpdateItem(boss);
        view.logView.SetContent(boss);
    }

    private void ShowLoot(WorldBossClaimVO reply)
    {
        view.ShowRewards(reply.rewards);
        view.UpdateTicket(known.ticketId);
    }

    private void ShowRewardCount(int count)
    {
        known.rewardCount = count;
        view.claimallButton.Active = count != 0;
        SendNotification(ApplicationFacade.SET_SIDE_BAR_TIP, new SideButtonTipVO(ApplicationFacade.WORLD_BOSS_REWARDS, count));
    }
}
