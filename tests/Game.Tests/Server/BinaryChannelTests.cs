using System.Text;

namespace Game.Tests.Server;

public sealed class BinaryChannelTests : IDisposable
{
    private readonly GameHost host = new();
    private readonly List<string> sent = [];

    [Theory]
    [InlineData("""{"code":5}""", 5, 0)]
    [InlineData("", 0, 1)]
    [InlineData("0", 0, 2)]
    [InlineData("no record", 0, 3)]
    public void AMessageBeginsWithWhatTheServerMustRead(string answer, int reply, int failure)
    {
        var channel = Open(answer);
        int replied = 0;
        int failed = 0;
        var parameters = new Dictionary<string, string> { ["x"] = "1", ["action"] = "ä", ["mobileId"] = "m" };
        channel.Send<BaseVO>("p", parameters, got => replied = got.code, error => (failed = ((ErrorVO)error).code) > 0);
        host.Step();
        host.Step();
        Assert.Equal((reply, failure), (replied, failed));
        Assert.Equal("{\"mobileId\":\"m\",\"action\":\"ä\"}\n" + Shift.By("{\"x\":\"1\"}", 1), Assert.Single(sent));
        Assert.Equal(["x"], parameters.Keys);
    }

    [Fact]
    public void ASenderMayWriteTheWholeMessage()
    {
        var channel = Open("""{"code":5}""");
        int replied = 0;
        var request = channel.createRequest<BaseVO>("p", got => replied = got.code);
        request.writer.Write("whole"u8);
        channel.commitRequest(request);
        host.Step();
        host.Step();
        Assert.Equal((5, "whole"), (replied, Assert.Single(sent)));
    }

    [Fact]
    public void ChannelsAreHandedOutOnce()
    {
        Assert.Equal([0, 1, 2, 3, 4, 5, 6, 7, 8, 9, -1], Enumerable.Range(0, 11).Select(_ => ZFEncrypt.ApplyChannel()));
        ZFEncrypt.ResetAllChannel();
        Assert.Equal(0, ZFEncrypt.ApplyChannel());
    }

    public void Dispose()
    {
        Web.Transport = new HttpTransport();
        host.Dispose();
    }

    private DServerBinaryConnection Open(string answer)
    {
        Web.Transport = new Transport(sent, answer);
        ZFEncrypt.Cipher = new Shift();
        var channel = DServerBinaryConnection.instance;
        channel.container = new ViewObject("host", World.Root).Add<FPSDisplay>();
        channel.apiServer = "https://game.test/";
        channel.globalErrorCallBack = _ => false;
        return channel;
    }

    /// <summary>Moves every byte by one; reads "0" as nothing.</summary>
    private sealed class Shift : IMessageCipher
    {
        public static string By(string text, int distance) => string.Concat(text.Select(c => (char)(c + distance)));

        public void SetSeed(int channel, int seed) { }

        public int Encode(int channel, ReadOnlySpan<byte> source, Span<byte> destination) => Move(source, destination, 1);

        public int Decode(int channel, ReadOnlySpan<byte> source, Span<byte> destination) =>
            source.SequenceEqual("1"u8) ? 0 : Move(source, destination, -1);

        private static int Move(ReadOnlySpan<byte> source, Span<byte> destination, int distance)
        {
            for (int i = 0; i < source.Length; i++)
                destination[i] = (byte)(source[i] + distance);
            return source.Length;
        }
    }

    private sealed class Transport(List<string> sent, string answer) : IWebTransport
    {
        public Task<WebAnswer> Send(WebCall call, Action<long, long?> received, CancellationToken stop)
        {
            sent.Add(Encoding.UTF8.GetString(call.Body!));
            return Task.FromResult(new WebAnswer(200, Encoding.UTF8.GetBytes(Shift.By(answer, 1))));
        }
    }
}
