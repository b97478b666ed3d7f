namespace Game.Login.Accounts;

/// <summary>Asks the server whom a platform's identity belongs to, and binds it to the player's account.</summary>
[StartupModel(28)]
public sealed class OpenIdProxy() : Proxy(NAME)
{
    public const string NAME = "OpenIdProxy";

    /// <summary>How the game centre proves who the player is, once it has done so: its values by their names.</summary>
    public static Dictionary<string, string>? GameCenterProof;

    public void GetInfo(string openId, string type, string token) => Ask<OpenIdInfoVO>(
        "UserService.getOpenIdInfo", Identity(openId, type, token), reply => SendNotification(ApplicationFacade.COMMAND_GET_OPENID_INFO_OK, reply));

    public void SignupOpenId(string openId, string type, string token) => Ask<BaseVO>(
        "UserService.signupOpenId", Identity(openId, type, token), reply => SendNotification(ApplicationFacade.COMMAND_SIGNUP_OPENID_OK, reply));

    private static Dictionary<string, string?> Identity(string openId, string type, string token)
    {
        var parameters = new Dictionary<string, string?>
        {
            ["naid"] = ProxyManager.GetProxy<PlayerSettingsProxy>()?.Naid,
            ["openid"] = openId,
            ["token"] = token,
            ["type"] = type,
        };
        if (type == OpenIdType.GAMECENTER)
        {
            foreach ((string name, string value) in GameCenterProof ?? [])
                parameters[name] = value;
        }

        return parameters;
    }
}
