using System.Text;
using System.Text.RegularExpressions;

namespace Game.Assets.Bundling;

/// <summary>
/// Builds the addresses of downloads: the content server's base, the layout's version, the platform, a folder for each
/// kind and the bundle's name. Names often come from replies, so they are checked here: one that isn't plain gets no address.
/// </summary>
public static partial class AssetBundlePathHelper
{
    public const string AssetBundle_Version = "2018";
    public const string Extension = ".brix";
    private const string Platform = "android";

    /// <summary>How the names of card pictures begin, by <see cref="Card.CardSizeT"/>.</summary>
    public static readonly string[] CardPrefixMap = ["card_s1_", "card_s2_", "card_s3_", "card_big_", "card_s5_"];

    /// <summary>The content server's base address; empty until <see cref="Init"/>.</summary>
    public static string BasePath { get; private set; } = "";

    /// <summary>The folder of each <see cref="PathType"/>.</summary>
    public static string[] AssetTypeMap { get; private set; } = [];

    public static string OTA_AssetBundle_Root { get; private set; } = "";

    /// <summary>What to cut from an address to get the path below the root.</summary>
    public static int OTA_ROOT_LENGTH => OTA_AssetBundle_Root.Length + 1;

    /// <summary>Takes in the content server's current address. From then on there are downloads, of sounds too.</summary>
    public static void Init()
    {
        BasePath = ApplicationVO.cdnUrl ?? "";
        OTA_AssetBundle_Root = CombinePath(BasePath, AssetBundle_Version, Platform);
        string hotfix = CombinePath("hotfix", Versions.isDevelop ? "dev" : "prod");
        string[] folders = ["card", "misc", "quest", "boss", "npc", "audio", "scene460", CombinePath(hotfix, "lua"), CombinePath(hotfix, "prefabs")];
        AssetTypeMap = [.. folders.Select(folder => CombinePath(OTA_AssetBundle_Root, folder))];
        IAudioBundles.Instance ??= new AudioBundles();
    }

    /// <summary>The address of a bundle of one kind, a <see cref="PathType"/>; empty for an unknown one.</summary>
    public static string GetAssetBundlePath(string assetName, int assetType, bool neetExtension) =>
        assetType >= 0 && assetType < AssetTypeMap.Length ? AddressBelow(AssetTypeMap[assetType], assetName, neetExtension) : "";

    /// <summary>The address of a bundle whose name includes its folder, such as "crest/crest_1".</summary>
    public static string GetPathFromRoot(string? assetName, bool neetExtension)
    {
        if (!string.IsNullOrEmpty(assetName))
            return AddressBelow(OTA_AssetBundle_Root, assetName, neetExtension);

        Log.Error("AssetName Cannot be null or empty");
        return "";
    }

    /// <summary>The address of a card's picture; empty for a widget without a size.</summary>
    public static string GetCardAssetBundlePath(string fileName, Card.CardSizeT cardSize) =>
        cardSize < Card.CardSizeT.SIZE_NONE ? GetAssetBundlePath(CardPrefixMap[(int)cardSize] + fileName, PathType.CARD, true) : "";

    /// <summary>Joins parts by single slashes and leaves empty ones out.</summary>
    public static string CombinePath(params string[] parts)
    {
        var path = new StringBuilder();
        foreach (string part in parts.Where(part => part != ""))
        {
            if (path.Length > 0 && path[^1] is not ('/' or '\\'))
                path.Append('/');
            path.Append(part);
        }

        return path.ToString().Replace('\\', '/');
    }

    public static string GetAssetBundlePathCore(bool neetExtension, params string[] parts) =>
        CombinePath(parts) + (neetExtension ? Extension : "");

    private static string AddressBelow(string folder, string name, bool withExtension)
    {
        if (PlainName().IsMatch(name))
            return GetAssetBundlePathCore(withExtension, folder, name);

        Log.Error($"\"{name}\" is not the name of a download");
        return "";
    }

    /// <summary>Letters, digits, "_" and "-", with single slashes or dots between them: nothing that leads out of a folder.</summary>
    [GeneratedRegex(@"\A([A-Za-z0-9_-]+([./][A-Za-z0-9_-]+)*)?\z")]
    private static partial Regex PlainName();

    /// <summary>The kinds of bundles.</summary>
    public static class PathType
    {
        public const int CARD = 0;
        public const int MISC = 1;
        public const int QUEST = 2;
        public const int BOSS = 3;
        public const int NPC = 4;
        public const int AUDIO = 5;
        public const int SCENE = 6;
        public const int HOTFIX_LUA = 7;
        public const int HOTFIX_PREFABS = 8;
    }
}
