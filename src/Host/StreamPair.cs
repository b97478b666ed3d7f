using System.IO.Pipelines;

namespace Host;

/// <summary>Two ends of one line: what is written to one is read from the other.</summary>
internal sealed class StreamPair(Stream input, Stream output) : Stream
{
    public override bool CanRead => true;

    public override bool CanWrite => true;

    public override bool CanSeek => false;

    public override long Length => throw new NotSupportedException();

    public override long Position
    {
        get => throw new NotSupportedException();
        set => throw new NotSupportedException();
    }

    public static (Stream One, Stream Other) Make()
    {
        var there = new Pipe();
        var back = new Pipe();
        return (new StreamPair(back.Reader.AsStream(), there.Writer.AsStream()), new StreamPair(there.Reader.AsStream(), back.Writer.AsStream()));
    }

    public override int Read(byte[] buffer, int offset, int count) => input.Read(buffer, offset, count);

    public override ValueTask<int> ReadAsync(Memory<byte> buffer, CancellationToken stop = default) => input.ReadAsync(buffer, stop);

    public override void Write(byte[] buffer, int offset, int count) => output.Write(buffer, offset, count);

    public override ValueTask WriteAsync(ReadOnlyMemory<byte> buffer, CancellationToken stop = default) => output.WriteAsync(buffer, stop);

    public override void Flush() => output.Flush();

    public override Task FlushAsync(CancellationToken stop) => output.FlushAsync(stop);

    public override long Seek(long offset, SeekOrigin origin) => throw new NotSupportedException();

    public override void SetLength(long value) => throw new NotSupportedException();

    protected override void Dispose(bool disposing)
    {
        input.Dispose();
        output.Dispose();
        base.Dispose(disposing);
    }
}
