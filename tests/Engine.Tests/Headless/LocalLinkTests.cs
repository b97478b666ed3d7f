using Host;
using LocalServer;

namespace Engine.Tests.Headless;

public sealed class LocalLinkTests
{
    [Fact]
    public async Task RequestsAndTheChatReachTheServerInTheSameProcess()
    {
        var server = new GameServer(new ServerOptions { Log = _ => { } });
        using var host = new GameHost(new HostOptions { Server = new LocalLink(server) });

        var request = Engine.Web.Web.Post(LocalLink.Address + "gateway.php", "action=nothing"u8.ToArray(), "application/x-www-form-urlencoded");
        Assert.False(request.IsDone);
        host.WaitFor(() => request.IsDone);
        Assert.StartsWith("{", request.Text);

        var missing = Engine.Web.Web.Get(LocalLink.Address + "content/nothing.brix");
        host.WaitFor(() => missing.IsDone);
        Assert.NotNull(missing.Error);

        // The chat ends a connection that begins with a line which nobody signed.
        await using var chat = await Connections.Open("localhost", 0, CancellationToken.None);
        await chat.WriteAsync("{}\r\n"u8.ToArray());
        await chat.FlushAsync();
        Assert.Equal(0, await chat.ReadAsync(new byte[1]).AsTask().WaitAsync(TimeSpan.FromMinutes(1)));
    }
}
