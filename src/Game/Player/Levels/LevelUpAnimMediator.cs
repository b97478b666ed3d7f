namespace Game.Player.Levels;

/// <summary>Celebrates a new level over the screen that brought it. The points that it gave can be spent right afterwards.</summary>
[StartupMediator(32, ApplicationFacade.MODULE_LEVEL_UP_ANIM)]
public sealed class LevelUpAnimMediator : ModuleMediator
{
    public const string NAME = "LevelUpAnimMediator";

    private readonly LevelUpAnimView view;
    private PlayerInfo? info;

    /// <summary>The window on the new points follows, and everything else after it.</summary>
    private bool showsPoints;

    public LevelUpAnimMediator(LevelUpAnimView view) : base(NAME, view)
    {
        this.view = view;
        view.onClickHandler = Close;
    }

    /// <summary>What some levels bring besides points.</summary>
    public static void OfferMore()
    {
        SettingSignUpMediator.CheckZenfoldId(SignUpZenfoldIdCheckType.LEVEL_UP_CHECK);
        PlayerInfoProxy.Instance?.CheckQuestionnaire(true);
    }

    public override string GetModuleName() => ApplicationFacade.MODULE_LEVEL_UP_ANIM;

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
        if (!showsPoints)
            OfferMore();
    }

    [Hears(ApplicationFacade.MODULE_LEVEL_UP_ANIM)]
    private void Open(PlayerInfo? player)
    {
        (info, showsPoints) = (player, false);
        if (player == null)
            return;
        Push(needBottom: true);
        SoundHelper.PlaySFX(SoundName.ON_LEVEL_UP);
    }

    private void Close()
    {
        showsPoints = info?.levelup is { pointsChange: > 0 };
        Pop();
        if (showsPoints)
            SendNotification(ApplicationFacade.MODULE_POINT_DISPATCH_POPUP, info);
        MainContainer.DisableTouchForAWhile();
    }
}
