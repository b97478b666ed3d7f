namespace Game.Assets;

public enum AssetBundleState
{
    UnLoaded = 0,
    Loading = 1,
    Loaded = 2,
}
