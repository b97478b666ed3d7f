using System.Net.Sockets;
using System.Text;
using System.Text.RegularExpressions;
using LocalServer.Chat;
using LocalServer.Storage;

namespace LocalServer.Tests.Chat;

public sealed class ChatTests
{
    [Fact]
    public async Task LinesReachAllInTheChannelInOrderAndAnswerTheHistory()
    {
        await using var server = new TestServer();
        await server.Game.Listen();
        using var first = await Chatter.Join(await server.Client("one").SignIn());
        using var second = await Chatter.Join(await server.Client("two").SignIn());
        await first.Send(18, "");
        long before = await first.ReadUntil(line => (long)line["ts"]! > 0);
        // Whoever has heard something is in the channel.
        await second.Send(18, "");
        await second.Read();

        await first.Send(2, """{"body":"Hallo, Grüße!","ch":1}""");
        await first.Send(2, """{"body":"once\nmore","ch":1}""");
        await first.Send(2, """{"body":"not my channel","ch":2}""");
        await first.Send(2, "no JSON");
        await first.Send(2, """{"body":"said twice","ch":1,"ch":1}""");
        await first.Send(2, """{"body":"half a character: \ud83d","ch":1}""");
        await first.Send(2, """{"body":"last","ch":1}""");

        var heard = new List<JsonObject>();
        for (long last = 0; heard.Count < 3;)
        {
            var line = await second.Read();
            // The history may come late and repeat a line, which clients know by its time.
            if ((long)line["ts"]! <= last)
                continue;
            last = (long)line["ts"]!;
            if (((string?)line["ext"]!["name"])!.StartsWith("Wanderer"))
                heard.Add(line);
        }

        Assert.Equal(["Hallo, Grüße!", "once more", "last"], heard.Select(l => (string?)l["body"]));
        Assert.True(before < (long)heard[0]["ts"]!);
        Assert.Null(heard[0]["ext"]!["gems"]);
    }

    [Fact]
    public async Task NobodyEntersWithAMessageOfTheirOwnMaking()
    {
        await using var server = new TestServer();
        await server.Game.Listen();
        var reply = await server.Client().SignIn();
        var message = JsonNode.Parse((string)reply["chat"]!["signMsg"]!)!;
        string place = Encoding.UTF8.GetString(Convert.FromBase64String((string)message["data"]!));
        message["data"] = Convert.ToBase64String(Encoding.UTF8.GetBytes(place.Replace("\"ch\":[1]", "\"ch\":[1,7000]")));
        reply["chat"]!["signMsg"] = message.ToJsonString();

        using var intruder = await Chatter.Join(reply);
        await Assert.ThrowsAsync<EndOfStreamException>(() => intruder.Read());
    }

    [Fact]
    public async Task WhoHasLeftAGuildNeitherReadsNorWritesInItsChannel()
    {
        await using var server = new TestServer();
        await server.Game.Listen();
        int[] uids = [(int)(await server.Client("one").SignIn())["uid"]!, (int)(await server.Client("two").SignIn())["uid"]!];
        foreach (int uid in uids)
            server.Game.Players.Change(uid, player => player.Section<ChatPlace>().GuildChannel = 7000);
        using var member = await Chatter.Join(await server.Client("one").SignIn());
        using var leaver = await Chatter.Join(await server.Client("two").SignIn(("appLang", "de")));
        await leaver.Send(2, """{"body":"farewell","ch":7000}""");
        Assert.Equal("farewell", (string?)(await leaver.Read())["body"]);
        server.Game.Players.Change(uids[1], player => player.Section<ChatPlace>().GuildChannel = 0);

        await member.Send(2, """{"body":"secret","ch":7000}""");
        await member.ReadUntil(line => (string?)line["body"] == "secret");
        await leaver.Send(2, """{"body":"still here","ch":7000}""");
        await leaver.Send(18, "");
        await leaver.Send(2, """{"body":"end","ch":1}""");

        await leaver.ReadUntil(line =>
        {
            Assert.Equal((string?)line["body"] == "Du gehörst nicht mehr zu dieser Gilde." ? 7000 : 1, (int)line["ch"]!);
            return (string?)line["body"] == "end";
        });
        await member.ReadUntil(line =>
        {
            Assert.NotEqual("still here", (string?)line["body"]);
            return (string?)line["body"] == "end";
        });
    }

    [Fact]
    public async Task WhoIsShutOutNeitherReadsNorWrites()
    {
        await using var server = new TestServer();
        await server.Game.Listen();
        using var listener = await Chatter.Join(await server.Client("one").SignIn());
        var signIn = await server.Client("two").SignIn();
        using var suspended = await Chatter.Join(signIn);
        await suspended.Send(2, """{"body":"before","ch":1}""");
        await suspended.ReadUntil(line => (string?)line["body"] == "before");
        server.Game.Players.Change((int)signIn["uid"]!, player => player.Section<Standing>().SuspendedUntil = player.Now + 60);

        await suspended.Send(2, """{"body":"during","ch":1}""");
        await suspended.Send(18, "");
        await listener.Send(2, """{"body":"unheard","ch":1}""");
        await listener.Send(2, """{"body":"end","ch":1}""");

        await listener.ReadUntil(line =>
        {
            Assert.NotEqual("during", (string?)line["body"]);
            return (string?)line["body"] == "end";
        });
        server.Game.Chat.CloseAll();
        await Assert.ThrowsAnyAsync<IOException>(() => suspended.Read());
    }

    [Fact]
    public async Task ALineThatFailsIsToldAndLeavesTheConnection()
    {
        var log = new List<string>();
        await using var server = new TestServer(change: options => options with { Log = log.Add });
        await server.Game.Listen();
        using var chatter = await Chatter.Join(await server.Client().SignIn());
        var failures = new Queue<Exception>([new StorageException(new IOException("the disk is full")), new InvalidOperationException("a bug")]);
        server.Game.Rows.Written += _ =>
        {
            if (failures.TryDequeue(out var failure))
                throw failure;
        };

        foreach (string text in new[] { "lost", "lost too", "said" })
            await chatter.Send(2, $$"""{"body":"{{text}}","ch":1}""");

        Assert.Equal("said", (string?)(await chatter.Read())["body"]);
        Assert.Contains(log, line => line.Contains("the disk is full"));
        Assert.Contains("a bug", Assert.Single(server.Faults));
        server.Faults.Clear();
    }

    [Fact]
    public async Task AGuildAnswersAndItsChatOutlivesARestart()
    {
        string folder = Directory.CreateTempSubdirectory("valmoor-").FullName;
        int channel;
        await using (var server = new TestServer(folder))
        {
            server.Game.Trouble.SignInAs = StartingState.Rich;
            await server.Game.Listen();
            var signIn = await server.Client().SignIn();
            channel = server.Game.Players.Look((int)signIn["uid"]!)!.Section<ChatPlace>().GuildChannel;
            using var chatter = await Chatter.Join(signIn);
            Assert.True(await chatter.IsLetIn());
            server.Clock.Advance(TimeSpan.FromSeconds(3));
            await chatter.Send(2, $$"""{"body":"Good evening!","ch":{{channel}}}""");
            await chatter.ReadUntil(line => (string?)line["body"] == "Good evening!");
            var answer = HearInhabitant(chatter);
            while (!answer.IsCompleted)
            {
                server.Clock.Advance(TimeSpan.FromSeconds(3));
                await Task.Delay(10);
            }

            await answer;
        }

        await using (var server = new TestServer(folder))
        {
            await server.Game.Listen();
            using var chatter = await Chatter.Join(await server.Client().SignIn());
            await chatter.Send(18, "");
            await chatter.ReadUntil(line => (string?)line["body"] == "Good evening!");
            await HearInhabitant(chatter);
        }

        Directory.Delete(folder, recursive: true);

        Task HearInhabitant(Chatter chatter) =>
            chatter.ReadUntil(line => (int)line["ch"]! == channel && (string?)line["ext"]!["name"] != "Wanderer 1");
    }

    [Fact]
    public async Task NobodySaysALineTwiceInAWeekNotEvenAfterRestarts()
    {
        string folder = Directory.CreateTempSubdirectory("valmoor-").FullName;
        var said = new Dictionary<long, string>();
        for (int evening = 0; evening < 3; evening++)
        {
            await using var server = new TestServer(folder);
            server.Clock.Advance(TimeSpan.FromDays(2 * evening));
            await server.Game.Listen();
            using var chatter = await Chatter.Join(await server.Client().SignIn());
            await chatter.Send(18, "");
            await chatter.Read();
            for (int i = 0; i < 150; i++)
                server.Clock.Advance(TimeSpan.FromSeconds(30));
            string end = $"good night {evening}";
            await chatter.Send(2, $$"""{"body":"{{end}}","ch":1}""");
            await chatter.ReadUntil(line =>
            {
                said[(long)line["ts"]!] = (string)line["body"]!;
                return (string?)line["body"] == end;
            });
        }

        Assert.InRange(said.Count, 60, 100);
        Assert.Equal(said.Count, said.Values.Distinct().Count());
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>Ten hours bring some repeatedly, but none three times. Other names don't make another talk of it.</summary>
    [Fact]
    public async Task AGuildRepeatsATalkOnlyWhenAllWereTold()
    {
        await using var server = new TestServer();
        server.Game.Trouble.SignInAs = StartingState.Rich;
        await server.Game.Listen();
        var signIn = await server.Client().SignIn();
        int channel = server.Game.Players.Look((int)signIn["uid"]!)!.Section<ChatPlace>().GuildChannel;
        using var chatter = await Chatter.Join(signIn);
        await chatter.Send(18, "");
        await chatter.Read();
        for (int i = 0; i < 1_200; i++)
            server.Clock.Advance(TimeSpan.FromSeconds(30));

        var said = new Dictionary<long, string>();
        await chatter.Send(2, $$"""{"body":"good night","ch":{{channel}}}""");
        await chatter.ReadUntil(line =>
        {
            if ((int)line["ch"]! == channel)
                said[(long)line["ts"]!] = (string)line["body"]!;
            return (string?)line["body"] == "good night";
        });

        int[] times = [.. TalkBook.In("en").Guild.Select(talk => Regex.Replace(Regex.Escape(talk[0][3..]), @"\\{[^}]+}", ".+"))
            .Select(opening => said.Values.Count(line => Regex.IsMatch(line, $"^{opening}$")))];
        Assert.Equal((1, 2), (times.Min(), times.Max()));
    }

    [Fact]
    public async Task TheInhabitantsSpeakAsTheirListenerDoes()
    {
        await using var server = new TestServer();
        await server.Game.Listen();
        foreach (string language in new[] { "en", "de" })
        {
            using var chatter = await Chatter.Join(await server.Client().SignIn(("appLang", language)));
            await chatter.Send(18, "");
            await chatter.ReadUntil(line => (string?)line["ext"]!["name"] != "Wanderer 1");
            await chatter.Send(2, $$"""{"body":"{{language}}","ch":1}""");
            await chatter.ReadUntil(line => (string?)line["body"] == language);
            var spoken = server.Game.Chat.History(realm: 1, channel: 1);
            Assert.Equal([language], spoken.Select(line => line.Language).OfType<string>().Distinct());
            Assert.Contains(spoken, line => line.Text == "en");
            server.Game.Chat.CloseAll();
            server.Clock.Advance(TimeSpan.FromHours(2));
        }
    }

    [Fact]
    public async Task TownsfolkTalkWhileSomebodyListensAndConnectionsCloseOnRequest()
    {
        await using var server = new TestServer();
        await server.Game.Listen();
        using var chatter = await Chatter.Join(await server.Client().SignIn());
        await chatter.Send(18, "");
        await chatter.Read();

        for (int i = 0; i < 20; i++)
            server.Clock.Advance(TimeSpan.FromSeconds(90));
        long end = server.Game.Now.ToUnixTimeSeconds();
        await chatter.ReadUntil(line => (long)line["ts"]! > end - 600);

        server.Game.Chat.CloseAll();
        await Assert.ThrowsAnyAsync<IOException>(() => chatter.ReadUntil(_ => false));
    }

    [Fact]
    public async Task WhoComesBackAfterAWhileFindsATalkThatIsJustOver()
    {
        await using var server = new TestServer();
        await server.Game.Listen();
        for (int visit = 0; visit < 2; visit++)
        {
            using var chatter = await Chatter.Join(await server.Client().SignIn());
            await chatter.Send(18, "");
            long now = server.Game.Now.ToUnixTimeSeconds();
            await chatter.ReadUntil(line => (long)line["ts"]! > now - 60);
            server.Clock.Advance(TimeSpan.FromMinutes(20));
        }
    }

    [Fact]
    public async Task WhoWasInTheChatGetsInAgainAfterTheServersRestart()
    {
        string folder = Directory.CreateTempSubdirectory("valmoor-").FullName;
        JsonObject signIn;
        await using (var server = new TestServer(folder))
            signIn = await server.Client().SignIn();
        await using (var next = new TestServer(folder))
        {
            var address = await next.Game.Listen();
            (signIn["chat"]!["serverInfo"]!["host"], signIn["chat"]!["serverInfo"]!["port"]) = (address.ChatHost, address.ChatPort);
            using var chatter = await Chatter.Join(signIn);
            Assert.True(await chatter.IsLetIn());
        }

        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public async Task APlayersOldestConnectionMakesRoomForANewOne()
    {
        await using var server = new TestServer();
        await server.Game.Listen();
        var signIn = await server.Client().SignIn();
        var chatters = new List<Chatter>();
        for (int i = 0; i <= ChatServer.MostOfPlayer; i++)
        {
            chatters.Add(await Chatter.Join(signIn));
            await chatters[^1].Send(18, "");
            await chatters[^1].Read();
        }

        await Assert.ThrowsAnyAsync<IOException>(() => chatters[0].ReadUntil(_ => false));
        await chatters[1].Send(2, """{"body":"still here","ch":1}""");
        await chatters[^1].ReadUntil(line => (string?)line["body"] == "still here");
        chatters.ForEach(chatter => chatter.Dispose());
    }

    [Fact]
    public async Task ConnectionsThatSayNothingMakeRoomInAFullChat()
    {
        await using var server = new TestServer();
        var address = await server.Game.Listen();
        var signIn = await server.Client().SignIn();
        using var early = await Chatter.Join(signIn);
        Assert.True(await early.IsLetIn());
        var silent = new List<TcpClient>();
        for (int i = 0; i < ChatServer.MostVisitors; i++)
            silent.Add(new TcpClient(address.ChatHost, address.ChatPort));

        using var late = await Chatter.Join(signIn);
        Assert.True(await late.IsLetIn());
        await late.Send(2, """{"body":"so quiet here","ch":1}""");
        await early.ReadUntil(line => (string?)line["body"] == "so quiet here");
        silent.ForEach(client => client.Dispose());
    }

    private sealed class Chatter : IDisposable
    {
        private readonly TcpClient tcp = new();
        private StreamReader reader = StreamReader.Null;

        public static async Task<Chatter> Join(JsonObject signIn)
        {
            var chatter = new Chatter();
            var place = signIn["chat"]!["serverInfo"]!;
            await chatter.tcp.ConnectAsync((string)place["host"]!, (int)place["port"]!);
            chatter.reader = new StreamReader(chatter.tcp.GetStream());
            await chatter.Write((string)signIn["chat"]!["signMsg"]!);
            return chatter;
        }

        public Task Send(int type, string payload) =>
            Write($$"""{"type":{{type}}, "data":"{{Convert.ToBase64String(Encoding.UTF8.GetBytes(payload))}}"}""");

        /// <summary>The server's first frame says so.</summary>
        public async Task<bool> IsLetIn()
        {
            try
            {
                return await reader.ReadLineAsync() != null;
            }
            catch (IOException)
            {
                return false;
            }
        }

        public async Task<JsonObject> Read()
        {
            using var patience = new CancellationTokenSource(TimeSpan.FromMinutes(1));
            while (true)
            {
                var frame = JsonNode.Parse(await reader.ReadLineAsync(patience.Token) ?? throw new EndOfStreamException())!;
                if ((int)frame["type"]! == 2)
                    return (JsonObject)JsonNode.Parse(Convert.FromBase64String((string)frame["data"]!))!;
            }
        }

        public async Task<long> ReadUntil(Func<JsonObject, bool> found)
        {
            while (true)
            {
                var line = await Read();
                if (found(line))
                    return (long)line["ts"]!;
            }
        }

        public void Dispose() => tcp.Dispose();

        private Task Write(string line) => tcp.GetStream().WriteAsync(Encoding.UTF8.GetBytes(line + "\r\n")).AsTask();
    }
}
