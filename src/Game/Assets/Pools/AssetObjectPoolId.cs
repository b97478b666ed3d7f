namespace Game.Assets.Pools;

/// <summary>The pools that keep downloaded effects.</summary>
public enum AssetObjectPoolId
{
    DEFAULT = 0,
    MAXID = 1,
}
