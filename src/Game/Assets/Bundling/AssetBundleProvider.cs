namespace Game.Assets.Bundling;

/// <summary>
/// A pool of bundles with room for a number of them: what was asked for last stays longest. It holds each bundle that it
/// lists by one reference, until it is told to let go while others still show what came from the bundle.
/// </summary>
public sealed class AssetBundleProvider
{
    /// <summary>The most recently used first.</summary>
    private readonly List<Entry> entries = [];

    private int _capacity;

    public AssetBundleProvider(int capacity)
    {
        _capacity = capacity;
        Store.AssetBundleHasBeenUnloadedHandler += ProcessAssetBundleHasBeenUnloaded;
    }

    public event EventHandler<AssetBundleEventArgs>? AssetBundleHasBeenUnloadedHandler;

    /// <summary>How many bundles there is room for. Less room than before takes effect at once.</summary>
    public int Capacity
    {
        get => _capacity;
        set
        {
            if (value < 0)
                throw new ArgumentOutOfRangeException(nameof(value), "Capacity can not less than 0.");

            _capacity = value;
            while (entries.Count > _capacity)
                ReleaseLastAsset();
        }
    }

    /// <summary>The bundles that it would hand out at once, the most recently used first.</summary>
    public IEnumerable<UrlVersionPair> Keys => entries.Select(entry => entry.Key);

    private static BaseAssetBundleProvider Store => BaseAssetBundleProvider.Instance;

    /// <summary>Calls back with the bundle: at once when the pool lists it, else when it has come, with none when it can't be had.</summary>
    public void Request(string url, int version, Action<Bundle?>? action)
    {
        var key = new UrlVersionPair(url, version);
        if (Find(key) is { } listed)
        {
            MakeAssetBundleMostImportant(key);
            Hold(listed);
            action?.Invoke(listed.Bundle);
            return;
        }

        Store.Request(url, version, bundle =>
        {
            if (bundle != null && Find(key) == null)
                Add(new Entry(key, bundle));
            action?.Invoke(bundle);
        });
    }

    /// <summary>Lets go of all bundles, the least recently used first.</summary>
    public void Release(bool releaseResource)
    {
        foreach (var key in Keys.Reverse().ToList())
            Release(key, releaseResource);
    }

    /// <summary>
    /// Gives up a bundle. If its resource is released too, it is unloaded, unless another pool holds it; else it stays listed
    /// until somebody needs room.
    /// </summary>
    public void Release(UrlVersionPair key, bool releaseResource)
    {
        if (Find(key) is not { } listed)
            return;

        // What was given up before is taken back, so that no reference is given up twice.
        Hold(listed);
        listed.IsHeld = false;
        if (releaseResource)
            entries.Remove(listed);
        Store.Release(key.Url, key.Version, releaseResource);
    }

    /// <summary>Makes room: what no pool holds goes first, then the least recently used bundle of this one.</summary>
    public void ReleaseLastAsset()
    {
        if (Store.GetNonReferenceKey() is { } unused)
        {
            Store.Release(unused.Url, unused.Version, releaseResource: true);
            Log.Info($"Release non-reference asset {unused.Url}  size {entries.Count}");
        }
        else if (entries.Count > 0)
        {
            Release(entries[^1].Key, releaseResource: true);
        }
    }

    /// <summary>Makes a listed bundle the last one to go.</summary>
    public void MakeAssetBundleMostImportant(UrlVersionPair key)
    {
        var listed = Find(key)
            ?? throw new InvalidOperationException("The asset bundle pool don't hold this UrlVersionPool related asset bundle.");
        entries.Remove(listed);
        entries.Insert(0, listed);
    }

    private static void Hold(Entry entry)
    {
        if (entry.IsHeld)
            return;

        Store.AddReferenceCount(entry.Key.Url, entry.Key.Version);
        entry.IsHeld = true;
    }

    private Entry? Find(UrlVersionPair key) => entries.Find(entry => entry.Key == key);

    private void Add(Entry entry)
    {
        entries.Insert(0, entry);
        Hold(entry);
        if (entries.Count > _capacity)
            ReleaseLastAsset();
    }

    private void ProcessAssetBundleHasBeenUnloaded(object? sender, AssetBundleEventArgs unloaded)
    {
        entries.RemoveAll(entry => entry.Key == new UrlVersionPair(unloaded.Url, unloaded.Version));
        AssetBundleHasBeenUnloadedHandler?.Invoke(sender, unloaded);
    }

    private sealed class Entry(UrlVersionPair key, Bundle bundle)
    {
        public UrlVersionPair Key => key;

        public Bundle Bundle => bundle;

        /// <summary>Whether the pool's reference is in force.</summary>
        public bool IsHeld { get; set; }
    }
}
