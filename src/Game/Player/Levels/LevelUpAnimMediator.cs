namespace Game.Player.Levels;

/// <summary>Celebrates a new level over the screen that brought it. The points that it gave can be spent right afterwards.</summary>
[StartupMediator(32, ApplicationFacade.MODULE_LEVEL_UP_ANIM)]
public class LevelUpAnimMediator : ModuleMediator
{
    public const string NAME = "LevelUpAnimMediator";

    private readonly LevelUpAnimView view;
    private PlayerInfo? info;

    public LevelUpAnimMediator(LevelUpAnimView view) : base(NAME, view)
    {
        this.view = view;
        view.onClickHandler = Close;
    }

    public override string GetModuleName() => ApplicationFacade.MODULE_LEVEL_UP_ANIM;

    public override IList<string> ListNotificationInterests() => [.. base.ListNotificationInterests(), ApplicationFacade.MODULE_LEVEL_UP_ANIM];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        if (notification.Name != ApplicationFacade.MODULE_LEVEL_UP_ANIM)
            return;
        info = notification.Body as PlayerInfo;
        if (info == null)
            return;
        Push(needBottom: true);
        SoundHelper.PlaySFX(SoundName.ON_LEVEL_UP);
    }

    public override void OnModuleSwitchedIn()
    {
        view.LeftWing.Texture = view.RightWing.Texture = TextureManager.Instance.GetLevelUpWing();
        if (info != null)
            view.SetContent(info);
    }

    public override void OnModuleSwitchedOut()
    {
        TextureHelper.UnloadTexture(view.LeftWing);
        TextureHelper.UnloadTexture(view.RightWing);
        SettingSignUpMediator.CheckZenfoldId(SignUpZenfoldIdCheckType.LEVEL_UP_CHECK);
        PlayerInfoProxy.Instance?.CheckQuestionnaire(true);
    }

    private void Close()
    {
        Pop();
        if (info?.levelup is { pointsChange: > 0 })
            SendNotification(ApplicationFacade.MODULE_POINT_DISPATCH_POPUP, info);
        MainContainer.DisableTouchForAWhile();
    }
}
