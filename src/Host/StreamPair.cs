using System.IO.Pipelines;

namespace Host;

/// <summary>Two ends of one line: what is written to one is read from the other.</summary>
internal sealed class StreamPair(Stream input, Stream output, StreamPair.Traffic traffic) : Stream
{
    /// <summary>Bytes of the last read. They count as dealt with when the reader asks for more.</summary>
    private int inHand;

    private bool isClosed;

    /// <summary>Both ends have dealt with all that was written, or both are closed.</summary>
    public bool IsAtRest => Volatile.Read(ref traffic.ClosedEnds) switch
    {
        0 => Volatile.Read(ref traffic.Bytes) == 0,
        1 => false,
        _ => true,
    };

    public override bool CanRead => true;

    public override bool CanWrite => true;

    public override bool CanSeek => false;

    public override long Length => throw new NotSupportedException();

    public override long Position
    {
        get => throw new NotSupportedException();
        set => throw new NotSupportedException();
    }

    public static (StreamPair One, StreamPair Other) Make()
    {
        var there = new Pipe();
        var back = new Pipe();
        var traffic = new Traffic();
        return (new(back.Reader.AsStream(), there.Writer.AsStream(), traffic), new(there.Reader.AsStream(), back.Writer.AsStream(), traffic));
    }

    public override int Read(byte[] buffer, int offset, int count) => throw new NotSupportedException();

    public override async ValueTask<int> ReadAsync(Memory<byte> buffer, CancellationToken stop = default)
    {
        Interlocked.Add(ref traffic.Bytes, -inHand);
        return inHand = await input.ReadAsync(buffer, stop).ConfigureAwait(false);
    }

    public override void Write(byte[] buffer, int offset, int count) => throw new NotSupportedException();

    public override ValueTask WriteAsync(ReadOnlyMemory<byte> buffer, CancellationToken stop = default)
    {
        Interlocked.Add(ref traffic.Bytes, buffer.Length);
        return output.WriteAsync(buffer, stop);
    }

    public override void Flush() => output.Flush();

    public override Task FlushAsync(CancellationToken stop) => output.FlushAsync(stop);

    public override long Seek(long offset, SeekOrigin origin) => throw new NotSupportedException();

    public override void SetLength(long value) => throw new NotSupportedException();

    protected override void Dispose(bool disposing)
    {
        if (!Interlocked.Exchange(ref isClosed, true))
            Interlocked.Increment(ref traffic.ClosedEnds);
        input.Dispose();
        output.Dispose();
        base.Dispose(disposing);
    }

    /// <summary>What the two ends share.</summary>
    internal sealed class Traffic
    {
        public int Bytes;
        public int ClosedEnds;
    }
}
