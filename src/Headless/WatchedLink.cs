using System.Collections.Concurrent;
using System.Collections.Specialized;
using System.Text;
using System.Text.Json.Nodes;
using System.Web;

namespace Headless;

/// <summary>Passes everything on and notes what the client asked and what the server refused.</summary>
public sealed class WatchedLink(LocalLink link) : IServerLink, IWebTransport
{
    /// <summary>The forms in the order of their sending; fields are read by name.</summary>
    public ConcurrentQueue<NameValueCollection> Forms { get; } = [];

    public ConcurrentQueue<(string Action, int Code)> Refusals { get; } = [];

    public LocalLink Local => link;

    public IWebTransport Transport => this;

    public int HeldBack => link.HeldBack;

    public bool IsChatAtRest => link.IsChatAtRest;

    public void Introduce() => link.Introduce();

    public void RememberGuest() => link.RememberGuest();

    public async Task<WebAnswer> Send(WebCall call, Action<long, long?> received, CancellationToken stop)
    {
        if (call.Body != null)
            Forms.Enqueue(HttpUtility.ParseQueryString(Encoding.UTF8.GetString(call.Body)));
        var answer = await link.Send(call, received, stop).ConfigureAwait(false);
        if (answer.Body.AsSpan().StartsWith("{\"success\":false"u8) && answer.Body[^1] == '}' && JsonNode.Parse(answer.Body) is { } refusal)
            Refusals.Enqueue(((string?)refusal["action"] ?? "", (int?)refusal["code"] ?? 0));
        return answer;
    }

    public Task<Stream> OpenChat(string host, int port, CancellationToken stop) => link.OpenChat(host, port, stop);

    public void Dispose() => link.Dispose();
}
