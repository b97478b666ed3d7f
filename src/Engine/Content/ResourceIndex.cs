namespace Engine.Content;

/// <summary>All files of the Resources folders by their path, built once.</summary>
internal sealed class ResourceIndex
{
    private readonly Dictionary<string, ResourceFile> files = new(StringComparer.OrdinalIgnoreCase);

    /// <param name="folders">Files of later folders come first.</param>
    public ResourceIndex(IEnumerable<string> folders)
    {
        foreach (string folder in folders)
        {
            foreach (string file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
            {
                string path = System.IO.Path.ChangeExtension(System.IO.Path.GetRelativePath(folder, file), null).Replace('\\', '/');
                files[path] = new ResourceFile(path, file, files.GetValueOrDefault(path));
            }
        }
    }

    public IEnumerable<ResourceFile> All => files.Values;

    public ResourceFile? Find(string path) => files.GetValueOrDefault(path);

    /// <summary>The folders named "Resources" of the source tree, or of the published program's own folder.</summary>
    public static IEnumerable<string> StandardFolders()
    {
        string published = System.IO.Path.Combine(AppContext.BaseDirectory, "Resources");
        string? root = Directory.Exists(published) ? published : FindSources();
        if (root == null)
            return [];
        // What the server knows is no business of the client, though both stand in one source tree.
        return from part in new[] { "Engine", "Artwork", "Game" }
               let home = System.IO.Path.Combine(root, part)
               where Directory.Exists(home)
               from folder in Directory.EnumerateDirectories(home).Order(StringComparer.Ordinal).Prepend(home)
               let resources = System.IO.Path.Combine(folder, "Resources")
               where Directory.Exists(resources)
               select resources;
    }

    private static string? FindSources()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
        {
            string sources = System.IO.Path.Combine(folder.FullName, "src");
            if (Directory.Exists(System.IO.Path.Combine(sources, "Engine")))
                return sources;
        }

        return null;
    }
}
