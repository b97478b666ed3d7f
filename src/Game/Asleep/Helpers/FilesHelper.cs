namespace Game.Asleep.Helpers;

/// <summary>Reads configuration files that the program can't do without.</summary>
public static class FilesHelper
{
    /// <summary>The plain values of a built-in text.</summary>
    public static object? GetObjectFromFile(string path) => Json.ReadTree(Text(path));

    public static T? GetObjectFromResources<T>(string path) where T : class => Json.Read<T>(Text(path));

    private static string Text(string path)
    {
        if (string.IsNullOrEmpty(path))
            throw new NullReferenceException("Path Could't be Null");

        string? text = Resources.Text(path);
        return string.IsNullOrEmpty(text) ? throw new NullReferenceException("The TextAsset Is Null") : text;
    }
}
