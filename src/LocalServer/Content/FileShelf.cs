using Engine.Bundles;

namespace LocalServer.Content;

/// <summary>
/// Bundles of files that somebody wrote: scripts, view files, texts. A folder "Bundles/effect/spark.brix" in a Data folder is
/// the bundle "effect/spark" with all its files. They are read anew each time, so that an edit shows when the game starts again.
/// </summary>
internal sealed class FileShelf : IShelf
{
    private const string Folder = "Bundles";

    private static readonly Dictionary<string, string> Kinds = new()
    {
        [".xml"] = AssetKind.View,
        [".png"] = AssetKind.Picture,
        [".webp"] = AssetKind.Picture,
        [".wav"] = AssetKind.Sound,
        [".txt"] = AssetKind.Text,
        [".json"] = AssetKind.Text,
        [".lua"] = AssetKind.Text,
    };

    private readonly Dictionary<string, string> bundles;

    public FileShelf(IEnumerable<string> dataFolders)
    {
        var found = from data in dataFolders
                    let root = Path.Combine(data, Folder)
                    where Directory.Exists(root)
                    from bundle in Directory.EnumerateDirectories(root, "*" + ContentServer.Extension, SearchOption.AllDirectories)
                    select (Path: Path.ChangeExtension(Path.GetRelativePath(root, bundle), null).Replace('\\', '/'), Folder: bundle);
        bundles = found.ToDictionary(bundle => bundle.Path, bundle => bundle.Folder, StringComparer.OrdinalIgnoreCase);
    }

    public IEnumerable<string> Paths => bundles.Keys;

    public BundlePlan? Find(string path)
    {
        if (!bundles.TryGetValue(path, out string? folder))
            return null;

        var files = Directory.GetFiles(folder).Order(StringComparer.Ordinal)
            .Where(file => Kinds.ContainsKey(Path.GetExtension(file)))
            .Select(file => (Name: NameOf(file), Kind: Kinds[Path.GetExtension(file)], Content: File.ReadAllBytes(file)))
            .ToList();
        return new BundlePlan(string.Join(' ', files.Select(file => $"{file.Name} {DownloadCache.HashOf(file.Content)}")), bundle =>
        {
            foreach (var file in files)
                bundle.Add(file.Name, file.Kind, file.Content);
        });
    }

    /// <summary>Scripts are asked for with their extension, everything else without.</summary>
    private static string NameOf(string file) =>
        Path.GetExtension(file) == ".lua" ? Path.GetFileName(file) : Path.GetFileNameWithoutExtension(file);
}
