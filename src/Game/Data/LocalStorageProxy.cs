namespace Game.Data;

/// <summary>Base of the models that keep answers of the server between runs, each in a text file.</summary>
public class LocalStorageProxy(string name) : Proxy(name)
{
    private const string CacheFolder = "Documents/cache";

    /// <summary>The folder for one type of files, with a "/" at its end. It exists when this returns.</summary>
    public static string CacheFileDir(string cacheType)
    {
        string folder = DataFolder.PathOf($"{CacheFolder}/{cacheType}/");
        Directory.CreateDirectory(folder);
        return folder;
    }

    public static string CacheFilePath(string cacheType, string fileCacheBreaker) =>
        DataFolder.PathOf($"{CacheFileDir(cacheType)}{fileCacheBreaker}.json");

    public static bool CacheFileExists(string filePath) => SafeFile.Exists(filePath);

    /// <summary>Replaces the whole file. False when the disk refuses; the old file is still there then.</summary>
    public static bool WriteToCacheFile(string cacheType, string filePath, string fileContent)
    {
        try
        {
            SafeFile.WriteText(filePath, fileContent);
            return true;
        }
        catch (Exception error) when (IsRefusal(error))
        {
            Log.Warning($"The {cacheType} file is not kept: {error.Message}");
            return false;
        }
    }

    /// <summary>The whole file, or null without a path. A file that isn't there is an error.</summary>
    public static string? ReadFromCacheFile(string? pathName) =>
        string.IsNullOrEmpty(pathName) ? null : File.ReadAllText(DataFolder.PathOf(pathName));

    public static void deleteFile(string filePath) => SafeFile.Delete(filePath);

    /// <summary>Deletes the files of a folder; false when one can't be deleted.</summary>
    public static bool CleanCacheDir(string cacheDir)
    {
        try
        {
            SafeFile.DeleteFiles(cacheDir);
            return true;
        }
        catch (Exception error) when (IsRefusal(error))
        {
            Log.Warning($"Old files stay in the cache: {error.Message}");
            return false;
        }
    }

    private static bool IsRefusal(Exception error) => error is IOException or UnauthorizedAccessException;
}
