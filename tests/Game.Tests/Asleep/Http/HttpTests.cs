using System.IO.Compression;
using System.Text;

namespace Game.Tests.Asleep.Http;

public sealed class HttpTests : IDisposable
{
    private readonly GameHost host = new();

    public static TheoryData<string, string?, string?> Answers => new()
    {
        { "\r\nHTTP/1.1 200 All is well\r\ncontent-length: 3\r\n\r\nabc", "abc", null },
        { "HTTP/1.1 200 OK\r\nTransfer-Encoding: chunked\r\n\r\n2\r\nab\r\nA\r\n0123456789\r\n0\r\n\r\n", "ab0123456789", null },
        { "HTTP/1.1 200 OK\r\nConnection: close\r\n\r\nto the end", "to the end", null },
        { "HTTP/1.1 404 Not Found\r\nContent-Length: 2\r\n\r\nno", "no", "Non-200 error (404)" },
        { "HTTP/1.1 200 OK\r\n\r\n", null, "Missing Content-Length header!" },
        { "HTTP/1.1 200 OK\r\nContent-Length: x\r\n\r\n", null, "Failed to read body, content length header is missing" },
        { "HTTP/1.1 200 OK\r\nTransfer-Encoding: chunked\r\n\r\n2;x\r\nab\r\n", null, "Failed to decoded chunked response, line:2;x" },
        { "HTTP/1.1 200 OK\r\nbroken\r\n\r\n", null, "Failed to parse header: broken" },
        { "HTTP/1.1 200\r\n\r\n", null, "Failed to parse status header: HTTP/1.1 200" },
        { "HTTP/1.1 200 OK\r\nConnection: close\r\nContent-Length: 9\r\n\r\nhalf", null, "SOCK EXCEPTION with clientID:" },
    };

    [Theory]
    [MemberData(nameof(Answers))]
    public void EachKindOfAnswerIsRead(string answer, string? body, string? error)
    {
        using var server = new HttpServer(Encoding.UTF8.GetBytes(answer));
        var request = Fetch(new ZSHRequest(server.Url + "/a?b=1"));
        Assert.StartsWith(error ?? "none", request.error ?? "none");
        Assert.Equal(body, request.text);
        Assert.StartsWith("GET /a?b=1 HTTP/1.1\r\nHost:localhost:", server.Requests[0]);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AnswersThatAreOrBecomeTooLargeAreRefused(bool isZipped)
    {
        byte[] body = isZipped ? Zip(new byte[1001]) : new byte[1001];
        using var server = new HttpServer([.. Encoding.UTF8.GetBytes(
            $"HTTP/1.1 200 OK\r\nContent-Encoding: {(isZipped ? "gzip" : "identity")}\r\nContent-Length: {body.Length}\r\n\r\n"), .. body]);
        Assert.Equal("The answer is too large.", Fetch(new ZSHRequest(server.Url) { SizeLimit = 1000 }).error);
    }

    [Fact]
    public void AConnectionServesTheNextRequestUntilItHasBeenIdleForLong()
    {
        byte[] answer = "HTTP/1.1 200 OK\r\nContent-Length: 1\r\n\r\na"u8.ToArray();
        using var server = new HttpServer(answer, answer, answer);
        Fetch(new ZSHRequest(server.Url));
        host.Time.Pass(59);
        Fetch(new ZSHRequest(server.Url));
        Assert.Equal(1, server.Connections);
        host.Time.Pass(60);
        Fetch(new ZSHRequest(server.Url));
        Assert.Equal(2, server.Connections);
    }

    [Fact]
    public void AnEndPointTriesAgainButNotWhatIsRefused()
    {
        byte[] zipped = Zip("good"u8);
        byte[] good = [.. Encoding.UTF8.GetBytes($"HTTP/1.1 200 OK\r\nContent-Encoding: gzip\r\nContent-Length: {zipped.Length}\r\n\r\n"), .. zipped];
        byte[] Refusal(int code) => Encoding.UTF8.GetBytes($"HTTP/1.1 {code} No\r\nContent-Length: 0\r\n\r\n");
        using var server = new HttpServer(Refusal(500), Refusal(200), good, Refusal(403));

        var point = EndPoint.Create(server.Url);
        var request = point.Post("/save?a=1");
        request.AddPostData("name", "x y");
        var responses = new List<Response>();
        int first = point.Service(request, responses.Add);
        Until(() => point.IsDone(first));
        int second = point.Service(point.Get("/"), responses.Add);
        Until(() => point.IsDone(second));

        Assert.Equal([(true, false, ""), (false, true, "Non-200 error (403)")], responses.Select(r => (r.sucessful, r.fatal, r.localizedError)));
        Assert.Equal("good", Encoding.UTF8.GetString(responses[0].bytes));
        Assert.Equal(4, server.Requests.Count);
        Assert.StartsWith("POST /save?a=1 ", server.Requests[2]);
        Assert.EndsWith("name=x%20y", server.Requests[2]);
        Assert.Throws<ArgumentException>(() => EndPoint.Create("ws://h"));
    }

    [Fact]
    public void AServerIsToldThatSomebodyIsStillThere()
    {
        byte[] answer = "HTTP/1.1 200 OK\r\nContent-Length: 1\r\n\r\na"u8.ToArray();
        using var server = new HttpServer(answer, answer, answer);
        var point = EndPoint.Create(server.Url, new EndPointOptions(true, "/alive", 8));
        point.StartKeepAlive();
        for (int times = 1; times <= 2; times++)
        {
            host.Time.Pass(2);
            Until(() => point.IsDone(times));
        }

        point.Dispose();
        host.Time.Pass(2);
        World.Step(Clock.NominalFrame);
        Assert.Equal(2, server.Requests.Count(request => request.StartsWith("GET /alive ", StringComparison.Ordinal)));
        Assert.False(point.IsDone(3));
    }

    [Theory]
    [InlineData("https://h/a", "h", "/a", 443)]
    [InlineData("http://h:8080/a/b?x=1&y=2", "h:8080", "/a/b?x=1&y=2", 8080)]
    [InlineData("http://h:80", "h", "/", 80)]
    [InlineData("http://h:81?x=1", "h:81", "/?x=1", 81)]
    [InlineData("http://h/a@b", "h", "/a@b", 80)]
    [InlineData("HTTP://user:word@h:5/", "h:5", "/", 5)]
    public void AddressesAreTakenApart(string address, string place, string path, int port)
    {
        var uri = new ZUri(address);
        Assert.Equal((place, path, port), (uri.HostAndPort, uri.PathAndQuery, uri.Port));
        Assert.Equal(address.Contains("user") ? address : "", uri.User == "" ? "" : uri.ToString());
    }

    [Theory]
    [InlineData("mailto:x")]
    [InlineData("h/path")]
    [InlineData("http://user:word@h:abc/?token=word")]
    public void MalformedAddressesAreLoggedWithoutSecrets(string address)
    {
        Assert.False(new ZUri().Parse(address));
        Assert.DoesNotContain("word", Assert.Single(host.Errors));
    }

    [Fact]
    public void ARequestEndsOnceAndInTime()
    {
        var codes = new List<int>();
        using var server = new HttpServer("HTTP/1.1 200 OK\r\nContent-Length: 2\r\n\r\nok"u8.ToArray());
        Web.Transport = new HttpTransport();
        var request = new ZWebRequest(server.Url + "/x", "body"u8.ToArray());
        request.ReceiveComplete += ended => codes.Add(ended.ResponseCode);
        request.Commit();
        Until(() => codes.Count > 0);
        Assert.Equal("ok", Encoding.UTF8.GetString(request.Result));

        // This one is never answered.
        Web.Transport = new SilentTransport();
        request = new ZWebRequest("https://h.test/");
        request.ReceiveComplete += ended => codes.Add(ended.ResponseCode);
        request.Commit();
        for (int i = 0; i < 20 * 30; i++)
            World.Step(Clock.NominalFrame);
        Assert.Equal([200, -1], codes);
    }

    public void Dispose()
    {
        Web.Transport = new HttpTransport();
        host.Dispose();
    }

    private static byte[] Zip(ReadOnlySpan<byte> bytes)
    {
        using var zipped = new MemoryStream();
        using (var gzip = new GZipStream(zipped, CompressionMode.Compress))
            gzip.Write(bytes);
        return zipped.ToArray();
    }

    private static ZSHRequest Fetch(ZSHRequest request)
    {
        request.Start();
        Assert.True(SpinWait.SpinUntil(() => request.isDone, TimeSpan.FromMinutes(1)));
        return request;
    }

    // The clock stands still meanwhile, however long the connection takes.
    private static void Until(Func<bool> condition) => Assert.True(SpinWait.SpinUntil(
        () =>
        {
            World.Step(Clock.NominalFrame);
            return condition();
        },
        TimeSpan.FromMinutes(1)));

    private sealed class SilentTransport : IWebTransport
    {
        public Task<WebAnswer> Send(WebCall call, Action<long, long?> received, CancellationToken stop) =>
            new TaskCompletionSource<WebAnswer>().Task;
    }
}
