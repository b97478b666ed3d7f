namespace Game.Login.Accounts;

/// <summary>Offers a guest to make an account or to log in to one. It has three faces, of which one is shown.</summary>
[StartupView(16, ApplicationFacade.MODULE_ZENFOLD_ID)]
public sealed class ZIDView : Component
{
    public const string AC_CLOSE = "zid_ac_close";
    public const string AC_LOGIN = "zid_ac_login";
    public const string AC_REG = "zid_ac_reg";

    public ViewObject go_main = null!;
    public ViewObject go_reg = null!;
    public ViewObject go_login = null!;
    public TextField reg_name = null!;
    public TextField reg_pwd1 = null!;
    public TextField reg_pwd2 = null!;

    /// <summary>The two passwords differ, or the server refused.</summary>
    public Label reg_tip = null!;

    public TextField log_name = null!;
    public TextField log_pwd = null!;

    [SetByCode, NotCopied] public IActionHandler? actionHandler;

    public void ShowMain() => Show(go_main);

    public void ShowRegister() => Show(go_reg);

    public void ShowLogin() => Show(go_login);

    /// <summary>Says why there is no account; null says nothing.</summary>
    public void SetRegisterTip(string? text)
    {
        reg_tip.Text = text ?? "";
        reg_tip.SetActive(text != null);
    }

    public void OnClose() => actionHandler?.handleAction(AC_CLOSE, null, this);

    public void OnLogin() => actionHandler?.handleAction(AC_LOGIN, null, this);

    public void OnRegister()
    {
        bool isSame = reg_pwd1.Text == reg_pwd2.Text;
        SetRegisterTip(isSame ? null : Mismatch);
        if (isSame)
            actionHandler?.handleAction(AC_REG, null, this);
    }

    protected override void Created()
    {
        foreach (var field in new[] { reg_name, reg_pwd1, reg_pwd2 })
            field.Submitted += _ => ComparePasswords();
    }

    private static string Mismatch => DataStr.getString("login.signup.mismatch");

    private void ComparePasswords() =>
        SetRegisterTip(reg_pwd1.Text != "" && reg_pwd2.Text != "" && reg_pwd1.Text != reg_pwd2.Text ? Mismatch : null);

    private void Show(ViewObject face)
    {
        SetRegisterTip(null);
        foreach (var other in new[] { go_main, go_reg, go_login })
            other.Active = other == face;
    }
}
