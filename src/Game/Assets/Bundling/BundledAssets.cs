namespace Game.Assets.Bundling;

/// <summary>Base of the pools that hand out what lies in bundles.</summary>
public abstract class BundledAssets(int capacity)
{
    public event EventHandler<AssetBundleEventArgs>? AssetBundleHasBeenUnloadedHandler
    {
        add => Bundles.AssetBundleHasBeenUnloadedHandler += value;
        remove => Bundles.AssetBundleHasBeenUnloadedHandler -= value;
    }

    public int Capacity
    {
        get => Bundles.Capacity;
        set => Bundles.Capacity = value;
    }

    protected AssetBundleProvider Bundles { get; } = new(capacity);

    public void Release(bool releaseResource) => Bundles.Release(releaseResource);
}
