using System.Net.Sockets;
using System.Text;
using Game.Tests.Server;

namespace Game.Tests.Asleep.Sockets;

public sealed class SocketTests : IDisposable
{
    private readonly GameHost host = new();
    private readonly TestPort port = new();
    private readonly Handler handler = new();
    private readonly ZSocket<StringBuilder> socket = new() { packMgr = new Packs() };

    public SocketTests() => socket.handler = handler;

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task PacksComeWholeAndAnUnfinishedOneEndsWithItsConnection(bool sendsAtOnce)
    {
        socket.UseSyncSend = sendsAtOnce;
        socket.Connect("localhost", port.Port);
        Until(() => handler.Heard.Contains("Connected"));
        socket.Send("hello");
        using (var other = await port.Accept("hello"))
        {
            // Three packs in two pieces, one of them empty, and the beginning of a fourth.
            await other.GetStream().WriteAsync(new byte[] { 2, (byte)'a' });
            await other.GetStream().WriteAsync(new byte[] { (byte)'b', 0, 1, (byte)'c', 9, (byte)'x' });
            Until(() => handler.Heard.Count == 5);
        }

        Until(() => handler.Heard.Contains("Disconnected"));
        Assert.Equal(["Connecting", "Connected", "ab", "", "c", "Disconnecting", "Disconnected"], handler.Heard);
        Assert.Equal(ZSocketStatus.None, socket.LastCloseReason);

        handler.Heard.Clear();
        socket.Connect();
        Until(() => handler.Heard.Contains("Connected"));
        socket.Send("again");
        using var next = await port.Accept("again");
        await next.GetStream().WriteAsync(new byte[] { 1, (byte)'d' });
        Until(() => handler.Heard.Contains("d"));
    }

    [Fact]
    public void AServerOutOfReachIsTold()
    {
        int closed = port.Port;
        port.Dispose();
        socket.Connect("localhost", closed);
        Until(() => handler.Heard.Contains("Disconnected"));
        Assert.Equal(["Connecting", "Disconnected", "Disconnecting", "error"], handler.Heard.Order(StringComparer.Ordinal));
        Assert.Equal(ZSocketStatus.ServerDown, socket.LastCloseReason);
    }

    [Fact]
    public void ItCanWaitBeforeItConnects()
    {
        socket.Connect("localhost", port.Port, 3);
        host.Step(2);
        Assert.Equal(["WaitingConnect"], handler.Heard);
        socket.Connect(0.5f);
        host.Step(0.6f);
        Assert.Equal("Connecting", handler.Heard[1]);
    }

    [Theory]
    [InlineData("host:80", true)]
    [InlineData("host", false)]
    [InlineData(" :80", false)]
    public void AServerHasANameAndAPort(string text, bool isValid) => Assert.Equal(isValid, new ZSEndPoint(text).isValid);

    public void Dispose()
    {
        socket.Close();
        port.Dispose();
        host.Dispose();
    }

    private void Until(Func<bool> condition) => Assert.True(SpinWait.SpinUntil(
        () =>
        {
            host.Step();
            return condition();
        },
        TimeSpan.FromMinutes(1)));

    /// <summary>A byte for the length, then the text.</summary>
    private sealed class Packs() : ZBasePackMgr<StringBuilder>(2, Endian.BIG_ENDIAN)
    {
        protected override void ZPostInit() => pstatusMgr.SetStepSize(1, 0);

        protected override int DecodePackWithStep(int step)
        {
            if (step == 0)
                pstatusMgr.SetStepSize(byteStream.ReadByte());
            else if (pstatusMgr.GetStepSize() > 0)
                curPack!.Append(byteStream.ReadString(pstatusMgr.GetStepSize()));
            return 1;
        }
    }

    private sealed class Handler : IActionHandler
    {
        public List<string> Heard { get; } = [];

        public void handleAction(string actionName, object? data = null, object? sender = null) =>
            Heard.Add(data is Exception ? "error" : data!.ToString()!);
    }
}
