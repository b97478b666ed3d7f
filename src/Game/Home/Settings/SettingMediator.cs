namespace Game.Home.Settings;

/// <summary>Keeps what the player sets, each switch as soon as it is touched.</summary>
[StartupMediator(14, ApplicationFacade.MODULE_SETTING)]
public sealed class SettingMediator : GameModuleMediator
{
    public const string NAME = "SettingMediator";

    private readonly SettingView theView;

    public SettingMediator(SettingView view)
        : base(NAME, view) =>
        theView = view;

    public override string GetModuleName() => ApplicationFacade.MODULE_SETTING;

    public override void OnRegister()
    {
        base.OnRegister();
        theView.music.OnEvent = SwitchMusic;
        theView.newHomePage.OnEvent = SwitchHomePage;
        Keep(theView.sfx, (settings, on) => settings.Sfx = on);
        Keep(theView.apRecovery, (settings, on) => settings.PushAPRecovery = on);
        Keep(theView.bpRecovery, (settings, on) => settings.PushBPRecovery = on);
        Keep(theView.btRecovery, (settings, on) => settings.PushBTRecovery = on);
        Keep(theView.ceStart, (settings, on) => settings.PushCEStart = on);
        Keep(theView.ceRushEnd, (settings, on) => settings.PushCERushEnd = on);
        Keep(theView.wbStart, (settings, on) => settings.PushWBStart = on);
        Keep(theView.bossEnd, (settings, on) => settings.PushBossEnd = on);
        Keep(theView.gvgPrepare, (settings, on) => settings.PushGVGPrepare = on);
        Keep(theView.gvgStart, (settings, on) => settings.PushGVGStart = on);
        Keep(theView.gvgReward, (settings, on) => settings.PushGVGReward = on);
        Keep(theView.arenaStart, (settings, on) => settings.PushArenaStart = on);
        Keep(theView.monthlyCard, (settings, on) => settings.PushMonthlyCard = on);

        theView.OnLogin += (email, password) => playerProxy?.Login_Zenfold(email, password);
        theView.OnSignUp += (_, _) => SettingSignUpMediator.CheckZenfoldId(SignUpZenfoldIdCheckType.CLICK);
        theView.OnLogout += (_, _) => AskToLogOut();
        theView.OnAchievement += (_, _) => SendNotification(ApplicationFacade.COMMAND_OPEN_ACHIEVEMENT);
        theView.OnLeaderboard += (_, _) => SendNotification(ApplicationFacade.COMMAND_OPEN_LEADERBOARD);
        theView.OnLoginGoogleGC += (_, _) => SignInToGameService();
    }

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_deck");
        if (playerProxy is not { } settings)
            return;
        theView.music.check = settings.Music;
        theView.sfx.check = settings.Sfx;
        theView.apRecovery.check = settings.PushAPRecovery;
        theView.bpRecovery.check = settings.PushBPRecovery;
        theView.btRecovery.check = settings.PushBTRecovery;
        theView.ceStart.check = settings.PushCEStart;
        theView.ceRushEnd.check = settings.PushCERushEnd;
        theView.wbStart.check = settings.PushWBStart;
        theView.bossEnd.check = settings.PushBossEnd;
        theView.gvgPrepare.check = settings.PushGVGPrepare;
        theView.gvgStart.check = settings.PushGVGStart;
        theView.gvgReward.check = settings.PushGVGReward;
        theView.arenaStart.check = settings.PushArenaStart;
        theView.monthlyCard.check = settings.PushMonthlyCard;
        theView.newHomePage.check = settings.UseNewHomePage;
        ShowAccount(settings);
    }

    [Hears(ApplicationFacade.MODULE_SETTING)]
    private void Open()
    {
        theView.dragPanel.resetPosition = true;
        Push();
    }

    private void Keep(SettingCheckbox box, Action<PlayerSettingsProxy, bool> keep) => box.OnEvent = on =>
    {
        if (playerProxy is { } settings)
            keep(settings, on);
    };

    private void SwitchMusic(bool on)
    {
        if (playerProxy is not { } settings)
            return;
        settings.Music = on;
        if (on)
            SoundHelper.PlayDefaultBG();
        else
            SoundHelper.StopBG();
    }

    private void SwitchHomePage(bool on)
    {
        if (playerProxy is not { } settings)
            return;
        settings.UseNewHomePage = on;
        if (!on || settings.UseNewHomePage)
            return;
        theView.newHomePage.check = settings.UseNewHomePage = false;
        ConfirmationExtension.Tell("setting.warning.level", Utils.IntToString(PlayerSettingsProxy.NewHomePageAboveLevel));
    }

    private void AskToLogOut() => ConfirmationExtension.GetConfirmationVO("setting.account.asklogout")
        .SetOkClickHandler(LogOut)
        .ShowConfirmView();

    /// <summary>The first screen then lets this device's guest in, or somebody with another account.</summary>
    private void LogOut()
    {
        playerProxy?.clearNaids();
        playerProxy?.Email = "";
        SendNotification(ApplicationFacade.RESTART_GAME);
    }

    [Hears(ApplicationConstants.SETTING_CLEAR_GDS)]
    private void LoadGameDataAnew() => playerProxy?.ClearGdsAndStrWrap();

    [Hears(ApplicationConstants.SETTING_CLEAR_CACHE)]
    private void AskToDeleteDownloads() => ConfirmationExtension.GetConfirmationVO("setting.clean_cache.detail")
        .SetOkClickHandler(() => appProxy?.CleanCacheAndRestartGame())
        .ShowConfirmView();

    [Hears(ApplicationFacade.Setting_ZENFOLDID_LOGIN_COMPLETE)]
    private void TakeLogin(LoginVO reply)
    {
        if (reply.success)
        {
            theView.ShowAccount(SettingView.SettingContentType.AfterLogin, playerProxy?.Email);
            SendNotification(ApplicationFacade.RESTART_GAME, DataStr.getString("game.restart.ZenfoldIdLoginOK"));
            return;
        }

        if (playerProxy is { } settings)
            ShowAccount(settings);
        // Then nobody has said that the password is wrong.
        if (reply.code is ServerErrorCode.TOO_MANY_TRIES or ServerErrorCode.SERVER_FAULT or ServerErrorCode.NOT_STORED)
            ConfirmationExtension.TellText(ErrorText.OfRefusal(reply.code));
        else
            ConfirmationExtension.Tell("error.login.generic");
    }

    private void ShowAccount(PlayerSettingsProxy settings)
    {
        if (settings.isBindZenfoldId)
            theView.ShowAccount(SettingView.SettingContentType.AfterLogin, settings.Email);
        else
            theView.ShowAccount(SettingView.SettingContentType.BeforeLogin);
    }

    [Hears(ApplicationFacade.MODULE_SETTING_GOOGLE_PLAY)]
    private void PressGameService() => theView.ClickLoginGoogle();

    private static void SignInToGameService()
    {
        if (!GoogleGameCenter.Instance.IsAuthenticated())
            GoogleGameCenter.Instance.ManualAuthenticate();
    }
}
