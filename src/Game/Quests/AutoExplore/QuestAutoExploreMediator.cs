namespace Game.Quests.AutoExplore;

/// <summary>The exploration's dialog over the world map.</summary>
[StartupMediator(162)]
public sealed class QuestAutoExploreMediator : DynamicModuleMediator<QuestAutoExploreModule>
{
    private readonly QuestAutoExploreProxy proxy = new();

    protected override string ViewPrefabPath => "Prefabs/QuestAutoExplore/QuestAutoExploreModule";

    public override string GetModuleName() => ApplicationConstants.MODULE_NAME_QUEST_AUTO_EXPLORE;

    public override void OnRegister() => ApplicationFacade.Instance.RegisterProxy(proxy);

    public override void OnModuleSwitchedIn()
    {
        base.OnModuleSwitchedIn();
        MainContainer.SetDefaultBackGround();
        MainContainer.ShowScreenMaskWithCounter(this, true);
    }

    public override void OnModuleSwitchedOut() => MainContainer.ShowScreenMaskWithCounter(this, false);

    // The party may have been changed.
    public override void OnModuleReturned(string lastModuleName) => proxy.ReqEnter();

    protected override void HandlerViewEvent(string msgName, object? args)
    {
        switch (msgName, args)
        {
            case (ApplicationConstants.COMMAND_MAP_ITEM_CLICK, MapItemVO { IsLocked: true } area):
                ConfirmationExtension.Tell(area.isOpen ? "explore.unwalked" : "quest.map.lock");
                SoundHelper.PlaySFX(SoundName.ON_QUEST_MAP_LOCKED);
                break;
            // The next one sets out when this one is back and has been unpacked.
            case (ApplicationConstants.COMMAND_MAP_ITEM_CLICK, _) when proxy.InExploring:
                ConfirmationExtension.Tell(proxy.IsExploringFinished ? "explore.back" : "error.12305");
                break;
            case (ApplicationConstants.COMMAND_MAP_ITEM_CLICK, MapItemVO area):
                proxy.AreaId = area.id;
                View?.AreaSeleced();
                break;
            case (ApplicationConstants.QUEST_AUTO_EXPLORE_SWITCH, _):
                proxy.Switch();
                break;
            case (ApplicationConstants.BACK, _):
                proxy.Back();
                break;
            case (ApplicationConstants.CLOSE, _):
                SafePop();
                ReleaseView();
                PlayerInfoProxy.Instance?.LevelUpEventProcess();
                break;
        }
    }

    [Hears(ApplicationConstants.QUEST_AUTO_EXPLORE_ENTER)]
    private void Enter(object? answer)
    {
        if (answer is not AutoExploreVO)
        {
            proxy.ReqEnter();
            return;
        }

        Push(needBottom: true, force: false);
        View?.SetContent(proxy);
    }

    [Hears(ApplicationConstants.QUEST_AUTO_EXPLORE_REWARDS_PREVIEW)]
    private void ShowPreview(List<RewardBaseVO> rewards) => View?.ShowRewardPreview(rewards);

    [Hears(ApplicationConstants.QUEST_AUTO_EXPLORE_REWARDS_SHOW)]
    private void ShowRewards(RewardPreviewVO reply) => View?.ShowRewardsView(reply);

    [Hears(ApplicationFacade.GAME_TICK)]
    private void Tick()
    {
        if (!isActive || View is not { ShowsWalk: true } view)
            return;
        view.ShowRemainingTime(proxy.SecondsLeft);
        if (proxy.IsExploringFinished)
            view.ExploringFinished();
    }
}
