using System.Text.Json.Serialization;
using LocalServer.Battle;

namespace LocalServer.GuildWar.Buildings;

/// <summary>A guild's building for the time of one war.</summary>
public sealed class LeagueBuilding
{
    /// <summary>No two buildings of a war have the same.</summary>
    public int Id { get; set; }

    /// <summary>Its place in <see cref="LeagueBuildingKind.All"/>.</summary>
    public int Place { get; set; }

    /// <summary>In the order in which an attacker meets them.</summary>
    public List<Defender> Defenders { get; set; } = [];

    /// <summary>Who took it first; 0 for nobody.</summary>
    public int Conqueror { get; set; }

    [JsonIgnore]
    public LeagueBuildingKind Kind => LeagueBuildingKind.All[Place];

    [JsonIgnore]
    public int FreeSeats => Kind.Seats - Defenders.Count;

    /// <summary>The step after which this defender bars the way. They stand evenly apart, the last one at the end.</summary>
    public int StepOf(int defender) => Kind.Steps * (defender + 1) / Defenders.Count;

    /// <summary>Takes a defender away, also from among those whom attackers have beaten.</summary>
    public void Relieve(int uid, WarCamp attackers)
    {
        int place = Defenders.FindIndex(defender => defender.Uid == uid);
        Defenders.RemoveAt(place);
        foreach (var walk in attackers.Warriors.Values.Select(warrior => warrior.Walk))
        {
            if (walk?.BuildingId == Id && walk.Beaten > place)
                walk.Beaten--;
        }
    }

    public JsonObject ToJson(Turn turn)
    {
        var conqueror = Conqueror == 0 ? null : Faces.Find(turn, Conqueror);
        return new JsonObject
        {
            ["id"] = Id,
            ["type"] = Kind.Type,
            ["defender"] = Kind.Seats,
            ["num"] = Defenders.Count,
            ["conquerorImgId"] = conqueror is { Leader: > 0 } ? turn.World.Card(conqueror.Leader).ImageId : 0,
            ["conquerorName"] = conqueror?.Name ?? "",
        };
    }

    /// <param name="Side">As it was deployed. An inhabitant's isn't stored, for their current party stands guard.</param>
    public sealed record Defender(int Uid, int Strength, Side? Side = null)
    {
        public Side ToSide(Turn turn) => Side ?? WarWalks.SideOf(turn.Other(Uid));
    }
}
