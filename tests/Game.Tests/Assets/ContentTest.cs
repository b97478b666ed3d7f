using System.Security.Cryptography;
using Host;

namespace Game.Tests.Assets;

/// <summary>A game without scenes whose content server has the files that the test puts there.</summary>
public abstract class ContentTest : IDisposable
{
    private readonly FileServer server = new();

    protected ContentTest()
    {
        Stage = new GameHost(new HostOptions { Server = server });
        ApplicationVO._cdnUrl = "https://content/";
        AssetBundlePathHelper.Init();
        // Frames pass faster here than the disk answers.
        SpinWait.SpinUntil(() => DownloadCache.IsReady);
    }

    protected GameHost Stage { get; }

    protected int ExpectedErrors { get; set; }

    /// <summary>What was asked for, by path below the root.</summary>
    protected List<string> Asked => server.Asked;

    public void Dispose()
    {
        Stage.Dispose();
        GC.SuppressFinalize(this);
        Assert.Equal(ExpectedErrors, Stage.Errors.Count);
    }

    /// <summary>Puts a signed bundle on the server.</summary>
    protected void Serve(string path, Action<BundleWriter>? pack = null) => Serve(path, Pack(pack, server.Key));

    protected void Serve(string path, byte[] content) => server.Files[path] = content;

    /// <summary>Keeps the answer for a path back until <see cref="Let"/>.</summary>
    protected void Hold(string path) => server.Held[path] = new TaskCompletionSource();

    protected void Let(string path) => server.Held[path].SetResult();

    /// <summary>Changes the last byte of a file.</summary>
    protected void Damage(string path) => server.Files[path][^1]++;

    /// <summary>Puts a bundle with one picture on the server; the picture is named as the bundle.</summary>
    protected void ServePicture(string path) => Serve(path, bundle =>
    {
        using var surface = SkiaSharp.SKSurface.Create(new SkiaSharp.SKImageInfo(4, 4));
        using var image = surface.Snapshot();
        bundle.Add(Path.GetFileNameWithoutExtension(path), AssetKind.Picture, image.Encode().ToArray());
    });

    protected static byte[] Pack(Action<BundleWriter>? pack, ECDsa? key)
    {
        var writer = new BundleWriter();
        pack?.Invoke(writer);
        return writer.ToBytes(key);
    }

    protected static string Address(string path) => $"{AssetBundlePathHelper.OTA_AssetBundle_Root}/{path}";

    private sealed class FileServer : IServerLink, IWebTransport
    {
        private readonly WebOptions connection = new() { PinnedKey = "this server's" };
        private int heldBack;

        public ECDsa Key { get; } = ECDsa.Create(ECCurve.NamedCurves.nistP256);

        public Dictionary<string, byte[]> Files { get; } = [];

        public Dictionary<string, TaskCompletionSource> Held { get; } = [];

        public List<string> Asked { get; } = [];

        public IWebTransport Transport => this;

        public int HeldBack => Volatile.Read(ref heldBack);

        public void Introduce()
        {
            DownloadCache.PublicKey = Convert.ToBase64String(Key.ExportSubjectPublicKeyInfo());
            DownloadCache.WebOptions = connection;
        }

        public async Task<WebAnswer> Send(WebCall call, Action<long, long?> received, CancellationToken stop)
        {
            // Over a real wire nobody who doesn't know its key reaches it.
            if (call.Options != connection)
                throw new HttpRequestException("This server is not trusted.");

            string path = call.Url.Replace("https://content/2018/android/", "");
            Asked.Add(path);
            if (Held.TryGetValue(path, out var held))
            {
                Interlocked.Increment(ref heldBack);
                await held.Task.WaitAsync(stop).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
                Interlocked.Decrement(ref heldBack);
            }

            return Files.TryGetValue(path, out byte[]? file) ? new WebAnswer(200, file) : new WebAnswer(404, []);
        }

        public Task<Stream> OpenChat(string host, int port, CancellationToken stop) => throw new NotSupportedException();

        public void Dispose()
        {
            DownloadCache.WebOptions = WebOptions.Default;
            // The download cache outlives a run, and would wait for ever.
            foreach (var held in Held.Values)
                held.TrySetResult();
            Key.Dispose();
        }
    }
}
