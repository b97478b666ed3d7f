using System.Globalization;
using System.Text;

namespace Game.Asleep.Http;

/// <summary>
/// One exchange with an HTTP server over a connection of its own, on a worker thread. Whoever began it looks now and then
/// whether it is done, and reads the rest only then.
/// </summary>
public sealed class ZSHRequest
{
    /// <summary>How many exchanges go on at once; the first one fixes it.</summary>
    public static int MAX_THREAD = 2;

    private const int kReadTimeout = 5000;
    private const string Agent = "Tovix/1.0";

    private static ZThreadPool? _pool;

    private readonly ZUri _uri;
    private readonly string _method;
    private readonly byte[] _body;
    private readonly Dictionary<string, string> _requestHeaders = [];
    private string? _error;
    private double requestSent;
    private double bodyReceived;
    private volatile bool _done;

    public ZSHRequest(string url)
    {
        this.url = url;
        _uri = new ZUri(url);
        _method = "GET";
        _body = [];
    }

    public ZSHRequest(string url, byte[] body, IEnumerable<KeyValuePair<string, string>> headers) : this(url)
    {
        _method = "POST";
        _body = body;
        foreach ((string name, string value) in headers)
            _requestHeaders[name] = value;
        _requestHeaders["Content-Length"] = body.Length.ToString(CultureInfo.InvariantCulture);
    }

    public string url { get; }

    public bool isDone => _done;

    /// <summary>0 until there is an answer.</summary>
    public int statusCode { get; private set; }

    public string statusText { get; private set; } = "";

    /// <summary>By their names in lower case.</summary>
    public Dictionary<string, string> responseHeaders { get; } = [];

    public byte[] bytes { get; private set; } = [];

    public string? text => bytes.Length == 0 ? null : Encoding.UTF8.GetString(bytes);

    public string? error => _error ?? (statusCode == 200 ? null : $"Non-200 error ({statusCode})");

    /// <summary>Milliseconds from the sending to the end of the body, or -1.</summary>
    public int responseTime => statusCode == 200 ? (int)((bodyReceived - requestSent) * 1000) : -1;

    /// <summary>Gets the pieces of the body as they come, on the worker thread.</summary>
    public Action<byte[]>? OnDataCallback { get; set; }

    public Action<ZSHRequest>? OnHeaders { get; set; }

    /// <summary>The most bytes of a body that are kept, as they came and unpacked.</summary>
    public long SizeLimit { get; init; } = WebOptions.Default.SizeLimit;

    public string GetResponseHeader(string name) => responseHeaders.GetValueOrDefault(name.ToLowerInvariant(), "");

    public void Start()
    {
        _pool ??= new ZThreadPool(MAX_THREAD);
        _pool.Queue(_ => Exchange());
    }

    private void Exchange()
    {
        var client = ZSHConnections.Take(_uri);
        try
        {
            if (client.Connected || client.TryConnect(_uri.Host, _uri.Port, kReadTimeout))
            {
                Write(client);
                Read(client);
            }
            else
            {
                _error = "Connect failed";
            }
        }
        catch (InvalidDataException e)
        {
            _error = e.Message;
        }
        catch (Exception e)
        {
            _error = FormattableString.Invariant(
                $"SOCK EXCEPTION with clientID:{client.ClientID} lifeTime:{client.LifeTime}{e.GetType().Name}\n{e.Message}\n{e.StackTrace}");
        }

        if (error != null)
            ZDebug.Log("http error: ({0}): {1}", url.Split('?')[0], error);
        if (error == null && client.Connected && GetResponseHeader("Connection") != "close")
            ZSHConnections.GiveBack(_uri, client);
        else
            client.Dispose();
        _done = true;
    }

    private void Write(ZSHClient client)
    {
        _requestHeaders["Host"] = _uri.HostAndPort;
        _requestHeaders["clientID"] = client.ClientID.ToString(CultureInfo.InvariantCulture);
        _requestHeaders["Accept"] = "*/*";
        _requestHeaders["User-Agent"] = Agent;
        var head = new StringBuilder($"{_method} {_uri.PathAndQuery} HTTP/1.1\r\n");
        foreach ((string name, string value) in _requestHeaders)
            head.Append(CultureInfo.InvariantCulture, $"{name}:{value}\r\n");
        client.Write([.. Encoding.UTF8.GetBytes(head.Append("\r\n").ToString()), .. _body]);
        requestSent = Clock.Source.Seconds;
    }

    private void Read(ZSHClient client)
    {
        string line = client.ReadLine();
        // One line end may be left over from the exchange before.
        if (string.IsNullOrWhiteSpace(line))
            line = client.ReadLine();
        if (line.Split(' ', 3) is not [_, var code, var reason] || !int.TryParse(code, CultureInfo.InvariantCulture, out int status))
            throw new InvalidDataException("Failed to parse status header: " + line);
        (statusCode, statusText) = (status, reason);

        while ((line = client.ReadLine()) != "")
        {
            int middle = line.IndexOf(':');
            if (middle < 0)
                throw new InvalidDataException("Failed to parse header: " + line);
            responseHeaders[line[..middle].Trim().ToLowerInvariant()] = line[(middle + 1)..].Trim();
        }

        OnHeaders?.Invoke(this);
        using var body = new MemoryStream();
        HttpBody.Read(client, GetResponseHeader, piece =>
        {
            if (OnDataCallback != null)
                OnDataCallback(piece);
            else
                HttpBody.Keep(body, piece, SizeLimit);
        });
        bodyReceived = Clock.Source.Seconds;
        bytes = GetResponseHeader("Content-Encoding") == "gzip" ? HttpBody.Unzip(body, SizeLimit) : body.ToArray();
    }
}
