using System.Net;
using System.Net.Sockets;

namespace LocalServer.Chat;

/// <summary>The chat's port.</summary>
internal sealed class ChatListener : IDisposable
{
    private static readonly TimeSpan Breath = TimeSpan.FromSeconds(1);

    private readonly TcpListener listener;
    private readonly Action<string> log;
    private volatile bool isClosed;

    public ChatListener(ChatServer chat, ServerOptions options)
    {
        listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        Port = ((IPEndPoint)listener.LocalEndpoint).Port;
        log = options.Log;
        _ = Accept(chat);
    }

    public int Port { get; }

    public void Dispose()
    {
        isClosed = true;
        listener.Dispose();
    }

    /// <summary>Somebody who leaves while coming in, or a machine short of handles, doesn't keep the others out.</summary>
    private async Task Accept(ChatServer chat)
    {
        while (!isClosed)
        {
            try
            {
                var client = await listener.AcceptTcpClientAsync().ConfigureAwait(false);
                client.NoDelay = true;
                _ = chat.Serve(client.GetStream());
            }
            catch (Exception) when (isClosed)
            {
                return;
            }
            catch (Exception e) when (e is SocketException or InvalidOperationException)
            {
                log($"Somebody didn't get into the chat: {e.Message}");
                await Task.Delay(Breath).ConfigureAwait(false);
            }
        }
    }
}
