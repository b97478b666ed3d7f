namespace Game.Platform.Analytics;

/// <summary>Reports sign-ins, new levels and restarts to both analytics services.</summary>
[StartupMediator(123)]
public sealed class PLUVMediator() : GameModuleMediator(NAME)
{
    public const string NAME = "PLUVMediator";

    /// <summary>The next sign-in is one to an account, not only a return after a restart.</summary>
    private static bool firstLogin = true;

    private static bool isLogin;

    public override string GetModuleName() => ApplicationFacade.MODULE_PLUV;

    [Hears(ApplicationFacade.Setting_ZENFOLDID_LOGIN_COMPLETE,
        ApplicationFacade.Setting_ZENFOLDID_SIGNUP_COMPLETE, ZIDReloginMediator.NTF_ZID_RELOGIN)]
    private void ExpectAccount() => firstLogin = true;

    [Hears(ApplicationFacade.MODULE_LEVEL_UP_ANIM)]
    private void ReportLevel(PlayerInfo player) => PLUV.SetLevel(ApplicationVO.uid, player.level);

    [Hears(ApplicationFacade.GAME_WILL_RESTART)]
    private void ReportLogout()
    {
        if (!isLogin)
            return;
        isLogin = false;
        PLUV.RoleLogout(ApplicationVO.uid);
        EventAnalyticsCommonEvent.EventAnalyticsCommonEventCallCS("LogoutOut", "time", 0);
    }

    [Hears(ApplicationFacade.SIGN_IN_OK)]
    private void ReportSignIn(UserVO reply)
    {
        string uid = Utils.IntToString(reply.uid);
        string world = Utils.IntToString(reply.world);
        bool isNew = reply.userStatus == 0 || reply.userWorldStatus == 0;
        if (firstLogin)
        {
            firstLogin = false;
            PLUV.PLUVLogin(uid, "");
            EventAnalyticsCommonEvent.EventAnalyticsCommonEventCallCS("Login", new() { ["newplayer"] = isNew, ["userdata"] = reply });
        }

        if (isNew)
        {
            PLUV.RoleCreate(uid, world);
            EventAnalyticsCommonEvent.EventAnalyticsCommonEventCallCS("CreateRole", "name", uid);
        }

        isLogin = true;
        PLUV.RoleLogin(uid, world, reply.playerInfo?.level ?? 0);
    }
}
