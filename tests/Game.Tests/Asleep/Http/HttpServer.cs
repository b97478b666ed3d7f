using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Game.Tests.Asleep.Http;

/// <summary>Answers each request with the next of some texts, as they are, over connections that stay open.</summary>
internal sealed class HttpServer : IDisposable
{
    private readonly TcpListener listener = new(IPAddress.Loopback, 0);
    private readonly Queue<byte[]> answers;

    public HttpServer(params IEnumerable<byte[]> answers)
    {
        this.answers = new Queue<byte[]>(answers);
        listener.Start();
        _ = Accept();
    }

    public string Url => $"http://localhost:{((IPEndPoint)listener.LocalEndpoint).Port}";

    public List<string> Requests { get; } = [];

    public int Connections { get; private set; }

    public void Dispose() => listener.Dispose();

    private async Task Accept()
    {
        try
        {
            while (true)
            {
                var client = await listener.AcceptTcpClientAsync();
                Connections++;
                _ = Serve(client);
            }
        }
        catch (Exception e) when (e is SocketException or ObjectDisposedException)
        {
            // The test is over.
        }
    }

    private async Task Serve(TcpClient client)
    {
        using var stream = client.GetStream();
        byte[] buffer = new byte[4096];
        while (await stream.ReadAsync(buffer) is > 0 and int count)
        {
            byte[] answer;
            lock (Requests)
            {
                Requests.Add(Encoding.UTF8.GetString(buffer, 0, count));
                if (!answers.TryDequeue(out answer!))
                    return;
            }

            await stream.WriteAsync(answer);
            if (Encoding.UTF8.GetString(answer).Contains("Connection: close"))
                return;
        }
    }
}
