namespace Game.Towers.WorldBosses;

/// <summary>The seven lists of world bosses and their pop-ups.</summary>
[StartupMediator(9, ApplicationFacade.MODULE_WORLD_BOSS)]
public partial class WorldBossMediator(WorldBossView view) : GameModuleMediator(nameof(WorldBossMediator), view)
{
    private const string VersusSource = "world_boss";
    private const int EventOver = 10897;

    private WorldBossGetVO mInnerData = new();
    private bool mNeedRefresh;
    private AbyssBossItemVO? mCurChallenge;

    private static WorldBossProxy Bosses => WorldBossProxy.Instance!;

    public override string GetModuleName() => ApplicationFacade.MODULE_WORLD_BOSS;

    public override void OnRegister()
    {
        view.EnterBattle += OnEnterBattle;
        view.CancelAutoBattle += HideAutoBattleProcess;
    }

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.MODULE_WORLD_BOSS, ApplicationFacade.WORLD_BOSS_REFRESH, ApplicationFacade.WORLD_BOSS_NEED_REFRESH,
        ApplicationFacade.WORLD_BOSS_REMOVE, ApplicationFacade.WORLD_BOSS_RELEASE, ApplicationFacade.WORLD_BOSS_RELEASE_OK,
        ApplicationFacade.WORLD_BOSS_SEARCH, ApplicationFacade.WORLD_BOSS_SEARCH_OK,
        ApplicationFacade.WORLD_BOSS_REWARDS, ApplicationFacade.WORLD_BOSS_REWARDS_OK,
        ApplicationFacade.WORLD_BOSS_CLAIM_REWARD, ApplicationFacade.WORLD_BOSS_CLAIM_ALL_REWARDS,
        ApplicationFacade.WORLD_BOSS_LOGS, ApplicationFacade.WORLD_BOSS_LOGS_OK, ApplicationFacade.WORLD_BOSS_LOG,
        ApplicationFacade.WORLD_BOSS_ABYSS, ApplicationFacade.WORLD_BOSS_ABYSS_OK, ApplicationFacade.WORLD_BOSS_ABYSS_ENTER,
        ApplicationFacade.WORLD_BOSS_ABYSS_CHALLENGE, ApplicationFacade.WORLD_BOSS_ABYSS_VS,
        ApplicationFacade.WORLD_BOSS_HELP, ApplicationFacade.WORLD_BOSS_BACK, ApplicationFacade.RESULT_ERROR_POP_FINISHED,
        ApplicationConstants.WORLD_BOSS_FIGHT_CLICK, ApplicationConstants.WORLD_BOSS_AUTO_BATTLE_UPDATE,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        HandleLists(notification);
        HandleAbyss(notification);
        HandleBattles(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.MODULE_WORLD_BOSS, WorldBossGetVO reply):
                Open(reply);
                break;
            case (ApplicationFacade.WORLD_BOSS_REFRESH, _):
                Bosses.GetWorldBoss(mInnerData.id, mInnerData.from);
                break;
            case (ApplicationFacade.WORLD_BOSS_NEED_REFRESH, _):
                mNeedRefresh = true;
                break;
            case (ApplicationFacade.WORLD_BOSS_HELP, _):
                SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.WORLDBOSS);
                break;
            case (ApplicationFacade.WORLD_BOSS_BACK, _):
                GoBack();
                break;
            case (ApplicationFacade.RESULT_ERROR_POP_FINISHED, BaseVO { code: EventOver }):
                SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_QUEST);
                break;
            case (ApplicationFacade.RESULT_ERROR_POP_FINISHED, BaseVO { action: WorldBossProxy.BattleAction }):
                moduleStackProxy?.ShowHiddenTop();
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_boss");
        MainContainer.SetOTABackground("bg_battle");
        view.HidePopups();
        ShowRewardCount(mInnerData.rewardCount);
        if (!mNeedRefresh)
            return;
        mNeedRefresh = false;
        SendNotification(ApplicationFacade.WORLD_BOSS_REFRESH);
    }

    // An auto battle must not go on spending behind another screen.
    public override void OnModuleSwitchedOut() => EndAutoBattle();

    protected override void OnNewDay() => SendNotification(ApplicationFacade.WORLD_BOSS_REFRESH);

    private void HandleLists(INotification notification)
    {
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.WORLD_BOSS_REMOVE, WorldBossTabItem row):
                view[row.tab].RemoveItem(row.item);
                break;
            case (ApplicationFacade.WORLD_BOSS_RELEASE, WorldBossItemVO boss):
                view.releaseView.SetContent(boss);
                break;
            case (ApplicationFacade.WORLD_BOSS_RELEASE_OK, WorldBossVO { boss: { } boss }):
                view.releaseView.SetActive(false);
                view[WorldBossTab.MyDiscovery].UpdateItem(boss);
                break;
            case (ApplicationFacade.WORLD_BOSS_SEARCH, _):
                view.searchView.SetContent(null);
                break;
            case (ApplicationFacade.WORLD_BOSS_SEARCH_OK, WorldBossVO reply):
                view.searchView.SetContent(reply.boss);
                break;
            case (ApplicationFacade.WORLD_BOSS_REWARDS, _):
                Bosses.GetRewards();
                break;
            case (ApplicationFacade.WORLD_BOSS_REWARDS_OK, WorldBossListVO reply):
                view.ShowList(WorldBossTab.Rewards, reply.bosses);
                ShowRewardCount(Math.Max(mInnerData.rewardCount, reply.bosses?.Count ?? 0));
                break;
            case (ApplicationFacade.WORLD_BOSS_CLAIM_REWARD, WorldBossClaimVO { claimItem: { } boss } reply):
                view[WorldBossTab.Rewards].UpdateItem(boss);
                view.ShowRewards(reply.rewards);
                ShowRewardCount(Math.Max(mInnerData.rewardCount - 1, 0));
                break;
            case (ApplicationFacade.WORLD_BOSS_CLAIM_ALL_REWARDS, WorldBossClaimVO reply):
                view.ShowList(WorldBossTab.Rewards, null);
                view.ShowRewards(reply.rewards);
                ShowRewardCount(0);
                break;
            case (ApplicationFacade.WORLD_BOSS_LOGS, _):
                Bosses.GetLogs();
                break;
            case (ApplicationFacade.WORLD_BOSS_LOGS_OK, WorldBossListVO reply):
                view.ShowList(WorldBossTab.Logs, reply.bosses);
                break;
            case (ApplicationFacade.WORLD_BOSS_LOG, WorldBossItemVO boss):
                view[WorldBossTab.Logs].UpdateItem(boss);
                view.logView.SetContent(boss);
                break;
        }
    }

    private void HandleAbyss(INotification notification)
    {
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.WORLD_BOSS_ABYSS, _):
                Bosses.GetAbyssBosses();
                break;
            case (ApplicationFacade.WORLD_BOSS_ABYSS_OK, AbyssBossGetVO reply):
                view.ShowList(WorldBossTab.Abyss, reply.boss);
                break;
            case (ApplicationFacade.WORLD_BOSS_ABYSS_ENTER, AbyssBossItemVO boss):
                mCurChallenge = boss;
                if (MissingTickets(boss) > 0)
                    new UseItemConfirmationVO("", boss.ticketId, boss.ticketCnt, bItemCanUse: false, OnBuyItem, UseItemType.NormalType).Ask();
                else
                    SendNotification(ApplicationFacade.WORLD_BOSS_ABYSS_CHALLENGE);
                break;
            case (ApplicationFacade.WORLD_BOSS_ABYSS_CHALLENGE, _) when mCurChallenge != null:
                view.UpdateTicket(mInnerData.ticketId);
                Bosses.AbyssBossChallenge(mCurChallenge.worldBossId);
                break;
            case (ApplicationFacade.WORLD_BOSS_ABYSS_VS, AbyssBossChallengeVO reply):
                Meet(reply.battleId);
                break;
        }
    }

    private static int MissingTickets(AbyssBossItemVO boss) => boss.ticketCnt - CommonProxyProvider.ItemProxy!.GetItemCount(boss.ticketId);

    // The prompt has named the price of the missing tickets only.
    private void OnBuyItem(bool buy)
    {
        if (buy && mCurChallenge is { } boss)
            CommonProxyProvider.ItemProxy!.BuyItems(boss.ticketId, MissingTickets(boss), ShopIndex.Items, ApplicationFacade.WORLD_BOSS_ABYSS_CHALLENGE);
    }

    private void Open(WorldBossGetVO reply)
    {
        (mNeedRefresh, mInnerData) = (false, reply);
        WorldBossTab tab = isActive && view.curTab <= WorldBossTab.MyJoined ? view.curTab : WorldBossTab.MyDiscovery;
        if (!isActive)
            Push();
        view.SetContent(reply, tab);
        ShowRewardCount(reply.rewardCount);
    }

    private void Meet(int battleId)
    {
        mNeedRefresh = true;
        ProxyManager.GetProxy<VersusProxy>()?.EnterVersusBoss(battleId, VersusSource);
    }

    private void ShowRewardCount(int count)
    {
        mInnerData.rewardCount = count;
        view.claimallButton.Active = count != 0;
        SendNotification(ApplicationFacade.SET_SIDE_BAR_TIP, new SideButtonTipVO(ApplicationFacade.WORLD_BOSS_REWARDS, count));
    }

    private void GoBack()
    {
        if (view.curTab > WorldBossTab.MyJoined)
            view.ToggleTab(WorldBossTab.MyDiscovery);
        else if (mInnerData.from == nameof(QuestPanelMediator))
            SendNotification(ApplicationFacade.MODULE_QUEST_AREA);
        else
            Pop();
    }
}
