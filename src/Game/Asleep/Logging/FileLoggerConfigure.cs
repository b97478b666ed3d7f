namespace Game.Asleep.Logging;

public sealed class FileLoggerConfigure : LoggerConfigure
{
    /// <summary>A file that is longer is followed by the next one.</summary>
    public int CacheSize = 1_000_000;

    public string FilePrefix = "";

    /// <summary>Remembers the current file's number.</summary>
    public string IndexFileName = "FileLoggerIndex.xml";

    /// <summary>Keeps only the last full file and the current one.</summary>
    public bool DeleteCacheLogFile = true;
}
