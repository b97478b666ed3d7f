namespace Game.Player.Achievements;

/// <summary>The list of achievements. Its view is made for each visit and goes when the player goes home.</summary>
[StartupMediator(85)]
public sealed class AchievementMediator() : GameModuleMediator("achievement_mediator")
{
    private const string ViewFile = "Prefabs/Achievement/AchievementView";

    private AchievementView? view;
    private AchievementVO? achievements;

    public override string GetModuleName() => ApplicationFacade.MODULE_ACHIEVEMENT;

    public override void OnModuleSwitchedIn() => MainContainer.SetBackground("Bg/bg_deck");

    // The home screen may be shown again from the data that it has.
    public override void OnModuleSwitchedOut()
    {
        if (ProxyManager.GetProxy<HomeProxy>()?.loadInfoVO is { } home && achievements?.items is { } items)
            home.haveNewAchievement = items.Exists(item => item.IsClaimable());
    }

    public override void OnModulePopup() => OnClose();

    [Hears(ApplicationFacade.MODULE_ACHIEVEMENT)]
    private void Open(AchievementVO reply)
    {
        achievements = reply;
        view = view.OrNone() ?? MainContainer.instance?.AddView(ViewFile, isShown: false, keepsDepth: true)?.Get<AchievementView>();
        ViewComponent = view;
        Push();
        view?.InitView(reply);
    }

    // New home data may also come behind the open list, as at midnight.
    [Hears(ApplicationFacade.LOAD_INFO_OK)]
    private void OnHomeData()
    {
        if (!IsOpen)
            OnClose();
    }

    private void OnClose()
    {
        if (!view.IsAlive())
            return;
        view.Object.Destroy();
        AssetPool.Instance.Release(AssetPoolId.ACHIEVEMENT_ICON);
    }
}
