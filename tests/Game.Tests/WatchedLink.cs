using System.Collections.Concurrent;
using System.Collections.Specialized;
using System.Text;
using System.Web;
using Host;

namespace Game.Tests;

/// <summary>Passes everything on and notes what the client asked.</summary>
internal sealed class WatchedLink(LocalLink link) : IServerLink, IWebTransport
{
    /// <summary>The forms in the order of their sending; fields are read by name.</summary>
    public ConcurrentQueue<NameValueCollection> Forms { get; } = [];

    public IWebTransport Transport => this;

    public int HeldBack => link.HeldBack;

    public void Introduce() => link.Introduce();

    public void RememberGuest() => link.RememberGuest();

    public Task<WebAnswer> Send(WebCall call, Action<long, long?> received, CancellationToken stop)
    {
        if (call.Body != null)
            Forms.Enqueue(HttpUtility.ParseQueryString(Encoding.UTF8.GetString(call.Body)));
        return link.Send(call, received, stop);
    }

    public Task<Stream> OpenChat(string host, int port, CancellationToken stop) => link.OpenChat(host, port, stop);

    public void Dispose() => link.Dispose();
}
