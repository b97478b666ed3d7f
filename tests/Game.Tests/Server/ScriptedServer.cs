using System.Net;
using System.Text;

namespace Game.Tests.Server;

/// <summary>A server that says what the test tells it to, when the test tells it to.</summary>
internal sealed class ScriptedServer : IWebTransport, IDisposable
{
    private readonly IWebTransport before = Web.Transport;

    public ScriptedServer() => Web.Transport = this;

    public List<Call> Calls { get; } = [];

    public Call Last => Calls[^1];

    /// <summary>What every request gets at once; none leaves them waiting for <see cref="Call.Answer"/>.</summary>
    public string? AlwaysAnswers { get; set; }

    public Task<WebAnswer> Send(WebCall call, Action<long, long?> received, CancellationToken stop)
    {
        var made = new Call(call);
        Calls.Add(made);
        if (AlwaysAnswers != null)
            made.Answer(AlwaysAnswers);
        return made.Outcome.Task;
    }

    public void Dispose()
    {
        foreach (var call in Calls)
            call.Outcome.TrySetException(new IOException("The test is over."));
        Web.Settle(TimeSpan.FromMinutes(1));
        Web.Transport = before;
    }

    public sealed class Call(WebCall web)
    {
        public TaskCompletionSource<WebAnswer> Outcome { get; } = new();

        public string Url => web.Url;

        public WebOptions Options => web.Options;

        public string Body { get; } = Encoding.ASCII.GetString(web.Body ?? []);

        public string Action => this["action"] ?? "";

        /// <summary>A field as the server reads it.</summary>
        public string? this[string name] => Body.Split('&')
            .Select(field => field.Split('='))
            .Where(field => field[0] == name)
            .Select(field => WebUtility.UrlDecode(field[1]))
            .FirstOrDefault();

        public void Answer(string text, int status = 200) => Outcome.SetResult(new WebAnswer(status, Encoding.UTF8.GetBytes(text)));
    }
}
