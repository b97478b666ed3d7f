namespace Game.Upgrades.Embed;

/// <summary>A recipe that turns stones into better ones.</summary>
public sealed class GDS_FuseStone
{
    public int source_stone;

    /// <summary>Source stones for one target stone.</summary>
    public int source_cost;

    public int target_stone;
    public int target_num;
}
