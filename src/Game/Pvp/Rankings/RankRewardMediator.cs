namespace Game.Pvp.Rankings;

/// <summary>
/// The ranking pop-up that several modes share. A mode sets <see cref="ToggleSelected"/> if its ranking has pages, sends
/// <see cref="SHOW_VIEW"/> with its configuration, and <see cref="SET_CONTENT"/> whenever its server has answered.
/// </summary>
[StartupMediator(155)]
public sealed class RankRewardMediator() : ModuleMediator(NAME)
{
    public const string NAME = "rankreward";
    public const string SHOW_VIEW = "show_view";
    public const string SET_CONTENT = "set_content";
    public const string SET_CONTENT_GRADE = "set_content_grade";

    private const string ViewPath = "Views/Rankings/PlayerBattleRewardView";
    private const float Depth = -300;

    /// <summary>Asks the mode's server for a page; it is called for the first one while the pop-up opens.</summary>
    public Action<int>? ToggleSelected;

    private PlayerBattleRewardView? _view;

    public static RankRewardMediator? Instance => ApplicationFacade.Instance.RetrieveMediator(NAME) as RankRewardMediator;

    public static RankRewardConfig WorldBossConfig() => new()
    {
        leftToggleText = ["worldBoss.Information.myChest", "worldBoss.button.killboss", "worldBoss.Information.guildChest"],
        descriptionText = ["worldBoss.rankHelp.myChest", "worldBoss.rankHelp.killBoss", "worldBoss.rankHelp.guildChest"],
        rankPointText = ["worldBoss.button.chest", "worldBoss.button.killBoss", "worldBoss.button.chest"],
    };

    public static RankRewardConfig RandomArenaConfig() => new()
    {
        descriptionText = ["Deathmatch.rank.desc"],
        rankPointText = ["Deathmatch.rank.scores"],
    };

    public override string GetModuleName() => NAME;

    public override void OnModulePopup() => _view?.ShowIn(false);

    public void PageToggleSelected(int page) => ToggleSelected?.Invoke(page);

    public void ViewClose() => Pop();

    /// <summary>The answer may come after the player has closed the pop-up.</summary>
    [Hears(SET_CONTENT)]
    private void Fill(RankRewardVo? ranking)
    {
        if (_view is { IsOpen: true })
            _view.SetContent(ranking);
    }

    [Hears(SET_CONTENT_GRADE)]
    private void Fill(Grade_RankRewardVo? ranking)
    {
        if (_view is { IsOpen: true })
            _view.SetContentGrade(ranking);
    }

    [Hears(ApplicationFacade.GAME_TICK)]
    private void Tick()
    {
        if (isActive)
            _view?.GameTick();
    }

    [Hears(SHOW_VIEW)]
    private void Open(RankRewardConfig? config)
    {
        _view ??= MakeView();
        _view.SetConfig(config);
        _view.ShowIn(true);
        if (!isActive)
            Push(needBottom: true);
    }

    private PlayerBattleRewardView MakeView()
    {
        var view = Resources.Template<PlayerBattleRewardView>(ViewPath)!.Copy(MainContainerUtils.GetRootPanel()!, new Vector3(0, 0, Depth));
        view.PageToggleSelected += PageToggleSelected;
        view.OnCloseView += ViewClose;
        ViewComponent = view;
        return view;
    }
}
