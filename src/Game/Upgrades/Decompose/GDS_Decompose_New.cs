namespace Game.Upgrades.Decompose;

/// <summary>What decomposing a card gives, as shown.</summary>
public sealed class GDS_Decompose_New
{
    public string? shard;
    public string? stone;
}
