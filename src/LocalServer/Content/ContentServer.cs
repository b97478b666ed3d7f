using System.Security.Cryptography;
using System.Text;
using Artwork.Pictures;
using Engine.Content;
using LocalServer.Network;
using LocalServer.World;

namespace LocalServer.Content;

/// <summary>
/// Has all that clients download: the list of bundles, and the bundles, which are made when they are first asked for.
/// Nothing is read or drawn before the first question.
/// </summary>
internal sealed class ContentServer : IContentHandler, IDisposable
{
    public const string Extension = ".brix";
    public const string ListPath = Root + ListName;

    private const string Root = "2018/android/";
    private const string ListName = "ab_version.bytes";
    private const string Folder = "content";
    private const string HotfixFolder = "hotfix/";

    /// <summary>Development and release clients get the same.</summary>
    private static readonly string[] HotfixBuilds = ["hotfix/dev/", "hotfix/prod/"];

    /// <summary>Like the world, its pictures are the same for all servers of a process.</summary>
    private static readonly Lazy<IShelf[]> PictureShelves = new(() =>
    {
        var world = World.World.Load();
        var maker = new PictureMaker([.. Resources.Folders, .. DataFiles.Folders], Engine.Diagnostics.Log.Info);
        WorldLooks.AddTo(maker, world);
        return [new LayeredCardShelf(maker, world), new PictureShelf(maker, world)];
    });

    private readonly GameServer server;
    private readonly Lazy<IShelf[]> shelves;
    private readonly Lazy<HashSet<string>> listed;
    private readonly Lazy<BundleStore> store;

    public ContentServer(GameServer server, ECDsa key)
    {
        this.server = server;
        var options = server.Options;
        shelves = new Lazy<IShelf[]>(() =>
        {
            string[] gameFolders = [.. Resources.Folders];
            string[] data = [.. DataFiles.Folders];
            return [new FileShelf(data), new SoundShelf(gameFolders, data, options.Log), .. PictureShelves.Value];
        });
        listed = new Lazy<HashSet<string>>(() => [.. shelves.Value.SelectMany(shelf => shelf.Paths).Select(path => path.ToLowerInvariant())]);
        string? folder = options.DataFolder == null ? null : Path.Combine(options.DataFolder, Folder);
        store = new Lazy<BundleStore>(() => new BundleStore(folder, key, options.Log));
    }

    public byte[]? Read(string path)
    {
        try
        {
            return Make(path.ToLowerInvariant());
        }
        catch (Exception fault)
        {
            server.Report(path, fault);
            return null;
        }
    }

    public void Dispose()
    {
        if (store.IsValueCreated)
            store.Value.Dispose();
    }

    private byte[]? Make(string path)
    {
        if (!path.StartsWith(Root, StringComparison.Ordinal))
            return null;

        path = path[Root.Length..];
        if (path == ListName)
            return Encoding.UTF8.GetBytes(List());

        path = WithoutBuild(path.EndsWith(Extension, StringComparison.Ordinal) ? path[..^Extension.Length] : path);
        return IsPlain(path) && Find(path) is { } plan ? store.Value.Get(path, plan, MayKeep(path)) : null;
    }

    /// <summary>
    /// A client has reasons for a name that nobody listed, but while the server listens it may come from anybody, who may make up more.
    /// </summary>
    private bool MayKeep(string path) => server.Address == null || listed.Value.Contains(path);

    /// <summary>A line for each bundle: its path and the hash of its state. Scripts and their kind are always fetched anew.</summary>
    private string List()
    {
        var lines = from path in listed.Value.Union(store.Value.Paths)
                    where !path.StartsWith(HotfixFolder, StringComparison.Ordinal)
                    let plan = Find(path)
                    where plan != null
                    select $"{path}{Extension}:{plan.Hash}\n";
        return string.Concat(lines);
    }

    private BundlePlan? Find(string path) => shelves.Value.Select(shelf => shelf.Find(path)).FirstOrDefault(plan => plan != null);

    private static string WithoutBuild(string path)
    {
        string? folder = Array.Find(HotfixBuilds, folder => path.StartsWith(folder, StringComparison.Ordinal));
        return folder == null ? path : HotfixFolder + path[folder.Length..];
    }

    /// <summary>A path becomes a file's name.</summary>
    private static bool IsPlain(string path) =>
        path.Length <= 120 && path.All(letter => char.IsAsciiLetterOrDigit(letter) || letter is '/' or '_' or '-' or ' ');
}
