namespace Game.Login.Accounts;

/// <summary>Lets players in whom the device doesn't know, or whom the server didn't accept.</summary>
[StartupMediator(56, ApplicationFacade.MODULE_ZID_RELOGIN)]
public sealed class ZIDReloginMediator : GameModuleMediator
{
    public const string NAME = "zid_relogin_mediator";
    public const string NTF_ZID_RELOGIN = "ntf_zid_relogin";

    private readonly ZIDReLogin zidReloginView;

    public ZIDReloginMediator(ZIDReLogin view)
        : base(NAME, view)
    {
        zidReloginView = view;
        view.handler = this;
    }

    public override string GetModuleName() => ApplicationFacade.MODULE_ZID_RELOGIN;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.HideSideBar();
        zidReloginView.setEmail(playerProxy?.Email);
    }

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        // During the boot no overlay keeps the player from a second tap, and each would sign in.
        if (isRequesting)
            return;
        switch (actionName)
        {
            case ZIDReLogin.AC_GUEST:
                PlayAsGuest();
                break;
            case ZIDReLogin.AC_LOGIN or ZIDReLogin.AC_SUBMIT_PWD:
                string password = zidReloginView.l_pwd.Text;
                bool isLongEnough = PasswordRule.IsLongEnough(password);
                zidReloginView.SetErrorTip(isLongEnough ? null : DataStr.getLocalString("zid.passwordNoLong"));
                if (isLongEnough && actionName == ZIDReLogin.AC_LOGIN)
                    LogIn(password);
                break;
        }
    }

    [Hears(ApplicationFacade.MODULE_ZID_RELOGIN)]
    private void Open() => Open("zid.reloginTip", canRetrievePassword: true);

    [Hears(ApplicationFacade.MODULE_NEW_LOGIN)]
    private void OpenForNewDevice() => Open("login.loginexplanation.explanation", canRetrievePassword: false);

    private void Open(string explanation, bool canRetrievePassword)
    {
        zidReloginView.setContent(new ZIDReLoginViewVO { contentKey = explanation, canRetrievePwd = canRetrievePassword });
        Push();
    }

    private void LogIn(string password)
    {
        isRequesting = true;
        playerProxy?.Login_Zenfold(zidReloginView.l_email.Text, password, NTF_ZID_RELOGIN);
    }

    /// <summary>Without an account the server knows the player by the device.</summary>
    private void PlayAsGuest()
    {
        playerProxy?.clearNaids();
        ApplicationVO.uid = ApplicationVO.world = ApplicationVO.loginToken = ApplicationVO.naid = "";
        GoOn();
    }

    [Hears(NTF_ZID_RELOGIN)]
    private void TakeReply(LoginVO? reply)
    {
        isRequesting = false;
        if (reply is { success: true })
        {
            GoOn();
            return;
        }

        zidReloginView.SetErrorTip(reply?.code switch
        {
            null => DataStr.getLocalString("zid.InvalidPassword"),
            ServerErrorCode.TOO_MANY_TRIES => ErrorText.OfRefusal(ServerErrorCode.TOO_MANY_TRIES),
            ServerErrorCode.SERVER_FAULT or ServerErrorCode.NOT_STORED => DataStr.getLocalString("error.other", Utils.IntToString(reply.code)),
            _ => FormattableString.Invariant($"{DataStr.getLocalString("zid.InvalidPassword")} ({reply.code})"),
        });
    }

    private void GoOn()
    {
        Pop();
        appProxy?.signIn();
    }
}
