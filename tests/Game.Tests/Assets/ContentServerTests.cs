using Host;
using LocalServer;
using LocalServer.Network;

namespace Game.Tests.Assets;

/// <summary>The game and its content server over real connections.</summary>
public sealed class ContentServerTests : IAsyncLifetime
{
    private const string Scripts = "luascripts";

    private readonly string folder = Directory.CreateTempSubdirectory("valmoor-").FullName;
    private readonly List<string> faults = [];
    private GameServer server = null!;
    private ServerAddress address = null!;

    public async ValueTask InitializeAsync()
    {
        server = new GameServer(new ServerOptions { DataFolder = Path.Combine(folder, "server"), Seed = 1, Log = _ => { } });
        server.Faulted += (path, fault) => faults.Add($"{path}: {fault}");
        address = await server.Listen();
    }

    public async ValueTask DisposeAsync()
    {
        await server.DisposeAsync();
        Directory.Delete(folder, recursive: true);
        Assert.Empty(faults);
    }

    [Fact]
    public void ASecondStartFetchesOnlyTheListAndTheScripts()
    {
        string[] first = Play();
        string[] second = Play();

        Assert.Equal(["ab_version.bytes", "audio.brix", "card_s2_17.brix", "item_10037.brix", "luascripts.brix"], first.Order());
        Assert.Equal(["ab_version.bytes", "luascripts.brix"], second.Order());
    }

    /// <summary>Starts the game, has it show and play something, and says which files it fetched.</summary>
    private string[] Play()
    {
        using var link = new Wire(address);
        using var game = new GameHost(new HostOptions { DataFolder = Path.Combine(folder, "client"), Server = link });
        SoundHelper.Init();
        AssetBundlePathHelper.Init();
        AssetBundleManager.Init();

        Texture? card = null;
        Texture? item = null;
        string? script = null;
        AssetPool.Instance.GetAsset(
            AssetBundlePathHelper.GetCardAssetBundlePath("17", Card.CardSizeT.SIZE_195_293), 5, texture => card = texture, AssetPoolId.CARD_195);
        AssetPool.Instance.GetAsset(
            AssetBundlePathHelper.GetAssetBundlePath("Item_10037", AssetBundlePathHelper.PathType.MISC, true), 5, texture => item = texture);
        new SimpleAssetBundleProvider().Request(
            AssetBundlePathHelper.GetAssetBundlePath(
                Scripts, AssetBundlePathHelper.PathType.HOTFIX_LUA, true), 5, bundle => script = bundle.Text("LuaMain.lua"));
        SoundHelper.PlayBG("mus_festival");
        game.WaitFor(() => card != null && item != null && script != null && SoundPlayer.AudioAb != null, 300);

        Assert.Equal((195, 293), (card!.Width, card.Height));
        Assert.Equal("item_10037", item!.Name);
        Assert.Contains("LuaMain", script);
        Assert.Equal("mus_festival", SoundHelper.BGEventRecord);
        Assert.Empty(game.Errors);
        return [.. link.Fetched];
    }

    /// <summary>The network, with a note of each file's name.</summary>
    private sealed class Wire(ServerAddress address) : IServerLink, IWebTransport
    {
        private readonly HttpTransport network = new();

        public System.Collections.Concurrent.ConcurrentQueue<string> Fetched { get; } = [];

        public IWebTransport Transport => this;

        public void Introduce()
        {
            ApplicationVO._cdnUrl = address.Content.ToString();
            DownloadCache.PublicKey = address.ContentKey;
            DownloadCache.WebOptions = new WebOptions { PinnedKey = address.Pin };
        }

        public Task<WebAnswer> Send(WebCall call, Action<long, long?> received, CancellationToken stop)
        {
            Fetched.Enqueue(call.Url[(call.Url.LastIndexOf('/') + 1)..]);
            return network.Send(call, received, stop);
        }

        public Task<Stream> OpenChat(string host, int port, CancellationToken stop) => throw new NotSupportedException();

        public void Dispose()
        {
            DownloadCache.WebOptions = WebOptions.Default;
            network.Dispose();
        }
    }
}
