using System.Xml;

namespace Engine.Views;

/// <summary>The view files as they are written, kept for those that use them as parts.</summary>
internal static class ViewFiles
{
    private const string Extension = ".xml";

    private static readonly Dictionary<string, ViewNode?> Files = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>The paths of all view files.</summary>
    public static IEnumerable<string> Paths => Resources.Index.All
        .Where(file => file.OfKind(Extension) != null && !Looks.IsLooks(file.Path))
        .Select(file => file.Path)
        .Order(StringComparer.OrdinalIgnoreCase);

    /// <summary>What a file is called in messages.</summary>
    public static string NameOf(string path) => path + Extension;

    /// <summary>The root element of a file; none when it is missing or no XML.</summary>
    public static ViewNode? Find(string path, ICollection<ViewProblem> problems)
    {
        if (Files.TryGetValue(path, out var known))
            return known;
        var root = Resources.Find(path)?.OfKind(Extension) is { } file ? Read(NameOf(file.Path), File.OpenText(file.FullPath), problems) : null;
        Files[path] = root;
        return root;
    }

    public static ViewNode? Read(string name, TextReader text, ICollection<ViewProblem> problems)
    {
        using (text)
        {
            try
            {
                return ViewNode.Parse(name, text);
            }
            catch (XmlException exception)
            {
                problems.Add(new ViewProblem(name, exception.LineNumber, exception.Message));
                return null;
            }
        }
    }

    /// <summary>A view file and all those whose templates it names, directly or not; those named come first.</summary>
    public static IReadOnlyList<string> WithReferences(string path)
    {
        var found = new List<string>();
        Gather(path, found, new HashSet<string>(StringComparer.OrdinalIgnoreCase));
        return found;
    }

    public static void Forget(string path) => Files.Remove(path);

    public static void ForgetAll() => Files.Clear();

    private static void Gather(string path, List<string> found, HashSet<string> seen)
    {
        if (!seen.Add(path) || Find(path, []) is not { } root)
            return;
        Gather(root, found, seen);
        found.Add(path);
    }

    private static void Gather(ViewNode node, List<string> found, HashSet<string> seen)
    {
        foreach (var attribute in node.Attributes)
        {
            if (attribute.Value.StartsWith(ViewBinder.FilePrefix, StringComparison.Ordinal))
                Gather(attribute.Value[ViewBinder.FilePrefix.Length..], found, seen);
        }

        foreach (var child in node.Children)
            Gather(child, found, seen);
    }
}
