using System.Reflection;

namespace Engine.Views;

/// <summary>What all view files have in common.</summary>
public static class Views
{
    /// <summary>
    /// Gives the text for a key such as "common.ok", or none. Texts that begin with "@" in a view file are such keys;
    /// they are looked up when the label is first shown.
    /// </summary>
    public static Func<string, string?> TextSource { get; set; } = static _ => null;

    /// <summary>Fills views with the samples from their files, for pictures of a view without its data.</summary>
    public static bool ShowsSamples { get; set; }

    /// <summary>The text for a key, or the key itself, so that a missing text is seen.</summary>
    public static string TextOf(string key) => TextSource(key) ?? key;

    /// <summary>Lets view files name the component classes of an assembly.</summary>
    public static void AddClasses(Assembly assembly) => ViewClasses.Add(assembly);
}
