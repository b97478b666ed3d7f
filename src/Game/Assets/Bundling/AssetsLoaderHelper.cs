namespace Game.Assets.Bundling;

/// <summary>
/// Loads views that the content server adds to the game: bundles with templates, each after those that it builds on. Like
/// all bundles they are data, signed by the game's makers.
/// </summary>
public sealed class AssetsLoaderHelper : BaseSingleton<AssetsLoaderHelper>, IRelease
{
    private const string ManifestBundle = "prefabs";
    private const string ManifestAsset = "BundleManifest";
    private const string ResourceFolder = "AssetBundle/Prefabs/";

    /// <summary>The loaded bundles by name.</summary>
    private static Dictionary<string, SharedLoad> m_loadedAbMap = [];

    /// <summary>The bundles that each one builds on, by name; none until the list has come.</summary>
    private static Dictionary<string, List<string>>? prefabManifest;

    /// <summary>Drops all bundles and fetches the list of them anew.</summary>
    public void StartUp()
    {
        UnloadAll();
        _load_core(ManifestBundle, bundle =>
        {
            if (Json.TryRead(bundle.Text(ManifestAsset) ?? "", out Dictionary<string, List<string>>? manifest))
                prefabManifest = manifest;
            else
                ErrorHandler($"The list of view bundles can't be read: {Json.LastError}");
        });
    }

    /// <summary>
    /// Loads the bundle of this name and shows a copy of its template below the root panel. The template bears the
    /// bundle's name unless another is given.
    /// </summary>
    public static void LoadAssetAsync(string path, Action<ViewObject?>? callback, string? assetName = null)
    {
        string bundleName = path + AssetBundlePathHelper.Extension;
        var queue = new Queue<string>([.. FindDependencies(bundleName), bundleName]);
        LoadDependencies(queue, bundle =>
            AssetBundleDownloader.LoadAssetAsync(bundle, assetName ?? path, template => callback?.Invoke(CreateView(template))));
    }

    /// <summary>Loads a bundle once for all who ask; after a failure the next one tries again.</summary>
    public static void _load_core(string path, Action<Bundle>? callback)
    {
        if (!m_loadedAbMap.TryGetValue(path, out var load))
            m_loadedAbMap[path] = load = new SharedLoad();
        if (load.Bundle is { } loaded)
        {
            callback?.Invoke(loaded);
            return;
        }

        load.Loaded += callback;
        if (load.IsUnderWay)
            return;

        load.Download = AssetBundleDownloader.RequestAssetBundleWithoutCache(MakeAssetbundleURL(path, false), load.Finish, error =>
        {
            if (m_loadedAbMap.GetValueOrDefault(path) == load)
                m_loadedAbMap.Remove(path);
            ErrorHandler($"{path}: {error}");
        });
    }

    /// <summary>Loads bundles one after another and calls back with the last one.</summary>
    public static void LoadDependencies(Queue<string> queue, Action<Bundle>? callback)
    {
        if (!queue.TryDequeue(out string? name))
            return;

        if (queue.Count == 0)
            _load_core(name, callback);
        else
            _load_core(name, _ => LoadDependencies(queue, callback));
    }

    /// <summary>Loads bundles through the download cache and calls back with the last one.</summary>
    public static void LoadMulti(IReadOnlyList<string> names, Action<Bundle?>? callback) =>
        AssetBundleDownloader.DownloadMulti([.. names.Select(name => MakeAssetbundleURL(name, false))], bundles =>
        {
            foreach ((string name, var bundle) in names.Zip(bundles))
            {
                if (bundle != null)
                    LoadAssetBundleFinished(name, bundle);
            }

            callback?.Invoke(names.Count == 0 ? null : CheckCached(names[^1]));
        });

    /// <summary>The bundles that one builds on directly.</summary>
    public static IReadOnlyList<string> FindDependencies(string abName)
    {
        if (prefabManifest == null)
            throw new InvalidOperationException("The list of view bundles isn't here yet.");

        return prefabManifest.GetValueOrDefault(abName) ?? [];
    }

    public static Bundle? CheckCached(string abName) => m_loadedAbMap.GetValueOrDefault(abName)?.Bundle;

    public static string MakeAssetbundleURL(string abName, bool needExtension) =>
        AssetBundlePathHelper.GetAssetBundlePath(abName, AssetBundlePathHelper.PathType.HOTFIX_PREFABS, needExtension);

    /// <summary>The built-in template that stands in for a view of the content server.</summary>
    public static ViewObject? LoadAssets(string path) => Resources.Template(ResourceFolder + path);

    public static ViewObject? CreateView(string path) => CreateView(LoadAssets(path));

    /// <summary>A copy of a template below the root panel; none without a template.</summary>
    public static ViewObject? CreateView(ViewObject? template) => template?.Copy(MainContainer.instance?.RootPanel.Object);

    public static void UnloadAll()
    {
        foreach (var load in m_loadedAbMap.Values)
            load.Drop();
        m_loadedAbMap.Clear();
    }

    /// <summary>Drops all bundles and the list of them.</summary>
    public void Release()
    {
        prefabManifest = null;
        UnloadAll();
    }

    private static void LoadAssetBundleFinished(string abName, Bundle ab)
    {
        if (!m_loadedAbMap.TryGetValue(abName, out var load))
            m_loadedAbMap[abName] = load = new SharedLoad();
        load.Finish(ab);
    }

    private static void ErrorHandler(string error) => Log.Warning(error);

    /// <summary>One bundle and all who wait for it.</summary>
    private sealed class SharedLoad
    {
        private bool isDropped;

        public event Action<Bundle>? Loaded;

        public Bundle? Bundle { get; private set; }

        public Routine? Download { get; set; }

        /// <summary>A download ends without a word when its scene does.</summary>
        public bool IsUnderWay => Download is { IsDone: false } && Download.Host.IsAlive();

        public void Finish(Bundle bundle)
        {
            if (isDropped || Bundle != null)
            {
                bundle.Unload();
                return;
            }

            Bundle = bundle;
            Loaded?.Invoke(bundle);
            Loaded = null;
        }

        public void Drop()
        {
            isDropped = true;
            Bundle?.Unload();
        }
    }
}
