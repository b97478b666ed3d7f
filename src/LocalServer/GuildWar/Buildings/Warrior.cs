namespace LocalServer.GuildWar.Buildings;

/// <summary>What one member has and has done in one war.</summary>
public sealed class Warrior
{
    public const int FullSupplies = 100;
    public const int MostRefills = 3;

    public int Feats { get; set; }

    public int Supplies { get; set; } = FullSupplies;

    public int Refills { get; set; }

    /// <summary>The building that they are in; null outside.</summary>
    public BuildingWalk? Walk { get; set; }
}
