namespace LocalServer.Login;

public static class RealmActions
{
    [Action("GameService.getOnlineServer", DuringHumanCheck = true)]
    public static void GetOnlineServer(Request request, JsonObject reply)
    {
        var players = request.Server.Accounts.PlayersOf(request.Player.Uid);
        reply["RealmsInfo"] = Wire.List(request.Server.Realms.All.Select(realm =>
        {
            var profile = players.TryGetValue(realm.Id, out int uid) ? request.Server.Players.Look(uid)?.Section<Profile>() : null;
            return new JsonObject
            {
                ["WorldID"] = realm.Id,
                ["Language"] = realm.Language,
                ["PlayerName"] = profile?.Name ?? "",
                // Clients sort by it, and where nobody ever was comes last.
                ["SecondsSinceLastLogin"] = profile == null ? int.MaxValue : request.Player.Now - profile.LastSeen,
                ["WorldStatus"] = (int)realm.Status,
            };
        }));
    }

    /// <summary>The client starts anew after a change and signs in to the other realm then.</summary>
    [Action("UserService.changeLoginServer", DuringHumanCheck = true)]
    public static void ChangeLoginServer(Request request, JsonObject reply)
    {
        var accounts = request.Server.Accounts;
        int uid = request.Player.Uid;
        var realm = request.Server.Realms[request.Int("desiredWorld")];
        bool mayEnter = realm.Status == RealmStatus.Open
            || (realm.Status == RealmStatus.Full && accounts.PlayersOf(uid).ContainsKey(realm.Id));
        if (mayEnter)
            accounts.GoTo(uid, realm.Id);

        reply["world"] = realm.Id;
        reply["Result"] = mayEnter ? 1 : 0;
        reply["WorldStatus"] = (int)realm.Status;
    }

    /// <summary>Follows a realm that closes into another, with the player of the realm chosen or the present one.</summary>
    [Action("UserService.askTransData2NewWorld", DuringHumanCheck = true)]
    public static void MoveToNewRealm(Request request, JsonObject reply)
    {
        int present = request.Player.Section<Profile>().Realm;
        reply["gems"] = RealmMerge.Move(request, request.IntOr("selectWorld", present));
    }
}
