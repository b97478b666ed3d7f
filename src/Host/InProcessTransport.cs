using LocalServer;

namespace Host;

/// <summary>Brings the game's requests to a server inside the same program, without sockets.</summary>
public sealed class InProcessTransport(GameServer server) : IWebTransport
{
    private static readonly WebAnswer notFound = new(404, []);

    public async Task<WebAnswer> Send(WebCall call, Action<long, long?> received, CancellationToken stop)
    {
        if (call.Body == null)
            return notFound;

        byte[]? answer = await server.Answer(call.Body).AsTask().WaitAsync(stop).ConfigureAwait(false);
        return answer == null ? throw new IOException("The line broke.") : new WebAnswer(200, answer);
    }
}
