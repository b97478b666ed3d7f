namespace LocalServer.Inventory.Equipment;

/// <summary>What a piece gives at one level.</summary>
public readonly record struct EquipmentBonus
{
    /// <summary>For the whole party, like <see cref="Health"/>.</summary>
    public int Attack { get; init; }

    public int Health { get; init; }

    public double AttackPercent { get; init; }

    public double HealthPercent { get; init; }

    /// <summary>In per cent.</summary>
    public double SkillChance { get; init; }

    /// <summary>Per cent more damage that the party can bear.</summary>
    public double Defence { get; init; }

    public int Suppress { get; init; }

    public int Resist { get; init; }
}
