namespace Game.Asleep.Http;

/// <summary>Connections that wait for the next request to the same place.</summary>
internal static class ZSHConnections
{
    /// <summary>Seconds after which a server has probably closed an idle connection.</summary>
    private const int kConnectionTimeout = 60;

    private static Dictionary<string, List<ZSHClient>> _sconnections = [];

    /// <summary>The one that waits longest, or a new one that isn't connected yet.</summary>
    public static ZSHClient Take(ZUri uri)
    {
        lock (_sconnections)
        {
            if (_sconnections.TryGetValue(Key(uri), out var idle))
            {
                foreach (var old in idle.Where(IsStale).ToArray())
                {
                    idle.Remove(old);
                    old.Dispose();
                }

                if (idle is [var client, ..])
                {
                    idle.RemoveAt(0);
                    return client;
                }
            }
        }

        return new ZSHClient(IsSecure(uri));
    }

    public static void GiveBack(ZUri uri, ZSHClient client)
    {
        lock (_sconnections)
        {
            if (!_sconnections.TryGetValue(Key(uri), out var idle))
                _sconnections.Add(Key(uri), idle = []);
            idle.Add(client);
        }
    }

    private static bool IsStale(ZSHClient client) =>
        !client.Connected || Clock.Source.Seconds - client.LastTime >= kConnectionTimeout;

    private static bool IsSecure(ZUri uri) => uri.Scheme.Equals("https", StringComparison.OrdinalIgnoreCase);

    /// <summary>A connection without TLS never serves a request that wants it.</summary>
    private static string Key(ZUri uri) => $"{IsSecure(uri)} {uri.Host}:{uri.Port}";
}
