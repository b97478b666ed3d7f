using System.Collections.Concurrent;
using System.Globalization;
using System.Text;
using System.Text.Json.Nodes;
using Host;
using LocalServer;
using LocalServer.Guild;
using LocalServer.Guild.Raids;
using LocalServer.Network;
using LocalServer.Players;

namespace Game.Tests.Social;

/// <summary>The whole game and a second client meet on one server, over TLS and the chat's own port. A process has room for one game only.</summary>
public sealed class TwoClientsTests
{
    [Fact]
    public async Task TwoClientsWriteChatAndRaidTogether()
    {
        var time = new HandTime(new HostOptions().Start, TimeZoneInfo.Utc);
        await using var server = new GameServer(new ServerOptions { Clock = time.Provider, Seed = 1, Log = _ => { } });
        var address = await server.Listen();
        var link = new RemoteLink(address, () => address);
        using var game = new GameHost(new HostOptions { Time = time, Server = link });
        server.Trouble.SignInAs = StartingState.Settled;
        server.Trouble.Change("GameService.getEventCenterInfo", reply => reply["EventItems"] = new JsonArray());
        new LocalLink(server).RememberGuest();
        game.StartGame(isPrivacyAgreed: true);
        game.WaitForHome();
        using var other = new OtherClient(link, address);
        string name = PlayerInfoProxy.GetPlayerInfo()!.name!;

        other.Post<SendMailVO>("MailService.sendMail", ("name", name), ("title", "Tea?"), ("body", "At five, by the mill."));
        foreach (string target in new[] { "Mail", "LettersTab", "Tea?" })
            Tap(target);
        game.WaitFor("At five, by the mill.");
        Tap("Answer");
        game.Type("I will bring the cups.");
        Tap("Send");
        var answer = other.Post<GetInboxVO>("MailService.getInbox", ("maxId", "0")).mails[^1];
        Assert.Equal((name, "Re: Tea?"), (answer.senderName, answer.title));
        Assert.Equal("I will bring the cups.", other.Post<GetMailVO>("MailService.getMail", ("mailId", $"{answer.mailId}")).body);

        Tap("CloseLetter");
        Tap("Home");
        Until(() => other.IsInChat && ZFChatProxy.Instance is { socketConnected: true });
        Tap("ChatLines");
        other.Say("Kettle is on.");
        Until(() => game.Texts.Contains("Kettle is on."));
        game.Type("On my way.");
        Tap("Send");
        Until(() => other.Heard.Contains("On my way."));

        // The other leads a guild and begins its raid; the game's player finds the boss wounded.
        int uid = int.Parse(ApplicationVO.uid!, CultureInfo.InvariantCulture);
        server.Reach("guild.leader", other.Uid);
        server.Reach("guild.member", uid);
        server.Players.Change(uid, player =>
        {
            Guilds.Leave(player);
            Guilds.Join(player, Guilds.Require(player.Turn.Other(other.Uid)));
        });
        int raid = other.Post<ViewBossVO>("GuildService.unleashBoss", ("bossId", $"{RaidBoss.All[0].Kind}")).battle!.boss!.battleId;
        var blow = other.Post<GuildBossBattle>("GuildService.battle", ("battleId", $"{raid}"), ("childId", "1"), ("continue", "0"));
        Assert.InRange(blow.HP, 1, blow.maxHP - 1);
        GuildBossProxy.Instance!.ViewBoss(raid);
        Until(() => game.Texts.Any(text => text.Contains(Utils.IntToString(blow.HP), StringComparison.Ordinal)));
        Assert.Empty(game.Errors);

        void Tap(string target)
        {
            game.Step(1.5f);
            game.Tap(target);
            game.Step(1);
        }

        // Lines on a socket take real time, in which the game's would run far ahead.
        void Until(Func<bool> condition) => game.WaitFor(() => SpinWait.SpinUntil(condition, millisecondsTimeout: 20));
    }

    private sealed class OtherClient : IDisposable
    {
        private readonly RemoteLink link;
        private readonly ServerAddress address;
        private readonly UserVO? user;
        private readonly ZFSocketConnection chat = new() { firstProcessSocketData = frame => frame };

        public OtherClient(RemoteLink link, ServerAddress address)
        {
            (this.link, this.address) = (link, address);
            user = Post<UserVO>("UserService.signin", ("gameVersion", "9.9.9"));
            chat.OnSocketDataImmediate += (_, frame) =>
                Heard.Enqueue((string?)JsonNode.Parse(Convert.FromBase64String(((SocketData)frame.Data).data!))!["body"]);
            chat.Connect(user.chat!.serverInfo!.host!, user.chat.serverInfo.port, user.chat.signMsg!);
        }

        public int Uid => user!.uid;

        public ConcurrentQueue<string?> Heard { get; } = [];

        /// <summary>The server's first frame says so.</summary>
        public bool IsInChat => !Heard.IsEmpty;

        public T Post<T>(string action, params (string Name, string Value)[] parameters) where T : BaseVO
        {
            var form = new RequestForm(
                [new("action", action), new("mobileId", "other device"), new("uid", $"{user?.uid}"), new("loginToken", user?.loginToken)]);
            foreach ((string name, string value) in parameters)
                form.Add(name, value);
            form.Sign(address.SignatureKey);
            var call = new WebCall(
                address.Game + RequestConsts.Gateway, form.ToBytes(), "application/x-www-form-urlencoded",
                new WebOptions { PinnedKey = address.Pin });
            var reply = Json.Read<T>(Encoding.UTF8.GetString(link.Send(call, (_, _) => { }, CancellationToken.None).Result.Body))!;
            Assert.True(reply.success, $"{action} was refused with {reply.code}");
            return reply;
        }

        public void Say(string text)
        {
            string payload = Convert.ToBase64String(Encoding.UTF8.GetBytes($$"""{"body":"{{text}}","ch":{{user!.world}}}"""));
            chat.SendLogin($$"""{"type":2,"data":"{{payload}}"}""");
        }

        public void Dispose() => chat.Close();
    }
}
