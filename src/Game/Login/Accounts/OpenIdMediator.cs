namespace Game.Login.Accounts;

/// <summary>
/// A platform has said who the player is there. If nobody else has that identity it is bound to the account; if it leads to
/// another account, the player may go on with that one.
/// </summary>
[StartupMediator(61)]
public sealed class OpenIdMediator() : Mediator(NAME)
{
    public const string NAME = "OpenIdMediator";

    private const string prefix_times = "promot_times_";
    private const string prefix_id = "promot_openid_";

    /// <summary>Whoever has declined more often than this isn't asked again.</summary>
    private const int MostDeclined = 2;

    /// <summary>The identities that were asked for in this run.</summary>
    private readonly HashSet<string> mRequests = [];

    /// <summary>The last proof of each platform.</summary>
    private readonly Dictionary<string, string> tokens = [];

    private static OpenIdProxy? Identities => ProxyManager.GetProxy<OpenIdProxy>();

    private static PlayerSettingsProxy? Settings => ProxyManager.GetProxy<PlayerSettingsProxy>();

    [Hears(ApplicationFacade.COMMAND_LOGIN_WITH_OPENID)]
    private void AskWhose(OpenIdLoginRequestVO request)
    {
        if (request is not { openId: { } openId, type: { } type })
            return;
        string token = request.token ?? "";
        tokens[type] = token;
        if (type == OpenIdType.FACEBOOK || mRequests.Add(openId + type))
            Identities?.GetInfo(openId, type, token);
    }

    [Hears(ApplicationFacade.COMMAND_GET_OPENID_INFO_OK)]
    private void TakeAnswer(OpenIdInfoVO info)
    {
        if (info is not { openid: { } openId, type: { } type })
            return;
        if (Preferences.GetString(prefix_id + type) != openId)
        {
            Preferences.SetString(prefix_id + type, openId);
            KeepDeclined(type, 0);
        }

        string account = info.naid ?? "";
        if (Settings?.Naid == account)
            return;
        if (account == "" && string.IsNullOrEmpty(info.player_openid))
            Identities?.SignupOpenId(openId, type, tokens.GetValueOrDefault(type, ""));
        else if (Preferences.GetInt(prefix_times + type) <= MostDeclined)
            OfferAccount(info, type, account);
    }

    private void OfferAccount(OpenIdInfoVO info, string type, string account)
    {
        string question = account == "" ? "settings.google.tip.create" : "settings.gamecenter.tip.login";
        ConfirmationExtension.GetConfirmationVO(question).SetConfirmCallBack(yes =>
        {
            KeepDeclined(type, yes ? 0 : Preferences.GetInt(prefix_times + type) + 1);
            if (yes)
                GoOnAs(account, info.access_token ?? "");
        }).ShowConfirmView();
    }

    private void GoOnAs(string account, string token)
    {
        if (Settings is not { } settings)
            return;
        settings.Naid = account;
        settings.AccessToken = token;
        SendNotification(ApplicationFacade.RESTART_GAME, ErrorText.Get("game.restart.ZenfoldIdLoginOK"));
    }

    private static void KeepDeclined(string type, int times)
    {
        Preferences.SetInt(prefix_times + type, times);
        Preferences.Save();
    }
}
