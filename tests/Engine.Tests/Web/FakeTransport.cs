namespace Engine.Tests.Web;

/// <summary>A server inside the test, in place of the network while it lives.</summary>
public sealed class FakeTransport : IWebTransport, IDisposable
{
    private readonly IWebTransport before = Engine.Web.Web.Transport;

    public FakeTransport()
    {
        Engine.Web.Web.Transport = this;
    }

    public List<WebCall> Calls { get; } = [];

    /// <summary>What answers the next calls.</summary>
    public Func<WebCall, Task<WebAnswer>> Answer { get; set; } = _ => Task.FromResult(new WebAnswer(404, []));

    public Task<WebAnswer> Send(WebCall call, Action<long, long?> received, CancellationToken stop)
    {
        Calls.Add(call);
        return Answer(call);
    }

    public void Dispose() => Engine.Web.Web.Transport = before;
}
