namespace Game.MiniGames.SnowballFight;

[StartupMediator(164, NAME)]
public sealed class SnowFightMediator(SnowballFightModule view) : ModuleMediator(NAME, view)
{
    public const string NAME = "snowball_fight_module";
    public const string ENTER = "snowball_fight_enter";
    public const string ATTACK = "snowball_fight_attack";
    public const string UPDATA_HP = "snowball_updata_hp";

    private const string Background = "Bg/snow_fight_dead";

    /// <summary>The board on which the player has rested. After a refusal it isn't asked for again.</summary>
    private SnowballFightVO? boardOfRest;

    private static SnowballFightProxy proxy => SnowballFightProxy.Instance!;

    public override string GetModuleName() => NAME;

    public override void OnModuleSwitchedIn()
    {
        base.OnModuleSwitchedIn();
        SendNotification(ApplicationFacade.HIDE_SIDE_TOOL_BAR, new HideSideBarParam { bNow = true, bHideBuyMore = false });
        SetBackground();
        if (view.IsCutShort)
            proxy.Enter();
    }

    public override void OnModuleSwitchedOut()
    {
        base.OnModuleSwitchedOut();
        view.MaskClickEvent?.Invoke();
    }

    public override void OnModuleReturned(string lastModuleName)
    {
        base.OnModuleReturned(lastModuleName);
        view.CheckHP();
        view.ShowRespawnTime(false);
    }

    [Hears(ENTER)]
    private void Enter(object? answer)
    {
        if (answer is SnowballFightVO board)
            ShowBoard(board);
        else
            proxy.Enter();
    }

    [Hears(ATTACK)]
    private void ShowRounds(RoundsVO rounds) => view.AttackHandler(rounds);

    [Hears(UPDATA_HP)]
    private void ShowHealth(PlayerHpVO hp) => view.UpdateHP(hp);

    [Hears(ApplicationFacade.GAME_TICK)]
    private void TakeRest()
    {
        if (!isPeek || !view.HasRested || boardOfRest == proxy.data || MainContainer.instance is { IsWaitingForServer: true })
            return;
        boardOfRest = proxy.data;
        Miss(Change.Time);
    }

    private static void SetBackground()
    {
        if (proxy.GetMainBG() is { Length: > 0 } picture)
            MainContainer.SetOTABackground(picture);
        else
            MainContainer.SetBackground(Background);
    }

    private void ShowBoard(SnowballFightVO board)
    {
        if (!isActive)
            Push();
        if (!IsLoadedAgain)
            view.ResetAtkPos();
        view.SetContent(board, keepsMask: IsLoadedAgain);
        SetBackground();
    }

    protected override void LoadAgain() => proxy.Enter();
}
