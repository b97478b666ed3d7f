namespace Game.Assets.Bundling;

public enum AssetBundleState
{
    UnLoaded = 0,
    Loading = 1,
    Loaded = 2,
}
