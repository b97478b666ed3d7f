using System.Collections;

namespace Game.Asleep.Http;

/// <summary>One server, by the address that all its requests begin with.</summary>
public abstract class EndPoint(string url, EndPointOptions options) : IDisposable
{
    public string Url => url;

    public EndPointOptions Options => options;

    /// <summary>Only HTTP is spoken.</summary>
    public static EndPoint Create(string url, EndPointOptions options = default)
    {
        string scheme = new ZUri(url).Scheme;
        return scheme is "http" or "https"
            ? new HttpEndPoint(url, options)
            : throw new ArgumentException("Unknown scheme " + scheme, nameof(url));
    }

    public Request Get(string path) => new(url + path, false);

    public Request Post(string path) => new(url + path, true);

    public abstract void StartKeepAlive();

    public abstract void StopKeepAlive();

    public void Dispose() => StopKeepAlive();

    /// <summary>Sends a request and gives its number. The callback hears once how it went.</summary>
    public abstract int Service(Request request, Action<Response>? callback = null);

    public abstract bool IsDone(int id);

    /// <summary>A routine that ends when the request is done.</summary>
    public Routine Wait(int id)
    {
        return Coroutines.Run(UntilDone());

        IEnumerator UntilDone()
        {
            yield return Engine.Time.Wait.Until(() => IsDone(id));
        }
    }

    public Routine ServiceCoroutine(Request request, Action<Response>? callback = null) => Wait(Service(request, callback));
}
