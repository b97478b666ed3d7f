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

    [Hears(ApplicationFacade.ZID_LOGIN_OK)]
    private void Restart(bool isIn)
    {
        if (isIn)
            SendNotification(ApplicationFacade.RESTART_GAME, "Sucess,You'd Restart Game.");
    }

    /// <summary>The player reads the reason where they asked.</summary>
    [Hears(ApplicationFacade.Setting_ZENFOLDID_SIGNUP_COMPLETE)]
    private void ShowRefusal(LoginVO reply)
    {
        if (isActive && !reply.success)
            kview.SetRegisterTip(AccountRefusal.Describe(reply));
    }

    [Hears(ApplicationFacade.MODULE_ZENFOLD_ID)]
    private void Offer()
    {
        if (Settings?.isBindZenfoldId == true || showT++ > 0)
            return;
        Push();
        MainContainer.HideSideBar();
        kview.ShowMain();
    }
}
