using System.Globalization;

namespace Game.Asleep.Http;

/// <summary>An address in its parts. What it lacks has usual values: the protocol's port, "/" for the path.</summary>
public sealed class ZUri
{
    private const string Separator = "://";

    private int? port;

    public ZUri()
    {
    }

    /// <summary>A malformed address leaves the parts that come after the fault empty.</summary>
    public ZUri(string url) => Parse(url);

    public string Scheme { get; private set; } = "";

    public string User { get; private set; } = "";

    public string Password { get; private set; } = "";

    public string Host { get; private set; } = "";

    public string Path { get; private set; } = "/";

    public string Query { get; private set; } = "";

    public int Port => port ?? GetDefaultPort();

    public string HostAndPort => Port == GetDefaultPort() ? Host : $"{Host}:{Port}";

    public string PathAndQuery => Query == "" ? Path : $"{Path}?{Query}";

    public int GetDefaultPort() => Scheme switch
    {
        "http" or "ws" => 80,
        "https" or "wss" => 443,
        "ssh" => 22,
        "ftp" => 21,
        _ => 0,
    };

    /// <summary>False for a malformed address, which is logged without its secrets.</summary>
    public bool Parse(string url)
    {
        int end = url.IndexOf(':');
        if (end < 1)
            return Fail("protocol", url);
        Scheme = url[..end];
        if (!url.AsSpan(end).StartsWith(Separator))
            return Fail("protocol", url);
        string rest = TakeUser(url[(end + Separator.Length)..]);

        end = rest.IndexOfAny(['/', '?', ':']);
        Host = end < 0 ? rest : rest[..end];
        rest = rest[Host.Length..];
        if (rest.StartsWith(':'))
        {
            end = rest.IndexOfAny(['/', '?']);
            string number = end < 0 ? rest[1..] : rest[1..end];
            if (!int.TryParse(number, NumberStyles.Integer, CultureInfo.InvariantCulture, out int parsed))
                return Fail("port", url);
            port = parsed;
            rest = end < 0 ? "" : rest[end..];
        }

        end = rest.IndexOf('?');
        string path = end < 0 ? rest : rest[..end];
        Path = path.StartsWith('/') ? path : "/" + path;
        Query = end < 0 ? "" : rest[(end + 1)..];
        return true;
    }

    public override string ToString()
    {
        string user = User == "" ? "" : Password == "" ? User + "@" : $"{User}:{Password}@";
        return Scheme + Separator + user + HostAndPort + PathAndQuery;
    }

    private string TakeUser(string rest)
    {
        int end = rest.IndexOf('@');
        int path = rest.IndexOf('/');
        if (end < 0 || (path >= 0 && path < end))
            return rest;
        int middle = rest.IndexOf(':', 0, end);
        User = middle < 0 ? rest[..end] : rest[..middle];
        Password = middle < 0 ? "" : rest[(middle + 1)..end];
        return rest[(end + 1)..];
    }

    private static bool Fail(string part, string url)
    {
        Log.Error($"failed to parse {part} {url[(url.IndexOf('@') + 1)..].Split('?')[0]}");
        return false;
    }
}
