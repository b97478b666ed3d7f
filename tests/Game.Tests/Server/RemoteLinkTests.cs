using System.Text;
using Host;
using LocalServer;
using LocalServer.Network;

namespace Game.Tests.Server;

public sealed class RemoteLinkTests
{
    [Fact]
    public async Task AHostThatHasRestartedIsFoundAgain()
    {
        string folder = Directory.CreateTempSubdirectory().FullName;
        var options = new ServerOptions { DataFolder = folder, Seed = 1, Log = _ => { } };
        ServerAddress first;
        await using (var host = new GameServer(options))
            first = await host.Listen();
        using var link = new RemoteLink(first, () => ServerAddress.Of(folder));

        await using (var host = new GameServer(options))
        {
            await host.Listen();
            var form = new RequestForm([new("action", "UserService.signin"), new("mobileId", "device"), new("gameVersion", "9.9.9")]);
            form.Sign(first.SignatureKey);
            var call = new WebCall(
                first.Game + RequestConsts.Gateway, form.ToBytes(), "application/x-www-form-urlencoded", new WebOptions { PinnedKey = first.Pin });

            var answer = await link.Send(call, (_, _) => { }, TestContext.Current.CancellationToken);
            await using var chat = await link.OpenChat(first.ChatHost, first.ChatPort, TestContext.Current.CancellationToken);

            Assert.True(Json.Read<UserVO>(Encoding.UTF8.GetString(answer.Body))!.success);
        }

        Directory.Delete(folder, recursive: true);
    }
}
