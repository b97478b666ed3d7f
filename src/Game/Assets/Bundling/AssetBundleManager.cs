using System.Globalization;

namespace Game.Assets.Bundling;

/// <summary>
/// The content server's list of bundles. A bundle is fetched again exactly when its hash in the list changes.
/// </summary>
public static class AssetBundleManager
{
    private const string ListName = "ab_version.bytes";
    private const int HashDigits = 32;

    /// <summary>By folder and bundle name.</summary>
    private static Dictionary<string, Dictionary<string, AbVersionData>> m_abHashMap = [];

    private static WebRequest? listRequest;

    /// <summary>For bundles that the list lacks.</summary>
    public static AbVersionData Empty => default;

    /// <summary>Whether the list is on its way. Bundles are asked for once it is here, or known not to come.</summary>
    public static bool IsFetching
    {
        get
        {
            TakeInList();
            return listRequest != null;
        }
    }

    /// <summary>Fetches the list, unless it is here already or under way. After a failure the next call tries again.</summary>
    public static void Init()
    {
        if (!IsFetching && m_abHashMap.Count == 0 && AssetBundlePathHelper.BasePath != "")
            listRequest = AssetBundleDownloader.WebRequest(AssetBundlePathHelper.GetPathFromRoot(ListName, false), null);
    }

    /// <summary>What the list says of the bundle at an address; <see cref="Empty"/> when it says nothing.</summary>
    public static AbVersionData GetAssetBundleHash(string url)
    {
        TakeInList();
        url = url.ToLowerInvariant();
        string root = AssetBundlePathHelper.OTA_AssetBundle_Root.ToLowerInvariant() + "/";
        if (!url.StartsWith(root, StringComparison.Ordinal) || url[root.Length..].Split('/') is not [var folder, var name, ..])
        {
            Log.Info($"No bundle lies at {url}");
            return Empty;
        }

        return m_abHashMap.GetValueOrDefault(folder)?.GetValueOrDefault(name) ?? Empty;
    }

    /// <summary>Takes in one bundle, by its path below the root.</summary>
    public static void SetAssetBundleHash(string path, AbVersionData hash)
    {
        string[] parts = path.Split('/');
        if (!m_abHashMap.TryGetValue(parts[0], out var folder))
            m_abHashMap[parts[0]] = folder = [];
        folder[parts[1]] = hash;
    }

    /// <summary>
    /// Takes in a list with a line "folder/name:hash" or "folder/name:hash:size" for each bundle. A malformed line ends
    /// it; what stands above counts.
    /// </summary>
    public static void ConvertConfig(string config)
    {
        foreach (string line in config.Trim().Split('\n'))
        {
            string[] fields = line.TrimEnd('\r').Split(':');
            int size = 0;
            if (fields.Length < 2 || !fields[0].Contains('/') || fields[1].Length != HashDigits
                || !UInt128.TryParse(fields[1], NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var hash)
                || (fields.Length == 3 && !int.TryParse(fields[2], NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out size)))
            {
                Log.Warning($"The list of bundles ends at a malformed line: {line}");
                return;
            }

            SetAssetBundleHash(fields[0], new AbVersionData(hash, size));
        }
    }

    /// <summary>The request outlives the scene in which it was made, so nobody waits for it; it is looked at when needed.</summary>
    private static void TakeInList()
    {
        if (listRequest is not { IsDone: true } answer)
            return;

        listRequest = null;
        if (answer.Error == null)
            ConvertConfig(answer.Text);
    }
}
