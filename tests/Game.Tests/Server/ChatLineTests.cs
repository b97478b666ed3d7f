using System.Net.Sockets;
using System.Text;
using LocalServer;

namespace Game.Tests.Server;

/// <summary>The chat's connection over real sockets.</summary>
public sealed class ChatLineTests : IDisposable
{
    private readonly TestPort port = new();
    private readonly List<string> heard = [];
    private readonly Reports reports = new();
    private readonly ZFSocketConnection connection;
    private int disconnections;

    public ChatLineTests()
    {
        Connections.Open = Connections.OpenSocket;
        connection = new ZFSocketConnection { firstProcessSocketData = data => $"{data.type}{data.data}", reporter = reports };
        connection.OnSocketData += (_, message) => heard.Add((string)message.Data);
        connection.Disconnected += (_, _) => disconnections++;
    }

    [Fact]
    public async Task LinesArriveHoweverTheyAreCut()
    {
        using var other = await Join();
        await Write(other, Line("a") + Line("b") + "\r\n" + Line("c")[..9]);
        await Write(other, Line("c")[9..] + "no record\r\n" + Line("d").Replace("\r", "\r\r") + Line("e"));
        Expect("2a", "2b", "2c", "2d", "2e");
        Assert.Equal("JSON_INVALID", Assert.Single(reports.Types));
        Assert.True(connection.Check());
    }

    [Fact]
    public async Task AnUnfinishedLineIsForgottenWithItsConnection()
    {
        using (var other = await Join())
            await Write(other, Line("a") + Line("lost")[..12]);
        Expect("2a");
        Until(() => !connection.ready);
        Assert.False(connection.Check());
        Assert.Equal(1, disconnections);

        using var next = await port.Accept("hello");
        await Write(next, Line("b"));
        Expect("2b");
    }

    [Fact]
    public async Task ALineWithoutEndEndsTheConnection()
    {
        using var other = await Join();
        await Assert.ThrowsAnyAsync<IOException>(async () =>
        {
            while (true)
                await Write(other, new string('x', 100_000));
        });
        Until(() => !connection.ready);
        Assert.Equal("SOCKET_ERROR", Assert.Single(reports.Types));
    }

    [Fact]
    public async Task WhatAnOldConnectionStillSaysIsNotHeard()
    {
        using var old = await Join();
        connection.Close();
        connection.Connect();
        using var next = await port.Accept("hello");
        try
        {
            await Write(old, Line("late"));
        }
        catch (IOException)
        {
            // Closed already, which is as good.
        }

        await Write(next, Line("a"));
        Expect("2a");
        Assert.True(connection.ready);
    }

    [Fact]
    public async Task ALookUpThatHangsHoldsNobodyUp()
    {
        var stuck = new TaskCompletionSource<Stream>();
        using var release = new ManualResetEventSlim();
        using var asked = new ManualResetEventSlim();
        Connections.Open = (_, _, _) =>
        {
            asked.Set();
            release.Wait();
            return stuck.Task;
        };
        connection.Connect("nowhere", 1, "hello");
        Assert.False(connection.ready);
        asked.Wait();

        Connections.Open = Connections.OpenSocket;
        connection.Close();
        using var next = await Join();
        // The old attempt succeeds after all, when nobody wants it any more.
        var late = new MemoryStream();
        stuck.SetResult(late);
        release.Set();
        Until(() => !late.CanWrite);
        await Write(next, Line("a"));
        Expect("2a");
    }

    [Fact]
    public async Task OfManyLinesTheNewestWait()
    {
        using var other = await Join();
        int seen = 0;
        connection.OnSocketDataImmediate += (_, _) => Interlocked.Increment(ref seen);
        await Write(other, string.Concat(Enumerable.Range(0, 25).Select(i => Line($"{i}"))));
        Until(() => Volatile.Read(ref seen) == 25);
        Expect([.. Enumerable.Range(4, 21).Select(i => $"2{i}")]);
    }

    [Fact]
    public async Task TheGamesOwnChatAnswers()
    {
        await using var server = new GameServer(new ServerOptions { Seed = 1, Log = _ => { } });
        await server.Listen();
        var form = new RequestForm([new("action", "UserService.signin"), new("mobileId", "device"), new("gameVersion", "9.9.9")]);
        form.Sign(server.SignatureKey);
        byte[] reply = (await server.Answer(form.ToBytes()))!;
        var chat = Json.Read<UserVO>(Encoding.UTF8.GetString(reply))!.chat!;

        var model = new ZFSocketProxy();
        var own = model.creatAndGetZFSocket();
        string said = "";
        own.firstProcessSocketData = data => data.type == ChatMessageType.TYPE_CHAT_MESSAGE
            ? Json.Read<ChatMessageVO>(Encoding.UTF8.GetString(Convert.FromBase64String(data.data!)))
            : null;
        own.OnSocketData += (_, message) => said += ((ChatMessageVO)message.Data).body;
        own.Connect(chat.serverInfo!.host!, chat.serverInfo.port, chat.signMsg!);
        Until(() => own.ready);
        model.sendChatMessage("Grüße😀!", 1);
        Until(() =>
        {
            model.ProcessDataQueue();
            // The townsfolk may have a word to say as well.
            return said.Contains("Grüße!", StringComparison.Ordinal);
        });
        own.Close();
        model.removeZFSocket();
    }

    public void Dispose()
    {
        connection.Close();
        port.Dispose();
        Connections.Open = Connections.OpenSocket;
    }

    private static string Line(string data) => $$"""{"type":2, "data":"{{data}}"}""" + "\r\n";

    private static async Task Write(TcpClient client, string text) => await client.GetStream().WriteAsync(Encoding.UTF8.GetBytes(text));

    private static void Until(Func<bool> condition) => Assert.True(SpinWait.SpinUntil(condition, TimeSpan.FromMinutes(1)));

    private async Task<TcpClient> Join()
    {
        connection.Connect("localhost", port.Port, "hello");
        var other = await port.Accept("hello");
        Until(() => connection.ready);
        return other;
    }

    /// <summary>The messages arrive, in this order and none besides.</summary>
    private void Expect(params string[] messages)
    {
        heard.Clear();
        Until(() =>
        {
            connection.ProcessDataQueue();
            return heard.Count >= messages.Length;
        });
        connection.ProcessDataQueue();
        Assert.Equal(messages, heard);
    }

    private sealed class Reports : IReporter
    {
        public List<string> Types { get; } = [];

        public void ReportErrorToServer(string message, string type) => Types.Add(type);
    }
}
