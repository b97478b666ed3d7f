using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine.Views.Kept;

/// <summary>
/// Templates as they came out of their view files, kept in the data folder for the next start: reading one back takes a
/// tenth of the time. They count only while no resource file and no program file has changed, and for one width of the screen.
/// </summary>
public static class KeptViews
{
    private const string FileName = "Views";

    private static readonly ConditionalWeakTable<ViewObject, string> Paths = [];
    private static KeptFile? file;
    private static int width;

    /// <summary>From now on views are kept.</summary>
    /// <param name="makers">The assemblies, beside the engine's, that have a say in how a view comes out.</param>
    public static void Open(params ReadOnlySpan<Assembly> makers)
    {
        Close();
        width = Screen.Width;
        file = KeptFile.Open(DataFolder.PathOf(FileName), ResourceState.Describe([typeof(KeptViews).Assembly, .. makers]));
    }

    /// <summary>Reads and keeps no more of them.</summary>
    public static void Close()
    {
        file?.Dispose();
        file = null;
    }

    public static bool Has(string path) => IsInUse && file!.Find(path) != null;

    private static bool IsInUse => file != null && width == Screen.Width && !Views.ShowsSamples;

    /// <summary>The view as a file made it, without the file; null when it isn't kept.</summary>
    /// <param name="path">Its path without extension.</param>
    /// <param name="built">Gets the view before references to other files are followed, which may lead back here.</param>
    internal static ViewObject? Find(string path, Action<ViewObject>? built = null)
    {
        if (!IsInUse || file!.Find(path) is not { } place)
            return null;
        try
        {
            return new KeptReader(file, place).Read(built);
        }
        catch (Exception exception)
        {
            Log.Warning($"The kept view {path} can't be read: {exception.Message}");
            file.Clear();
            return null;
        }
    }

    /// <summary>Keeps a template that was just made without a fault.</summary>
    internal static void Keep(string path, ViewObject template)
    {
        if (!IsInUse)
            return;
        Paths.AddOrUpdate(template, path);
        if (file!.Find(path) == null && new KeptWriter(file, PathOf).Write(template) is { } content)
            file.Add(path, content);
    }

    /// <summary>The file that a template came from.</summary>
    private static string? PathOf(ViewObject root) => Paths.TryGetValue(root, out string? path) ? path : null;
}
