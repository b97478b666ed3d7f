using LocalServer.Guild;
using LocalServer.Vip.Ladder;

namespace LocalServer.Login;

/// <summary>
/// When a realm closes into another, its players move there. Somebody with players in several of the realms concerned keeps
/// one of them and gets the gems of the others.
/// </summary>
internal static class RealmMerge
{
    /// <summary>The realm into which others close when a test asks for a merge. No newcomer begins there.</summary>
    private const int Haven = 4;

    /// <summary>What a sign-in tells the client of a merge that concerns the player.</summary>
    public static void AddTo(JsonObject track, GameServer server, Player player)
    {
        int target = server.Realms[player.Section<Profile>().Realm].MergesInto;
        track["tarWorldId"] = target;
        // No limit: the gems that came along into every realm may all lie with a hero who is given up.
        track["payGemsLeft"] = int.MaxValue;
        var candidates = Candidates(player, target);
        if (target != 0 && candidates.Count > 1)
            track["selectPlayers"] = Wire.List(candidates.Select(c => Describe(c.Key, c.Value)));
    }

    /// <summary>Moves the player of the chosen realm and returns how many gems of the others they got.</summary>
    public static int Move(Request request, int chosenRealm)
    {
        int target = request.Server.Realms[request.Player.Section<Profile>().Realm].MergesInto;
        Refusal.Unless(target != 0, ErrorCode.NotThere);
        var candidates = Candidates(request.Player, target);
        Refusal.Unless(candidates.TryGetValue(chosenRealm, out var chosen), ErrorCode.NotThere);

        // First, for it brings back what they have bid.
        foreach (var player in candidates.Values.Where(player => player != chosen || chosenRealm != target))
            player.LeaveRealm();

        // They are taken, for another window may still play them.
        int gems = candidates.Values.Where(player => player != chosen).Select(TakeGems).Aggregate(0, Purse.Sum);
        request.Server.Accounts.Move(chosen.Uid, target, givenUp: candidates.Keys);
        chosen.EnterRealm(target);
        chosen.Give(Goods.Gems(gems));
        return gems;
    }

    /// <summary>Closes the login's realm and a second one, with a player of the login in each, unless they have moved already.</summary>
    public static void Arrange(Turn turn, int uid)
    {
        var server = turn.Server;
        var accounts = server.Accounts;
        int home = accounts.RealmOf(uid);
        if (home == Haven)
            return;

        foreach (int realm in new[] { home, home == 1 ? 2 : 1 })
        {
            var player = turn.Transaction.FindPlayer(accounts.PlayerIn(uid, realm), mayBeNew: true)!;
            player.Section<Profile>().Realm = realm;
            Newcomer.Become(player, StartingState.Settled);
            if (realm != home)
                player.Section<Purse>().Amounts.Remove(PlayerValue.Gems);
            server.Realms[realm].MergesInto = Haven;
        }
    }

    /// <summary>The login's players in the target and in all realms that close into it, by realm.</summary>
    private static Dictionary<int, Player> Candidates(Player player, int target) =>
        player.Server.Accounts.PlayersOf(player.Uid)
            .Where(p => p.Key == target || player.Server.Realms[p.Key].MergesInto == target)
            .Select(p => (Realm: p.Key, Player: player.Turn.FindOther(p.Value)))
            .Where(p => p.Player != null)
            .ToDictionary(p => p.Realm, p => p.Player!);

    /// <summary>Realm gems stay in their realm.</summary>
    private static int TakeGems(Player givenUp) =>
        givenUp.TakeGems().Where(left => left.Id == (int)PlayerValue.Gems).Select(left => left.Count).Aggregate(0, Purse.Sum);

    /// <summary>What would be paid for giving up this player, which a copy of them does.</summary>
    private static int GemsFor(Player player)
    {
        // Whoever isn't stored yet has put nothing in anywhere.
        if (player.Server.Players.Look(player.Uid) is not { } copy)
            return player.Section<Purse>()[PlayerValue.Gems];
        // As this sign-in has just gathered them, which isn't stored yet.
        copy.Section<Purse>().Amounts[PlayerValue.Gems] = player.Section<Purse>()[PlayerValue.Gems];
        copy.LeaveRealm();
        return TakeGems(copy);
    }

    private static JsonObject Describe(int realm, Player player)
    {
        var cards = player.Section<CardCollection>();
        return new JsonObject
        {
            ["name"] = player.Section<Profile>().Name,
            ["leaderCard"] = cards.Avatar?.ToJson(player.World),
            ["level"] = player.Section<Progress>().Level,
            ["world"] = realm,
            ["vipExp"] = player.Section<VipStanding>().Experience,
            ["vipLevel"] = VipStanding.LevelOf(player),
            ["star7Cnt"] = cards.Cards.Count(c => player.World.Card(c.Id).Star == 7),
            ["gems"] = GemsFor(player),
            ["isGuildLeader"] = Guilds.Of(player)?.Leader.Uid == player.Uid ? 1 : 0,
        };
    }
}
