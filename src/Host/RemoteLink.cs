using LocalServer.Network;

namespace Host;

/// <summary>
/// Leads the client over the network to a server that listens elsewhere. A server that starts again keeps its keys but gets other
/// ports, so each call goes to where it listens now.
/// </summary>
/// <param name="address">Where the server listens at first.</param>
/// <param name="findAgain">Where it listens now; null while it doesn't.</param>
public sealed class RemoteLink(ServerAddress address, Func<ServerAddress?> findAgain) : IServerLink, IWebTransport
{
    /// <summary>The setting that says that the player's account is another server's.</summary>
    internal const string Visit = "visit";

    private readonly HttpTransport transport = new();

    public IWebTransport Transport => this;

    private ServerAddress Current => findAgain() ?? address;

    public void Introduce()
    {
        foreach (string environment in ApplicationVO.serverDict.Keys)
            ApplicationVO.serverDict[environment] = address.Game.AbsoluteUri;
        ApplicationVO.apiServer = address.Game.AbsoluteUri;
        ApplicationVO.pinnedKey = address.Pin;
        ApplicationVO.signatureKey = address.SignatureKey;
        DownloadCache.PublicKey = address.ContentKey;
        Preferences.SetInt(Visit, 1);
        DownloadCache.WebOptions = new WebOptions { PinnedKey = address.Pin };
    }

    public Task<WebAnswer> Send(WebCall call, Action<long, long?> received, CancellationToken stop)
    {
        if (Uri.TryCreate(call.Url, UriKind.Absolute, out var url) && url.Host == address.Game.Host)
            call = call with { Url = new UriBuilder(url) { Port = Current.Game.Port }.Uri.AbsoluteUri };
        return transport.Send(call, received, stop);
    }

    public Task<Stream> OpenChat(string host, int port, CancellationToken stop) =>
        Connections.OpenSocket(host, host == address.ChatHost ? Current.ChatPort : port, stop);

    public void Dispose() => transport.Dispose();
}
