namespace Game.Assets.Pools;

/// <summary>
/// Where all screens get downloaded pictures and effects. Each kind of picture has a pool of its own with room for as many
/// as its screens show, so a long list keeps little in memory and a screen can drop its own pictures when it closes.
/// </summary>
public sealed class AssetPool
{
    private const int ManualCapacity = 5;
    private const int ObjectCapacity = 30;

    /// <summary>How many bundles a pool has room for, by <see cref="AssetPoolId"/>.</summary>
    private static readonly int[] Capacities = [36, 3, 100, 36, 12, 2, 5, 5, 140, 50, 50, 20, 15, 20, 15, 50, 60, 120, 1];

    private static AssetPool? _instance;

    private readonly List<TextureProvider> mPools = [.. Capacities.Select(capacity => new TextureProvider(capacity))];
    private readonly List<ObjectProvider> oPools = [new ObjectProvider(ObjectCapacity)];
    private readonly List<TextureProvider> manualReleasePools = [new TextureProvider(ManualCapacity)];

    public static AssetPool Instance => _instance ??= new AssetPool();

    public int MAXPOOL => mPools.Count;

    public int MAXOBJPOOL => oPools.Count;

    /// <summary>
    /// Gets a picture by its bundle's address: at once when the pool has it, else when it has come. When it can't be had,
    /// nobody is called. Without a callback it is only fetched ahead.
    /// </summary>
    public void GetAsset(string url, int version, Action<Texture?>? callback, AssetPoolId poolId = AssetPoolId.DEFAULT) =>
        At(mPools, (int)poolId)?.Request(url, version, callback);

    /// <summary>Gets an effect's template by its name; none when there is none.</summary>
    public void GetAsset(string name, int version, Action<ViewObject?>? callback, AssetObjectPoolId poolId) =>
        At(oPools, (int)poolId)?.Request(name, version, callback);

    /// <summary>Gets a picture that stays until <see cref="ManualRelease"/>.</summary>
    public void GetManualAsset(string url, int version, Action<Texture?>? callback, AssetPoolId poolId = AssetPoolId.DEFAULT) =>
        At(manualReleasePools, (int)poolId)?.Request(url, version, callback);

    /// <summary>Drops all pictures and effects, except those for manual release.</summary>
    public void Release()
    {
        foreach (var pool in mPools)
            pool.Release(releaseResource: true);
        foreach (var pool in oPools)
            pool.Release(releaseResource: true);
    }

    public void Release(AssetPoolId poolId) => At(mPools, (int)poolId)?.Release(true);

    public void Release(AssetObjectPoolId poolId) => At(oPools, (int)poolId)?.Release(true);

    /// <summary>Gives up one picture. Unless its resource is released too, it stays until a pool needs room.</summary>
    public void Release(AssetPoolId poolId, string url, int version, bool releaseResource) =>
        At(mPools, (int)poolId)?.Release(url, version, releaseResource);

    public void Release(AssetObjectPoolId poolId, string name, int version, bool releaseResource) =>
        At(oPools, (int)poolId)?.Release(name, version, releaseResource);

    public void ManualRelease()
    {
        foreach (var pool in manualReleasePools)
            pool.Release(releaseResource: true);
    }

    /// <summary>Destroys a copy of an effect.</summary>
    public static void DestroyObjectAsset(ViewObject? effect)
    {
        if (effect.IsAlive())
            effect.DestroyNow();
    }

    private static T? At<T>(List<T> pools, int id) where T : class => pools.ElementAtOrDefault(id);
}
