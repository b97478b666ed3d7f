namespace Game.Login.Accounts;

/// <summary>The way into the game for players whom the device doesn't know: with an account, or as a guest.</summary>
[StartupView(18, ApplicationFacade.MODULE_ZID_RELOGIN, KeepsDepth = true)]
public sealed class ZIDReLogin : LoginForm
{
    public const string AC_LOGIN = "ac_login";
    public const string AC_GUEST = "ac_guest";
    public const string AC_SUBMIT_PWD = "ac_submit_pwd";

    /// <summary>Why the player is asked.</summary>
    public Label l_content = null!;

    public ForgetPwdNew retrievePwd = null!;

    [SetByCode, NotCopied] public IActionHandler? handler;

    public void setContent(ZIDReLoginViewVO content)
    {
        l_content.Text = DataStr.getLocalString(content.contentKey ?? "");
        retrievePwd.SetActive(content.canRetrievePwd);
        l_pwd.Clear();
    }

    public void onLogin() => handler?.handleAction(AC_LOGIN, null, this);

    public void onGuest() => handler?.handleAction(AC_GUEST, null, this);

    public void OnSubmitPwd() => handler?.handleAction(AC_SUBMIT_PWD, l_pwd.Text, this);

    protected override void Created()
    {
        l_email.IsReadOnly = true;
        l_pwd.Submitted += _ => OnSubmitPwd();
    }
}
