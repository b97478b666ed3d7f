namespace LocalServer.Login;

public static class RealmActions
{
    [Action("GameService.getOnlineServer", DuringHumanCheck = true)]
    public static void GetOnlineServer(Request request, JsonObject reply)
    {
        var players = request.Server.Accounts.PlayersOf(request.Player.Uid);
        reply["RealmsInfo"] = Wire.List(request.Server.Realms.All.Select(realm =>
        {
            var (profile, status) = Look(request, players, realm);
            return new JsonObject
            {
                ["WorldID"] = realm.Id,
                ["Language"] = realm.Language,
                ["PlayerName"] = profile?.Name ?? "",
                // Clients sort by it, and where nobody ever was comes last.
                ["SecondsSinceLastLogin"] = profile == null ? int.MaxValue : request.Player.Now - profile.LastSeen,
                ["WorldStatus"] = (int)status,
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
        var players = accounts.PlayersOf(uid);
        var status = Look(request, players, realm).Status;
        bool mayEnter = status == RealmStatus.Open || (status == RealmStatus.Full && players.ContainsKey(realm.Id));
        if (mayEnter)
            accounts.GoTo(uid, realm.Id);

        reply["world"] = realm.Id;
        reply["Result"] = mayEnter ? 1 : 0;
        reply["WorldStatus"] = (int)status;
    }

    /// <summary>Follows a realm that closes into another, with the player of the realm chosen or the present one.</summary>
    [Action("UserService.askTransData2NewWorld", DuringHumanCheck = true)]
    public static void MoveToNewRealm(Request request, JsonObject reply)
    {
        int present = request.Player.Section<Profile>().Realm;
        reply["gems"] = RealmMerge.Move(request, request.IntOr("selectWorld", present));
    }

    /// <summary>
    /// The login's hero in this realm, if any, and the realm's state. Where damage has made the hero unreadable nobody could sign in, nor leave
    /// again.
    /// </summary>
    private static (Profile? Hero, RealmStatus Status) Look(Request request, IReadOnlyDictionary<int, int> players, Realm realm)
    {
        var hero = players.TryGetValue(realm.Id, out int uid) ? request.Server.Players.Look(uid) : null;
        return hero == null || SignInActions.CanBeRead(hero, isToPlay: true)
            ? (hero?.Section<Profile>(), realm.Status)
            : (null, RealmStatus.Maintenance);
    }
}
