using System.Globalization;

namespace Game.Asleep.Sockets;

/// <summary>A server's name and port.</summary>
public sealed class ZSEndPoint
{
    public ZSEndPoint()
    {
    }

    public ZSEndPoint(string? server, int port) => Set(server, port);

    /// <param name="hostport">"host:port"; anything else isn't valid.</param>
    public ZSEndPoint(string hostport)
    {
        if (hostport.Split(':') is [var host, var number, ..])
            Set(host.Trim(), int.Parse(number, CultureInfo.InvariantCulture));
    }

    public bool isValid => !string.IsNullOrWhiteSpace(server) && port > 0;

    public string? server { get; private set; }

    public int port { get; private set; }

    public void Set(string? server, int port)
    {
        this.server = server;
        this.port = port;
    }

    public bool Equal(ZSEndPoint ep) => server == ep.server && port == ep.port;

    public override string ToString() => $"{server}:{port}";
}
