using LocalServer;
using LocalServer.Login;
using LocalServer.Players;
using LocalServer.World;

namespace Host;

/// <summary>Leads the client to a local server in the same process, without sockets.</summary>
public sealed class LocalLink(GameServer server) : IServerLink, IWebTransport
{
    /// <summary>Any address will do, since nothing leaves the process; content has a folder of its own.</summary>
    public const string Address = "https://localhost/";

    private const string ContentFolder = "/content/";

    private Task lastBegun = Task.CompletedTask;
    private volatile StreamPair? chatLine;

    public GameServer Server => server;

    public IWebTransport Transport => this;

    public int HeldBack => server.HeldBack;

    public bool IsChatAtRest => ZFChatProxy.Instance?.getSocket() is not { IsOpening: true } && chatLine?.IsAtRest != false;

    public void Introduce()
    {
        foreach (string environment in ApplicationVO.serverDict.Keys)
            ApplicationVO.serverDict[environment] = Address;
        ApplicationVO.apiServer = Address;
        ApplicationVO.signatureKey = server.SignatureKey;
        DownloadCache.PublicKey = server.ContentKey;
    }

    public void RememberGuest()
    {
        if (Preferences.Has(PlayerSettingsProxy.NAID))
            return;
        Remember(server.Accounts.OpenGuest(ZPlatform.getDeviceInfo().mobileId, PlayerSettingsProxy.GetAppLanguage()));
    }

    /// <summary>Before the game starts: lets a player whose keys were lost go on.</summary>
    public void RecoverPlayer()
    {
        string account = Preferences.GetString(PlayerSettingsProxy.NAID);
        string token = ProtectedStore.Get(PlayerSettingsProxy.ACCESS_TOKEN) ?? "";
        if (server.Accounts.Recover(account, token) is { } key)
            Remember(key);
        else if (account.Length > 0 && !Preferences.Has(RemoteLink.Visit))
            server.Accounts.NoticeLoss();
        Preferences.Delete(RemoteLink.Visit);
    }

    /// <summary>Before the game starts: leads this device's guest to a moment of the realm.</summary>
    public void Reach(string moment, StartingState state) =>
        server.Reach(moment, server.MakeGuest(ZPlatform.getDeviceInfo().mobileId, state, PlayerSettingsProxy.GetAppLanguage()));

    /// <summary>
    /// Gives the client the static data, texts and content address that the boot would fetch, for views that are shown without one.
    /// </summary>
    public void ShareWorld(string language = TextBook.English)
    {
        Json.TryRead(server.World.StaticData.ToJsonString(), out GDSVO? tables);
        GDSProxy.Instance.gdsVO = tables;
        DataStr.initData((Dictionary<string, object?>)Json.ReadTree(server.World.Texts(language).ToJsonString())!);
        ApplicationVO.cdnUrl = server.ContentAddress.ToString();
        AssetBundlePathHelper.Init();
        AssetBundleManager.Init();
        // Frames without a display pass faster than the disk answers.
        SpinWait.SpinUntil(() => DownloadCache.IsReady);
    }

    public async Task<WebAnswer> Send(WebCall call, Action<long, long?> received, CancellationToken stop)
    {
        // Downloads are drawn when they are first asked for, which is no work for a frame.
        byte[]? body = call.Body == null
            ? await Task.Run(() => Download(new Uri(call.Url).AbsolutePath), stop).ConfigureAwait(false)
            : await Answer(call.Body, stop).ConfigureAwait(false);
        if (body == null)
            return call.Body == null ? new WebAnswer(404, []) : throw new IOException("The connection broke.");
        received(body.Length, body.Length);
        return new WebAnswer(200, body);
    }

    public Task<Stream> OpenChat(string host, int port, CancellationToken stop)
    {
        (chatLine, var other) = StreamPair.Make();
        _ = server.Chat.Serve(other);
        return Task.FromResult<Stream>(chatLine);
    }

    public void Dispose()
    {
        // What the player did last is kept as well.
        lastBegun.Wait();
        server.DisposeAsync().AsTask().GetAwaiter().GetResult();
    }

    private static void Remember(AccountKey key)
    {
        Preferences.SetString(PlayerSettingsProxy.NAID, key.AccountId);
        ProtectedStore.Set(PlayerSettingsProxy.ACCESS_TOKEN, key.Token);
    }

    /// <summary>
    /// Lets the server think beside the frames: it takes its time over a password. Requests still reach it in their order.
    /// </summary>
    private Task<byte[]?> Answer(byte[] form, CancellationToken stop)
    {
        var begun = lastBegun.ContinueWith(
            _ => server.Answer(form, GameServer.OwnProgram, stop).AsTask(), TaskScheduler.Default);
        lastBegun = begun;
        return begun.Unwrap();
    }

    private byte[]? Download(string path)
    {
        int start = path.IndexOf(ContentFolder, StringComparison.OrdinalIgnoreCase);
        return start < 0 ? null : server.Content.Read(Uri.UnescapeDataString(path[(start + ContentFolder.Length)..]));
    }
}
