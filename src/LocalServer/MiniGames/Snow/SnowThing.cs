using System.Text.Json.Serialization;

namespace LocalServer.MiniGames.Snow;

/// <summary>A heap of snow or a monster on the board.</summary>
public sealed class SnowThing
{
    /// <summary>What the client calls a cell's land.</summary>
    public enum Kind { Heap = -1, Nothing = 0, Monster = 2 }

    public Kind Land { get; set; }

    /// <summary>A monster's hit points, or the hits that a heap still bears.</summary>
    public int Health { get; set; }

    public int Attack { get; set; }

    /// <summary>A monster's look.</summary>
    public int Icon { get; set; }

    /// <summary>The turns for which a monster still sleeps.</summary>
    public int Sleep { get; set; }

    [JsonIgnore]
    public bool IsMonster => Land == Kind.Monster;

    public JsonObject ToJson() => new()
    {
        ["land"] = (int)Land, ["HP"] = Health, ["ATK"] = Attack, ["icon"] = Icon, ["sleep"] = Sleep,
    };
}
