namespace Game.Asleep.Http;

/// <summary>What a caller asks of an <see cref="EndPoint"/>.</summary>
public sealed class Request
{
    private const int UsualRetries = 5;

    /// <summary>Sent as it is, in place of the form.</summary>
    public byte[]? postData;

    public bool useGzipHeader;

    public Request(string url, bool isPost)
    {
        uri = new ZUri(url);
        this.isPost = isPost;
        query = ZQueryString.Parse(uri.Query);
        data = isPost ? [] : query;
    }

    public ZUri uri { get; }

    public bool isPost { get; }

    public Dictionary<string, object> query { get; }

    /// <summary>The form; without one, when nothing is posted, the query.</summary>
    public Dictionary<string, object> data { get; }

    public string url
    {
        get
        {
            string address = $"{uri.Scheme}://{uri.HostAndPort}{uri.Path}";
            return query.Count == 0 ? address : $"{address}?{ZQueryString.Stringify(query)}";
        }
    }

    /// <summary>Its number at the end point, from 1 on.</summary>
    public int id { get; internal set; }

    /// <summary>Gets the body piece by piece, on another thread; the response is empty then.</summary>
    public Action<byte[]>? dataCallback { get; set; }

    /// <summary>Hears of the headers before the body comes, on another thread.</summary>
    public Action<ZSHRequest>? headersCallback { get; set; }

    /// <summary>Tries after the first one.</summary>
    public int numRetries { get; set; } = UsualRetries;

    internal Action<Response>? Completed { get; set; }

    public void AddQuery(string key, object value) => query[key] = value;

    public void AddPostData(string key, object value) => data[key] = value;
}
