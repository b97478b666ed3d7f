using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Game.Tests.Server;

/// <summary>A port of this machine whose connections behave as a test tells them to.</summary>
internal sealed class TestPort : IDisposable
{
    private readonly TcpListener listener = new(IPAddress.Loopback, 0);

    public TestPort() => listener.Start();

    public int Port => ((IPEndPoint)listener.LocalEndpoint).Port;

    /// <summary>The next connection, once it has sent its login line.</summary>
    public async Task<TcpClient> Accept(string loginLine)
    {
        var client = await listener.AcceptTcpClientAsync().WaitAsync(TimeSpan.FromMinutes(1));
        byte[] login = new byte[loginLine.Length + 2];
        await client.GetStream().ReadExactlyAsync(login);
        Assert.Equal(loginLine + "\r\n", Encoding.UTF8.GetString(login));
        return client;
    }

    public void Dispose() => listener.Dispose();
}
