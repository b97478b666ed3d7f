using System.Collections.Concurrent;
using System.Net;

namespace Engine.Web;

/// <summary>Real requests over the network.</summary>
public sealed class HttpTransport : IWebTransport, IDisposable
{
    private const int ChunkSize = 64 << 10;

    // A connection is only checked when it is made, so requests with different keys can't share one.
    private readonly ConcurrentDictionary<(string? PinnedKey, bool IsLocal), HttpClient> clients = new();

    public Task<WebAnswer> Send(WebCall call, Action<long, long?> received, CancellationToken stop) =>
        Task.Run(() => Exchange(call, received, stop), stop);

    public void Dispose()
    {
        foreach (var client in clients.Values)
            client.Dispose();
    }

    private async Task<WebAnswer> Exchange(WebCall call, Action<long, long?> received, CancellationToken stop)
    {
        var address = new Uri(call.Url);
        string? pinnedKey = call.Options.PinnedKey;
        if (pinnedKey != null && address.Scheme != Uri.UriSchemeHttps)
            throw new InvalidOperationException("Only an https address can show the expected key.");

        using var request = new HttpRequestMessage(call.Body == null ? HttpMethod.Get : HttpMethod.Post, address);
        if (call.Body != null)
        {
            request.Content = new ByteArrayContent(call.Body);
            request.Content.Headers.TryAddWithoutValidation("Content-Type", call.ContentType);
        }

        var client = clients.GetOrAdd((pinnedKey, address.IsLoopback), MakeClient);
        using var response = await client.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, stop);
        byte[] body = await ReadBody(response.Content, received, stop);
        return new WebAnswer((int)response.StatusCode, body);
    }

    private static async Task<byte[]> ReadBody(HttpContent content, Action<long, long?> received, CancellationToken stop)
    {
        await using var stream = await content.ReadAsStreamAsync(stop);
        using var body = new MemoryStream();
        byte[] chunk = new byte[ChunkSize];
        received(0, content.Headers.ContentLength);
        while (await stream.ReadAsync(chunk, stop) is > 0 and int count)
        {
            body.Write(chunk, 0, count);
            received(body.Length, content.Headers.ContentLength);
        }

        return body.ToArray();
    }

    private static HttpClient MakeClient((string? PinnedKey, bool IsLocal) use)
    {
        var handler = new SocketsHttpHandler
        {
            AutomaticDecompression = DecompressionMethods.All,
            PooledConnectionLifetime = TimeSpan.FromMinutes(10),
            UseCookies = false,
            // The game's own server on this machine is out of a proxy's reach.
            UseProxy = !use.IsLocal,
        };
        if (use.PinnedKey is { } pinnedKey)
        {
            handler.SslOptions.RemoteCertificateValidationCallback =
                (_, certificate, chain, errors) => KeyPin.Accepts(pinnedKey, certificate, chain, errors);
        }

        return new HttpClient(handler) { Timeout = Timeout.InfiniteTimeSpan };
    }
}
