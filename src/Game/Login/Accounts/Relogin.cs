namespace Game.Login.Accounts;

/// <summary>A small window of the settings in which players log in to their account again.</summary>
public sealed class Relogin : LoginForm
{
    public ViewObject closeButton = null!;

    /// <summary>Does the login.</summary>
    [SetByCode, NotCopied] public Action? loginHandler;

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
