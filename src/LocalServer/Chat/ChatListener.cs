using System.Net;
using System.Net.Sockets;

namespace LocalServer.Chat;

/// <summary>The chat's port.</summary>
internal sealed class ChatListener : IDisposable
{
    private readonly TcpListener listener;

    public ChatListener(ChatServer chat, ServerOptions options)
    {
        listener = new TcpListener(options.Address, options.ChatPort);
        listener.Start();
        Port = ((IPEndPoint)listener.LocalEndpoint).Port;
        _ = Accept(chat);
    }

    public int Port { get; }

    public void Dispose() => listener.Dispose();

    private async Task Accept(ChatServer chat)
    {
        try
        {
            while (true)
            {
                var client = await listener.AcceptTcpClientAsync().ConfigureAwait(false);
                client.NoDelay = true;
                _ = chat.Serve(client.GetStream());
            }
        }
        catch (Exception e) when (e is SocketException or ObjectDisposedException)
        {
            // the port was closed
        }
    }
}
