using LocalServer.Network;

namespace Host;

/// <summary>Leads the client over the network to a server that listens elsewhere.</summary>
public sealed class RemoteLink(ServerAddress address) : IServerLink
{
    private readonly HttpTransport transport = new();

    public IWebTransport Transport => transport;

    public void Introduce()
    {
        foreach (string environment in ApplicationVO.serverDict.Keys)
            ApplicationVO.serverDict[environment] = address.Game.AbsoluteUri;
        ApplicationVO.apiServer = address.Game.AbsoluteUri;
        ApplicationVO.pinnedKey = address.Pin;
        ApplicationVO.signatureKey = address.SignatureKey;
        DownloadCache.PublicKey = address.ContentKey;
        DownloadCache.WebOptions = new WebOptions { PinnedKey = address.Pin };
    }

    public Task<Stream> OpenChat(string host, int port, CancellationToken stop) => Connections.OpenSocket(host, port, stop);

    public void Dispose() => transport.Dispose();
}
