using LocalServer.Decks;
using LocalServer.Guild;
using LocalServer.Siege.Marches;

namespace LocalServer.Siege.Castles;

/// <summary>
/// What a player does at a castle short of fighting. Where the castle has moved on since their screen was drawn, nothing
/// happens and the reply has a "baseStatus", on which the client loads it again.
/// </summary>
public static class CastleActions
{
    public const int MovedOn = 1, Away = 2;

    private const int PointsForBuilding = 5;

    /// <summary>Inhabitants only help in a war that a player has declared.</summary>
    private const double AlliedZeal = 0.35;

    [Action("CastleService.enter")]
    public static void Enter(Request request, JsonObject reply) => Act(request, reply, _ => true, _ => { });

    [Action("CastleService.declareWar")]
    public static void DeclareWar(Request request, JsonObject reply) => Act(
        request, reply, castle => castle.Status == CastleStatus.Peace && !castle.IsOfClanOf(request.Player),
        castle => castle.Declare(request.Player.Section<Profile>().Clan, Parties.Strongest(request.Player).Strength, AlliedZeal, request.Now));

    [Action("CastleService.claim")]
    public static void Claim(Request request, JsonObject reply) => Act(
        request, reply, castle => castle.CanBeClaimedBy(request.Player),
        castle => new CastleLife(request, SiegeSeason.Of(request).Edition).Vote(castle, request.Player, Guilds.Require(request.Player)));

    [Action("CastleService.upgrade")]
    public static void Upgrade(Request request, JsonObject reply)
    {
        var player = request.Player;
        int type = request.Int("defenseType", Defence.Wall, Defence.Troops);
        Act(request, reply, castle => castle.IsHomeOf(player) && castle.Status != CastleStatus.Combat, castle =>
        {
            Refusal.Unless(Guilds.Of(player)?.Id == castle.GuildId, SiegeError.NotTheOwner);

            // A comrade has raised it meanwhile, and each level costs more.
            Refusal.Unless(request.IntOr("level", castle[type].Level) == castle[type].Level, SiegeError.OtherPrice);
            player.Pay([.. castle[type].Price(type).Where(goods => goods.Count > 0)]);
            castle[type].Build();
            SiegeSeason.Award(player, PointsForBuilding);
        });
    }

    [Action("CastleService.garrison")]
    public static void Garrison(Request request, JsonObject reply)
    {
        var player = request.Player;
        string order = request.Text("op");
        Refusal.Unless(order is "garrison" or "leave", ErrorCode.Malformed);
        bool joins = order == "garrison";
        Act(request, reply, castle => joins ? castle.HasPostFor(player) : castle.Garrison.Contains(player.Uid), castle =>
        {
            var before = SiegeSeason.Of(request).GarrisonOf(player);
            Refusal.Unless(before?.Status != CastleStatus.Combat, SiegeError.GarrisonInBattle);
            before?.Garrison.Remove(player.Uid);
            if (!joins)
                return;
            castle.Garrison.Add(player.Uid);
            castle.War?.Guards.Insert(0, player.Uid);
            player.Did(Deed.CastleGarrisoned);
        });
    }

    /// <summary>The castle that a request names, if the player stands there and it is as the action needs it; else the reply says why not.</summary>
    internal static Castle? Visit(Request request, JsonObject reply, Func<Castle, bool> allows)
    {
        int id = request.Int("castleId");
        var castle = March.Of(request.Player).IsAt(id) ? SiegeSeason.Of(request).Castles.Find(castle => castle.Id == id) : null;
        if (castle != null && allows(castle))
            return castle;
        reply["baseStatus"] = castle == null ? Away : MovedOn;
        return null;
    }

    private static void Act(Request request, JsonObject reply, Func<Castle, bool> allows, Action<Castle> act)
    {
        if (Visit(request, reply, allows) is not { } castle)
            return;
        act(castle);
        SiegeSeason.Watch(request, castle);
        Describe(request, castle, reply);
    }

    private static void Describe(Request request, Castle castle, JsonObject reply)
    {
        var player = request.Player;
        var war = castle.Status == CastleStatus.Combat ? castle.War : null;
        long mendedIn = war != null && castle[Defence.Troops].Health() > 0 ? war.NextMending - request.Now : 0;
        castle.Summarise(request, reply);
        (reply["friendly"], reply["curCombatLevel"]) = (castle.IsHomeOf(player), castle.Wave);
        (reply["canClaim"], reply["isClaimed"]) = (castle.CanBeClaimedBy(player), castle.HasVoteOf(player));
        reply["claimItems"] = Wire.List(castle.Votes.OrderByDescending(votes => votes.Value.Count).Select(votes =>
            new JsonObject { ["guildName"] = Guilds.Find(request, votes.Key)?.Name, ["vote"] = votes.Value.Count }));
        reply["defenseVo"] = new JsonObject
        {
            ["garrisonTroopNum"] = war?.Guards.Count ?? castle.Garrison.Count + Castle.Levies,
            ["bossCurHp"] = war?.Lord.Health ?? 0,
            ["bossMaxHp"] = war?.Lord.FullHealth ?? 0,
            ["itemVO"] = Wire.List(castle.Defences.Select((defence, index) => defence.ToJson(index + 1, mendedIn))),
        };
        reply["garrisonCastleId"] = SiegeSeason.Of(request).GarrisonOf(player)?.Id ?? 0;
        (reply["playerGuildId"], reply["eventLeftSecs"]) = (Guilds.Of(player)?.Id ?? 0, SiegeSeason.SecondsLeft(request));
        request.SendPlayerInfo();
    }
}
