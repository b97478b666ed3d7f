using Host;
using LocalServer;
using LocalServer.Network;

namespace Game.Tests.Server;

/// <summary>The game's requests at the server that comes with it.</summary>
public sealed class LocalServerTests : RequestTest
{
    private readonly IWebTransport before = Web.Transport;
    private readonly GameServer server = new(new ServerOptions { Seed = 1, Log = _ => { } });
    private readonly LocalLink link;

    public LocalServerTests()
    {
        link = new LocalLink(server);
        link.Introduce();
        (ApplicationVO.uid, ApplicationVO.loginToken, ApplicationVO.world) = (null, null, null);
    }

    public override void Dispose()
    {
        Web.Transport = before;
        link.Dispose();
        base.Dispose();
    }

    [Fact]
    public void SignsInWithoutSockets()
    {
        Web.Transport = link.Transport;
        SignInAndAsk();

        server.Trouble.Cut("UserService.loadInfo", times: 1);
        var replies = new List<LoadInfoVO>();
        Post<LoadInfoVO>("UserService.loadInfo", replies.Add);
        Arrive();
        Assert.Empty(replies);
        Assert.Single(Dialogs).confirmCallBack!(true);
        Arrive();
        Assert.Single(replies);
    }

    [Fact]
    public async Task SignsInOverTheNetworkAtTheRightServerOnly()
    {
        using var network = new HttpTransport();
        Web.Transport = network;
        var address = await server.Listen();
        ApplicationVO.apiServer = address.Game.ToString();
        ApplicationVO.pinnedKey = address.Pin;
        SignInAndAsk();

        ApplicationVO.pinnedKey = "";
        Post<LoadInfoVO>("UserService.loadInfo", _ => Assert.Fail("A server that nobody vouches for was believed."));
        Arrive();
        Assert.Single(Dialogs);
    }

    private static void SignInAndAsk()
    {
        Post<UserVO>("UserService.signin", vo => (ApplicationVO.uid, ApplicationVO.loginToken) = ($"{vo.uid}", vo.loginToken));
        Arrive();
        Assert.NotNull(ApplicationVO.loginToken);

        LoadInfoVO? info = null;
        Post<LoadInfoVO>("UserService.loadInfo", vo => info = vo);
        Arrive();
        Assert.True(info?.success);
    }
}
