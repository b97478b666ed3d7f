using System.Globalization;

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

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.Setting_ZENFOLDID_LOGIN_COMPLETE, ApplicationFacade.Setting_ZENFOLDID_SIGNUP_COMPLETE, ZIDReloginMediator.NTF_ZID_RELOGIN,
        ApplicationFacade.SIGN_IN_OK, ApplicationFacade.MODULE_LEVEL_UP_ANIM, ApplicationFacade.GAME_WILL_RESTART,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name)
        {
            case ApplicationFacade.Setting_ZENFOLDID_LOGIN_COMPLETE or ApplicationFacade.Setting_ZENFOLDID_SIGNUP_COMPLETE or ZIDReloginMediator.NTF_ZID_RELOGIN:
                firstLogin = true;
                break;
            case ApplicationFacade.SIGN_IN_OK when notification.Body is UserVO reply:
                ReportSignIn(reply);
                break;
            case ApplicationFacade.MODULE_LEVEL_UP_ANIM when notification.Body is PlayerInfo player:
                PLUV.SetLevel(ApplicationVO.uid, player.level);
                break;
            case ApplicationFacade.GAME_WILL_RESTART when isLogin:
                isLogin = false;
                PLUV.RoleLogout(ApplicationVO.uid);
                EventAnalyticsCommonEvent.EventAnalyticsCommonEventCallCS("LogoutOut", "time", 0);
                break;
        }
    }

    private static void ReportSignIn(UserVO reply)
    {
        string uid = reply.uid.ToString(CultureInfo.InvariantCulture);
        string world = reply.world.ToString(CultureInfo.InvariantCulture);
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
