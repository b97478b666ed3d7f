using System.Collections;
using System.Globalization;

namespace Game.Asleep.Http;

/// <summary>Sends a few requests at once, in order, and tries again with growing pauses when one fails.</summary>
public sealed class HttpEndPoint : EndPoint
{
    /// <summary>Seconds that the server is asked to keep a connection.</summary>
    public int Keep_Alive = 60;

    private readonly Queue<Request> _queue = new();
    private readonly List<Request> _handingList = [];
    private readonly Dictionary<string, object> _data = [];
    private readonly int MAX_HANDING;
    private int _nextId = 1;
    private object? _interval;

    public HttpEndPoint(string url, EndPointOptions options = default, int threads = 2) : base(url, options)
    {
        MAX_HANDING = threads;
        ZSHRequest.MAX_THREAD = threads;
    }

    /// <summary>Asks four times in each interval, so that a lost answer does no harm.</summary>
    public override void StartKeepAlive()
    {
        StopKeepAlive();
        if (Options is { KeepAlive: true, KeepAliveInterval: >= 1, KeepAliveUrl: { Length: > 0 } path })
            _interval = Coroutines.SetInterval(
                () => Service(new Request(Url + path, false) { numRetries = 0 }), Options.KeepAliveInterval * (1000 / 4));
    }

    public override void StopKeepAlive()
    {
        Coroutines.ClearInterval(_interval);
        _interval = null;
    }

    /// <summary>Goes into the query of every request from now on.</summary>
    public void AddData(string key, object value) => _data[key] = value;

    public string GetData(string key) => Convert.ToString(_data.GetValueOrDefault(key), CultureInfo.InvariantCulture) ?? "";

    public override int Service(Request request, Action<Response>? callback = null)
    {
        request.Completed = callback;
        request.id = _nextId++;
        _queue.Enqueue(request);
        Dispatch();
        return request.id;
    }

    public override bool IsDone(int id) =>
        id > 0 && id < _nextId && _queue.Concat(_handingList).All(request => request.id != id);

    private void Dispatch()
    {
        while (_handingList.Count < MAX_HANDING && _queue.TryDequeue(out var request))
        {
            _handingList.Add(request);
            foreach ((string key, object value) in _data)
                request.AddQuery(key, value);
            Coroutines.Run(Fetch(request));
        }
    }

    private IEnumerator Fetch(Request request)
    {
        var response = new Response(request);
        for (int attempt = 0; attempt <= request.numRetries; attempt++)
        {
            if (attempt >= 2)
                yield return Engine.Time.Wait.Seconds(1 << attempt);
            var exchange = Begin(request);
            yield return Engine.Time.Wait.Until(() => exchange.isDone);

            response.timeTaken = exchange.responseTime;
            response.bytes = exchange.bytes;
            response.sucessful = exchange.error == null && (request.dataCallback != null || exchange.bytes.Length > 0);
            response.fatal = !response.sucessful;
            response.error = response.sucessful ? null : exchange.error ?? "unknown";
            // The server won't think better of what it refuses.
            if (response.sucessful || exchange.statusCode is >= 400 and < 500)
                break;
        }

        Complete(response);
    }

    private ZSHRequest Begin(Request request)
    {
        var exchange = request.isPost
            ? new ZSHRequest(request.url, request.postData ?? ZUtil.HashTo3WForm(request.data).ToBytes(), Headers(request))
            : new ZSHRequest(request.url);
        exchange.OnDataCallback = request.dataCallback;
        exchange.OnHeaders = request.headersCallback;
        exchange.Start();
        return exchange;
    }

    private Dictionary<string, string> Headers(Request request)
    {
        var headers = new Dictionary<string, string>
        {
            ["Content-Type"] = "application/x-www-form-urlencoded",
            ["Connection"] = "keep-alive",
            ["Keep-Alive"] = Keep_Alive.ToString(CultureInfo.InvariantCulture),
        };
        if (request.useGzipHeader)
            headers["Accept-Encoding"] = "gzip";
        return headers;
    }

    private void Complete(Response response)
    {
        _handingList.Remove(response.request);
        try
        {
            response.request.Completed?.Invoke(response);
        }
        finally
        {
            Dispatch();
        }
    }
}
