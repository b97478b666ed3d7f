namespace LocalServer.Login;

public static class SignInActions
{
    private const int LevelOfAccountOffer = 10;

    /// <summary>An account is known by its id and token, a guest by the device.</summary>
    [Action("UserService.signin", BeforeSignIn = true)]
    public static void SignIn(Request request, JsonObject reply)
    {
        var accounts = request.Server.Accounts;
        bool hasAccount = request.Has("naid") && request.Has("access_token");
        Refusal.Unless(hasAccount || request.Has("mobileId"), ErrorCode.Malformed);
        int uid = hasAccount ? accounts.Account(request.Text("naid"), request.Text("access_token")) : accounts.Guest(request.Text("mobileId"));

        request.SignIn(uid, mayBeNew: true);
        var player = request.Player;
        bool isNew = player.Section<Profile>().Joined == 0;
        if (isNew)
            Newcomer.Start(player, accounts.RealmOf(uid));
        if (request.Server.Trouble.SignInAs is { } state)
            Newcomer.Become(player, state);
        player.Section<Standing>().Check(player.Now);
        player.Section<Profile>().LastSignIn = player.Now;

        // The device's own account: with it the player is known again without being asked.
        var (account, token) = hasAccount ? (request.Text("naid"), request.Text("access_token")) : accounts.OpenAccount(uid);

        int realm = player.Section<Profile>().Realm;
        reply["uid"] = uid;
        reply["isNew"] = isNew;
        reply["world"] = realm;
        reply["userStatus"] = isNew ? 0 : 1;
        reply["userWorldStatus"] = isNew ? 0 : 1;
        reply["loginToken"] = player.Section<SignInState>().NewToken();
        reply["naid"] = account;
        reply["access_token"] = token;
        reply["email"] = "";
        reply["chat"] = request.Server.Chat.InfoFor(player);
        reply["showTOS"] = false;
        reply["popUpSignupZenfold"] = false;
        reply["signupZenfoldRemindLevel"] = LevelOfAccountOffer;
        reply["fte_350"] = 0;
        reply["feature_toggle"] = new JsonObject();
        reply["track"] = RealmMerge.Track(request.Server, player);
        request.SendPlayerInfo();
    }
}
