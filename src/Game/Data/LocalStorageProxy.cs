namespace Game.Data;

/// <summary>Base of the models that keep answers of the server between runs, each in a text file.</summary>
public class LocalStorageProxy(string name) : Proxy(name)
{
    private const string CacheFolder = "Documents/cache";

    /// <summary>The folder for one type of files, with a "/" at its end. It exists when this returns, unless the disk refuses.</summary>
    public static string CacheFileDir(string cacheType)
    {
        string folder = DataFolder.PathOf($"{CacheFolder}/{cacheType}/");
        Try(() => Directory.CreateDirectory(folder), $"The {cacheType} files are not kept");
        return folder;
    }

    public static string CacheFilePath(string cacheType, string fileCacheBreaker) =>
        DataFolder.PathOf($"{CacheFileDir(cacheType)}{fileCacheBreaker}.json");

    public static bool CacheFileExists(string filePath) => SafeFile.Exists(filePath);

    /// <summary>Replaces the whole file. False when the disk refuses; the old file is still there then.</summary>
    public static bool WriteToCacheFile(string cacheType, string filePath, string fileContent) =>
        Try(() => SafeFile.WriteText(filePath, fileContent), $"The {cacheType} file is not kept");

    /// <summary>The whole file, or null without a path. A file that isn't there is an error.</summary>
    public static string? ReadFromCacheFile(string? pathName) =>
        string.IsNullOrEmpty(pathName) ? null : File.ReadAllText(DataFolder.PathOf(pathName));

    public static void deleteFile(string filePath) => Try(() => SafeFile.Delete(filePath), "An old file stays in the cache");

    /// <summary>Deletes the files of a folder; false when one can't be deleted.</summary>
    public static bool CleanCacheDir(string cacheDir) => Try(() => SafeFile.DeleteFiles(cacheDir), "Old files stay in the cache");

    private static bool Try(Action change, string failure)
    {
        try
        {
            change();
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{failure}: {error.Message}");
            return false;
        }
    }
}
