using System.Globalization;
using LocalServer.Decks;
using LocalServer.Guild.Members;

namespace LocalServer.Battle;

/// <summary>The two actions that many modes share. Each hands the request to the entry that its mode has declared.</summary>
public static class VersusActions
{
    private static readonly (VersusAttribute Mark, Action<Request, JsonObject> Run)[] Opponents =
        [.. Marked.Methods<VersusAttribute, Action<Request, JsonObject>>().OrderByDescending(entry => entry.Mark.Parameters.Count)];

    private static readonly Dictionary<string, Action<Request, Boss, JsonObject>> BossScreens =
        Marked.Methods<BossVersusAttribute, Action<Request, Boss, JsonObject>>().ToDictionary(entry => entry.Mark.Mode, entry => entry.Run);

    private static readonly Dictionary<string, Action<Request, Boss, JsonObject>> BossBattles =
        Marked.Methods<BossBattleAttribute, Action<Request, Boss, JsonObject>>().ToDictionary(entry => entry.Mark.Mode, entry => entry.Run);

    /// <summary>Both sides as they meet before a battle.</summary>
    [Action("VSService.getVSInfo")]
    public static void GetVersusInfo(Request request, JsonObject reply)
    {
        var addOpponent = Array.Find(Opponents, entry => entry.Mark.Parameters.All(request.Has)).Run;
        Refusal.Unless(addOpponent != null, ErrorCode.Malformed);
        OfferParties(request, reply);
        addOpponent(request, reply);
    }

    [Action("PVEService.battle")]
    public static void FightBoss(Request request, JsonObject reply)
    {
        var boss = Boss.Awaiting(request.Player, request.Int("battleId"));
        Refusal.Unless(BossBattles.TryGetValue(boss.Mode, out var fight), ErrorCode.NotThere);
        fight(request, boss, reply);
    }

    [Versus("boss")]
    public static void MeetBoss(Request request, JsonObject reply)
    {
        var boss = Boss.Awaiting(request.Player, request.Int("boss"));
        AddBoss(request, boss, reply);
        reply["costLimit"] = Boss.MostMana;
        BossScreens.GetValueOrDefault(boss.Mode)?.Invoke(request, boss, reply);
    }

    /// <summary>A friendly match against the current party of another player.</summary>
    [Versus("playerGuild")]
    public static void MeetFriend(Request request, JsonObject reply) =>
        AddRival(request, Side.Of(MemberActions.SparringPartner(request, "playerGuild")), reply, key: "rivalGuild");

    /// <summary>The player's half of a versus reply: the current party, then the saved ones that may fight.</summary>
    /// <param name="sideOf">What a mode adds to the parties; null for what counts everywhere.</param>
    public static void OfferParties(Request request, JsonObject reply, Func<Player, Party, Side>? sideOf = null)
    {
        sideOf ??= Side.Of;
        var player = request.Player;
        var parties = new JsonArray(Describe(Parties.Current(player), Parties.CurrentDeck, name: ""));
        foreach (var saved in Parties.Ready(player))
        {
            string unnamed = string.Format(CultureInfo.InvariantCulture, request.World.TextOf("battle.savedparty", request.Language), saved.Slot + 1);
            parties.Add(Describe(saved.Party, saved.Slot, string.IsNullOrEmpty(saved.Name) ? unnamed : saved.Name));
        }

        reply["newSelf"] = parties;
        reply["selfName"] = player.Section<Profile>().Name;
        reply["buildingId"] = -1;

        // The screen checks the party's cost against the mana in this record.
        request.SendPlayerInfo();

        JsonObject Describe(Party party, int deckId, string name)
        {
            var record = sideOf(player, party).ToJson();
            (record["deckId"], record["name"]) = (deckId, name);
            return record;
        }
    }

    /// <summary>The other half, for a party. The key tells the client which kind of battle follows.</summary>
    public static void AddRival(Request request, Side rival, JsonObject reply, string key = "rival")
    {
        reply[key] = rival.ToJson();
        reply["rivalName"] = rival.Name;
        Side.AddGear(reply, Side.Of(request.Player), rival);
    }

    /// <summary>The other half, for a boss or its guard.</summary>
    public static void AddBoss(Request request, Boss boss, JsonObject reply)
    {
        if (boss.Guard == null)
        {
            reply["boss"] = boss.ToJson(request.Now);
            return;
        }

        AddRival(request, boss.Guard, reply, key: "robotBoss");
        (reply["robotBoss"]!["battleId"], reply["robotBoss"]!["finder"]) = (boss.Id, boss.Finder);
    }
}
