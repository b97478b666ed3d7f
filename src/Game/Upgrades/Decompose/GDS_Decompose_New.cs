namespace Game.Upgrades.Decompose;

/// <summary>What decomposing a card gives, as shown.</summary>
public class GDS_Decompose_New
{
    public string? shard;
    public string? stone;
}
