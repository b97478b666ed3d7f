using System.Net.Sockets;

namespace Engine.Web;

/// <summary>Lasting connections to servers, as the chat has one.</summary>
public static class Connections
{
    /// <summary>Connects to a port: over the network, unless a host leads the line to its own server.</summary>
    public static Func<string, int, CancellationToken, Task<Stream>> Open { get; set; } = OpenSocket;

    public static async Task<Stream> OpenSocket(string host, int port, CancellationToken stop)
    {
        var client = new TcpClient { NoDelay = true };
        try
        {
            await client.ConnectAsync(host, port, stop).ConfigureAwait(false);
            return client.GetStream();
        }
        catch
        {
            client.Dispose();
            throw;
        }
    }
}
