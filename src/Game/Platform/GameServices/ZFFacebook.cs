namespace Game.Platform.GameServices;

/// <summary>Hears how a sign-in to the social network ended. The platform starts it; the game has no way to.</summary>
public sealed class ZFFacebook : Component
{
    public const string AC_LOGIN_SUCCESS = "ac_login_success";
    public const string AC_LOGIN_FAILED = "ac_login_failed";

    private static ZFFacebook? instance;

    [SetByCode, NotCopied] public IActionHandler? actionHandler;

    private OpenIdLoginRequestVO? mData;

    public static ZFFacebook Instance => instance.OrNone() ?? (instance = ZBaseMgr.createInstance<ZFFacebook>(nameof(ZFFacebook)));

    public string? GetAccessToken() => mData?.token;

    public void Login() { }

    public void Logout() { }

    public void Share(string name, string caption, string description, string pictureURL) => Log.Error("unsupported method");

    public void OnLoginSuccess(string data)
    {
        mData = Json.Read<OpenIdLoginRequestVO>(data);
        actionHandler?.handleAction(AC_LOGIN_SUCCESS, mData, this);
    }

    public void OnLoginFailed(string error) => actionHandler?.handleAction(AC_LOGIN_FAILED, error, this);
}
