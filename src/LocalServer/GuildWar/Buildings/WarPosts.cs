using System.Globalization;
using LocalServer.Decks;
using LocalServer.Guild;
using LocalServer.GuildWar.Classes;

namespace LocalServer.GuildWar.Buildings;

/// <summary>Who defends which building. Posts are taken and given up while the guild prepares.</summary>
public static class WarPosts
{
    private const int NoPost = -1;

    [Action("GVGService.getMyBuildingInfo")]
    public static void GetBuildings(Request request, JsonObject reply)
    {
        var player = request.Player;
        var (own, _) = LeagueWar.Require(player, WarPhase.Prepare);
        reply["buildings"] = Wire.List(own.Buildings.Select(building => building.ToJson(request)));
        reply["myBuindingIdx"] = own.PostOf(player.Uid)?.Id ?? NoPost;
        reply["memberType"] = (int)Guilds.Require(player).Member(player.Uid)!.Rank;
    }

    [Action("GVGService.getMyDeployedParty")]
    public static void GetParty(Request request, JsonObject reply)
    {
        var player = request.Player;
        var building = OpenPost(request);
        PartyActions.Describe(player, Party.Of([], Parties.OpenSquads(player)), reply);
        reply["buildingId"] = building.Id.ToString(CultureInfo.InvariantCulture);
        reply["deParty"] = new JsonArray([.. Deployed(player, building).Slots.Select(card => card?.ToJson(request.World))]);
    }

    /// <summary>A slot of "deckInfoStr" is 0 when empty, -(k + 1) for the card that was deployed in slot k, else the gid of an own card.</summary>
    [Action("GVGService.deployBuildingParty")]
    public static void Deploy(Request request, JsonObject reply)
    {
        var player = request.Player;
        var building = OpenPost(request);
        int[] slots = request.Json<int[]>("deckInfoStr");
        Refusal.Unless(slots.Length == Party.Size && slots.All(slot => slot >= -Party.Size), ErrorCode.Malformed);

        var before = Deployed(player, building);
        var cards = slots.Select(slot => slot switch
        {
            0 => null,
            > 0 => player.Section<CardCollection>()[slot],
            _ => before.Slots[-slot - 1] ?? throw new Refusal(ErrorCode.NotThere),
        });
        var party = Parties.Check(Party.Of(cards, Parties.OpenSquads(player)), Parties.ManaLimit(player));

        building.Defenders.RemoveAll(defender => defender.Uid == player.Uid);
        int strength = Rivals.InGear(player, party.Strength, party, WarWalks.SideOf);
        building.Defenders.Add(new LeagueBuilding.Defender(player.Uid, strength, WarWalks.SideOf(player, party)));
        building.Defenders = [.. building.Defenders.OrderBy(defender => defender.Strength)];
    }

    [Action("GVGService.getMyAllMember")]
    public static void GetDefenders(Request request, JsonObject reply)
    {
        var (own, _) = LeagueWar.Require(request.Player, WarPhase.Prepare, GuildRank.Leader);
        reply["defenders"] = Wire.List(own.Buildings.SelectMany(building => building.Defenders, (building, defender) =>
        {
            var side = defender.ToSide(request);
            return new JsonObject
            {
                ["memUid"] = defender.Uid.ToString(CultureInfo.InvariantCulture),
                ["classId"] = Math.Clamp(side.Class, 1, PlayerClasses.Count),
                ["buildingId"] = building.Id,
                ["name"] = side.Name,
                ["deckRank"] = side.Party.Rank,
            };
        }));
    }

    [Action("GVGService.delMyMember")]
    public static void Relieve(Request request, JsonObject reply)
    {
        var (own, _) = LeagueWar.Require(request.Player, WarPhase.Prepare, GuildRank.Leader);
        int uid = request.Int("memUid");
        Refusal.Unless(own.Building(request.Int("buildingId")).Defenders.RemoveAll(defender => defender.Uid == uid) > 0, ErrorCode.NotThere);
        reply["memUid"] = uid.ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>The building that the request names, if the player defends it or could.</summary>
    private static LeagueBuilding OpenPost(Request request)
    {
        var (own, _) = LeagueWar.Require(request.Player, WarPhase.Prepare);
        var building = own.Building(request.Int("buildingId"));
        var post = own.PostOf(request.Player.Uid);
        Refusal.Unless(post == null || post == building, LeagueWarError.DefendsElsewhere);
        Refusal.Unless(post != null || building.FreeSeats > 0, LeagueWarError.BuildingFull);
        return building;
    }

    private static Party Deployed(Player player, LeagueBuilding building) =>
        building.Defenders.Find(defender => defender.Uid == player.Uid)?.Side?.Party ?? Party.Of([]);
}
