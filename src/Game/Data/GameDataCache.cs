using System.Security.Cryptography;

namespace Game.Data;

/// <summary>
/// The static data and the texts as the server sent them last, so that they travel only when they have changed. A file
/// that can't be read is deleted; the next request then asks for the whole. Together they take less than a megabyte, so unlike larger
/// caches they are kept even on a nearly full disk: else the loading screen would stay in the language of the old ones.
/// </summary>
public static class GameDataCache
{
    /// <summary>Where the settings hold the version of the static data.</summary>
    public const string StaticDataVersionKey = "GDS";

    /// <summary>Where the settings hold the version of the texts.</summary>
    public const string TextsVersionKey = "STR";

    private const string EncipheredMark = "gds_encrypted";

    /// <summary>Files that can be neither read nor deleted.</summary>
    private static readonly HashSet<string> Lost = [];

    public static bool HasStaticData => Has(StaticDataFile);

    public static bool HasTexts => Has(TextsFile);

    /// <summary>Keeps the tables' JSON text. False when the disk refuses.</summary>
    public static bool WriteStaticData(string json)
    {
        using var cipher = new SymmetricMethod();
        if (!LocalStorageProxy.WriteToCacheFile("gds", StaticDataFile, cipher.Encrypt(json)))
            return false;

        Preferences.SetInt(EncipheredMark, 1);
        return Preferences.Save();
    }

    public static GDSVO? ReadStaticData() => Read(StaticDataFile, static text =>
    {
        // Files of older versions are plain.
        if (!Preferences.Has(EncipheredMark))
            return Json.Read<GDSVO>(text);

        using var cipher = new SymmetricMethod();
        return Json.Read<GDSVO>(cipher.Decrypt(text));
    });

    /// <summary>Keeps the text tree, and separately what the loading screen shows. False when the disk refuses.</summary>
    public static bool WriteTexts(Dictionary<string, object?> tree)
    {
        if (tree.GetValueOrDefault("loadingscreen") is { } loadingTexts)
            LocalStorageProxy.WriteToCacheFile("loadingStr", LoadingTextsFile, Json.Write(loadingTexts));
        return LocalStorageProxy.WriteToCacheFile("str", TextsFile, Json.Write(tree));
    }

    public static Dictionary<string, object?>? ReadTexts() => Read(TextsFile, Tree);

    public static Dictionary<string, object?>? ReadLoadingTexts() => Read(LoadingTextsFile, Tree);

    private static string StaticDataFile => LocalStorageProxy.CacheFilePath("gds", "gds_en_w1");

    private static string TextsFile => LocalStorageProxy.CacheFilePath("str", "str_en_w1");

    private static string LoadingTextsFile => LocalStorageProxy.CacheFilePath("loadingStr", "loadingStr_en_w1");

    private static Dictionary<string, object?>? Tree(string text) => Json.ReadTree(text) as Dictionary<string, object?>;

    private static bool Has(string file) => LocalStorageProxy.CacheFileExists(file) && !Lost.Contains(file);

    private static T? Read<T>(string file, Func<string, T?> parse) where T : class
    {
        if (!Has(file))
            return null;

        try
        {
            if (parse(LocalStorageProxy.ReadFromCacheFile(file)!) is { } content)
                return content;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or FormatException or CryptographicException)
        {
            Log.Warning($"{Path.GetFileName(file)} can't be read: {error.Message}");
        }

        LocalStorageProxy.deleteFile(file);
        if (LocalStorageProxy.CacheFileExists(file))
            Lost.Add(file);
        return null;
    }
}
