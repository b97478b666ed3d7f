using System.Text.Json.Serialization;
using LocalServer.GuildWar.Bases;

namespace LocalServer.GuildWar.Battlegrounds;

/// <summary>A member in one battle: what they have left and what they have done.</summary>
public sealed class Combatant : Soldier
{
    /// <summary>A real player has paid to take part. Their post is held either way.</summary>
    public bool HasJoined { get; set; }

    public Supply Actions { get; set; } = null!;

    public Supply Potions { get; set; } = null!;

    /// <summary>Per cent more life points that their blows take.</summary>
    public int Force { get; set; }

    /// <summary>How strong a real player is with all that they have besides their cards. An inhabitant's cards show that already.</summary>
    public int StrengthInGear { get; set; }

    public int Score { get; set; }

    public int Kills { get; set; }

    public int BuildingDamage { get; set; }

    /// <summary>Attacks on them that they beat off.</summary>
    public int Repelled { get; set; }

    /// <summary>What the battle's end brought them, as <see cref="Goods.Text"/> writes it.</summary>
    public string Spoils { get; set; } = "";

    [JsonIgnore]
    public int Strength => StrengthInGear > 0 ? StrengthInGear : Face.Strength;
}
