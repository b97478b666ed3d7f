namespace Game.Login;

/// <summary>A small window of the settings in which players log in to their account again.</summary>
public sealed class Relogin : Component
{
    public TextField l_email = null!;
    public TextField l_pwd = null!;
    public Label l_errorTip = null!;
    public ViewObject closeButton = null!;

    /// <summary>Does the login.</summary>
    [SetByCode, NotCopied] public Action? loginHandler;

    /// <summary>An address that is known can't be changed here.</summary>
    public void setEmail(string? email)
    {
        l_email.Text = email;
        l_email.IsReadOnly = !string.IsNullOrEmpty(email);
        SetErrorTip(null);
    }

    public void SetErrorTip(string? text)
    {
        l_errorTip.Text = text ?? "";
        l_errorTip.SetActive(text != null);
    }

    public void onLogin()
    {
        bool hasPassword = l_pwd.Text != "";
        SetErrorTip(hasPassword ? null : DataStr.getString("setting.tip.shortPasswd"));
        if (hasPassword)
            loginHandler?.Invoke();
    }

    public void onClose() => SetActive(false);

    protected override void FirstShown() => TouchEvents.Of(closeButton).Click = _ => onClose();
}
