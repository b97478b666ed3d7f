namespace Game.MiniGames.SnowballFight;

[StartupMediator(164, NAME)]
public class SnowFightMediator(SnowballFightModule view) : ModuleMediator(NAME, view)
{
    public const string NAME = "snowball_fight_module";
    public const string ENTER = "snowball_fight_enter";
    public const string ATTACK = "snowball_fight_attack";
    public const string UPDATA_HP = "snowball_updata_hp";

    private const string Background = "Bg/snow_fight_dead";

    private static SnowballFightProxy proxy => SnowballFightProxy.Instance!;

    public override string GetModuleName() => NAME;

    public override IList<string> ListNotificationInterests() =>
        [.. base.ListNotificationInterests(), ENTER, ATTACK, UPDATA_HP];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        bool isAnswer = notification.Type == NotificationType.SERVER_RESPONSE;
        switch (notification.Name)
        {
            case ENTER when isAnswer:
                ShowBoard(notification.Body as SnowballFightVO);
                break;
            case ENTER:
                proxy.Enter();
                break;
            case ATTACK when isAnswer && notification.Body is RoundsVO rounds:
                view.AttackHandler(rounds);
                break;
            case UPDATA_HP when isAnswer && notification.Body is PlayerHpVO hp:
                view.UpdateHP(hp);
                break;
        }
    }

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

    private static void SetBackground()
    {
        if (proxy.GetMainBG() is { Length: > 0 } picture)
            MainContainer.SetOTABackground(picture);
        else
            MainContainer.SetBackground(Background);
    }

    private void ShowBoard(SnowballFightVO? board)
    {
        if (!isActive)
            Push();
        if (!IsLoadedAgain)
            view.ResetAtkPos();
        view.SetContent(board, keepsChoice: IsLoadedAgain);
        SetBackground();
    }

    protected override void LoadAgain() => proxy.Enter();
}
