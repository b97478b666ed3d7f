namespace Game.Login.Accounts;

/// <summary>Offers the account once in each run of the game, to players who have none yet.</summary>
[StartupMediator(54, ApplicationFacade.MODULE_ZENFOLD_ID)]
public sealed class ZIDMediator : GameModuleMediator
{
    public const string NAME = "zid_mediator";

    private readonly ZIDView kview;
    private PlayerSettingsProxy? _prefsProxy;

    /// <summary>How often the offer was asked for.</summary>
    private int showT;

    public ZIDMediator(ZIDView view)
        : base(NAME, view)
    {
        kview = view;
        kview.actionHandler = this;
    }

    private PlayerSettingsProxy? Settings => _prefsProxy ??= playerProxy;

    public override string GetModuleName() => ApplicationFacade.MODULE_ZENFOLD_ID;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(), ApplicationFacade.MODULE_ZENFOLD_ID, ApplicationFacade.ZID_LOGIN_OK,
        ApplicationFacade.Setting_ZENFOLDID_SIGNUP_COMPLETE,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name)
        {
            case ApplicationFacade.MODULE_ZENFOLD_ID:
                Offer();
                break;
            case ApplicationFacade.ZID_LOGIN_OK when notification.Body is true:
                SendNotification(ApplicationFacade.RESTART_GAME, "Sucess,You'd Restart Game.");
                break;
            // The player reads the reason where they asked.
            case ApplicationFacade.Setting_ZENFOLDID_SIGNUP_COMPLETE when isActive && notification.Body is LoginVO { success: false } reply:
                kview.SetRegisterTip(AccountRefusal.Describe(reply));
                break;
        }
    }

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        switch (actionName)
        {
            case ZIDView.AC_REG:
                Settings?.SignUp_Zenfold(kview.reg_name.Text, kview.reg_pwd1.Text);
                break;
            case ZIDView.AC_LOGIN:
                Settings?.Login_Zenfold(kview.log_name.Text, kview.log_pwd.Text);
                break;
            case ZIDView.AC_CLOSE:
                Pop();
                break;
        }
    }

    public override void OnModuleSwitchedIn() => MainContainer.SetBackground("Bg/bg_deck");

    public override void OnModuleSwitchedOut() => SendNotification(ApplicationFacade.ZID_CLOSE);

    private void Offer()
    {
        if (Settings?.isBindZenfoldId == true || showT++ > 0)
            return;
        Push();
        MainContainer.HideSideBar();
        kview.ShowMain();
    }
}
