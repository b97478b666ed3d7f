using System.Buffers;
using System.IO.Pipelines;
using System.Text;
using System.Threading.Channels;

namespace LocalServer.Chat;

/// <summary>One client's connection to the chat.</summary>
internal sealed class ChatVisitor : IDisposable
{
    private const int LongestLine = 16 * 1024;
    private const int MostWaiting = 200;

    private readonly Stream stream;
    private readonly PipeReader reader;
    private readonly Channel<byte[]> outgoing = Channel.CreateBounded<byte[]>(
        new BoundedChannelOptions(MostWaiting)
        {
            FullMode = BoundedChannelFullMode.DropOldest,
            SingleReader = true,
            // A line is on the stream when Send returns, which hosts with a clock of their own rely on.
            AllowSynchronousContinuations = true,
        });

    public ChatVisitor(Stream stream)
    {
        this.stream = stream;
        reader = PipeReader.Create(stream, new StreamPipeReaderOptions(leaveOpen: true));
        _ = Write();
    }

    public string Uid { get; private set; } = "";

    /// <summary>The realm's own, then the guild's, if any.</summary>
    public int[] Channels { get; private set; } = [];

    public int Realm => Channels[0];

    /// <summary>Tells the earlier connections from the later ones.</summary>
    public int Arrival { get; private set; }

    public void Enter(string uid, int[] channels, int arrival) => (Uid, Channels, Arrival) = (uid, channels, arrival);

    /// <summary>Never waits for a slow client: it loses old lines instead.</summary>
    public void Send(byte[] frame) => outgoing.Writer.TryWrite(frame);

    /// <summary>The next line, or none when the client has gone or writes without end.</summary>
    public async Task<string?> Read()
    {
        while (true)
        {
            var read = await reader.ReadAsync().ConfigureAwait(false);
            var buffer = read.Buffer;
            if (buffer.PositionOf((byte)'\n') is { } end)
            {
                string line = Encoding.UTF8.GetString(buffer.Slice(0, end)).TrimEnd('\r');
                reader.AdvanceTo(buffer.GetPosition(1, end));
                return line;
            }

            reader.AdvanceTo(buffer.Start, buffer.End);
            if (read.IsCompleted || buffer.Length > LongestLine)
                return null;
        }
    }

    public void Dispose()
    {
        outgoing.Writer.TryComplete();
        stream.Dispose();
    }

    private async Task Write()
    {
        try
        {
            await foreach (byte[] frame in outgoing.Reader.ReadAllAsync().ConfigureAwait(false))
                await stream.WriteAsync(frame).ConfigureAwait(false);
        }
        catch (Exception e) when (e is IOException or ObjectDisposedException)
        {
            // Reading ends too and says goodbye.
        }
    }
}
