namespace Game.Asleep.Helpers;

/// <summary>Finds files that stand beside the program.</summary>
public static class PathHelper
{
    private const string StreamingFolder = "Streaming";

    /// <summary>The path of a file in the folder of plain files; empty without a name.</summary>
    public static string GetStreamingFolderPath(string? path) =>
        string.IsNullOrEmpty(path) ? "" : $"{Path.Combine(AppContext.BaseDirectory, StreamingFolder)}/{path}";
}
