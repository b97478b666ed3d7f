namespace LocalServer.Login;

/// <summary>Players who are known by a game service or a social network as well.</summary>
public static class PlatformActions
{
    /// <summary>Whom the identity belongs to. The client offers to go on as them, so only the platform's word counts.</summary>
    [Action("UserService.getOpenIdInfo", DuringHumanCheck = true)]
    public static void GetOpenIdInfo(Request request, JsonObject reply)
    {
        var identity = Read(request);
        var accounts = request.Server.Accounts;
        int? owner = accounts.OwnerOf(identity);
        reply["player_openid"] = owner != null ? identity.Id : "";
        reply["naid"] = owner != null ? accounts.AccountIdOf(owner.Value) : "";
        // Whoever is that player already needs no other key.
        bool isOther = owner != null && !accounts.PlayersOf(owner.Value).Values.Contains(request.Player.Uid);
        reply["access_token"] = isOther ? accounts.OpenAccount(owner!.Value).Token : "";
        reply["openid"] = identity.Id;
        reply["type"] = identity.Type;
    }

    [Action("UserService.signupOpenId", DuringHumanCheck = true)]
    public static void SignUpOpenId(Request request, JsonObject reply) =>
        request.Server.Accounts.Bind(Read(request), request.Player.Uid);

    private static PlatformIdentity Read(Request request)
    {
        var identity = new PlatformIdentity(request.Text("type", 20), request.Text("openid", 200), request.Text("token", 10_000));
        // The client asks by itself while the player does something else, so it says nothing.
        Refusal.Unless(request.Server.Options.ConfirmsIdentity(identity), ErrorCode.Silent);
        return identity;
    }
}
