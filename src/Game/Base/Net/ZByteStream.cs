using System.Text;

namespace Game.Base.Net;

/// <summary>
/// Bytes that are written at one end and read at the other. Once all are read it starts over at the front, so that a
/// buffer that is emptied again and again never grows.
/// </summary>
public sealed partial class ZByteStream
{
    private const int UsualSize = 8192;

    private byte[] bits;
    private int writeIdx;
    private int readIdx;
    private int _overCap;
    private int nextGrowth;

    public ZByteStream(int cap = UsualSize) : this(new byte[cap < 1 ? UsualSize : cap]) => writeIdx = 0;

    public ZByteStream(MemoryStream stream) : this(stream.ToArray())
    {
    }

    /// <summary>Takes over the array itself, all of it written.</summary>
    public ZByteStream(byte[] bytes)
    {
        bits = bytes;
        writeIdx = bytes.Length;
        overCap = bytes.Length;
    }

    /// <summary>The order of bytes in the numbers that are written and read.</summary>
    public Endian Endian { get; set; } = Endian.LITTLE_ENDIAN;

    /// <summary>How much it grows the next time it is full; each time it is twice as much.</summary>
    public int overCap
    {
        get => _overCap;
        set => _overCap = nextGrowth = value;
    }

    /// <summary>All of the storage, spare room included.</summary>
    public byte[] BytesArray => bits;

    public byte[] CopyUnReadBytes => bits[readIdx..writeIdx];

    public byte[] CopyWrittenBytes => bits[..writeIdx];

    public int CurrentReadOffset => readIdx;

    public int ReadableSize => writeIdx - readIdx;

    public void SetReadStart(int n = 0) => readIdx = n;

    public void SetWriteStart(int n) => writeIdx = n;

    public void ReadSkip(int n) => Take(n);

    /// <summary>Leaves room that keeps whatever was there.</summary>
    public void WriteSkip(int n) => Room(n);

    /// <summary>Drops unread bytes from the end and gives their number.</summary>
    public int DeleteBytes(int n)
    {
        int dropped = Math.Min(n, ReadableSize);
        writeIdx -= dropped;
        return dropped;
    }

    public void Reset() => readIdx = writeIdx = 0;

    public override string ToString() => Encoding.UTF8.GetString(bits, readIdx, ReadableSize);

    public void DebugPrint() => ZDebug.Log(
        "ZByteStream Debug Print: startIndex:{0} readIndex:{1} writeIndex:{2} SystemEndian:{3}\nHEX:\n{4}",
        0, readIdx, writeIdx, SysEndian, ConvertByteToHexString(bits, 0, writeIdx));

    /// <summary>The next bytes, which count as read from now on.</summary>
    private ReadOnlySpan<byte> Take(int count)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan(count, ReadableSize);
        ReadOnlySpan<byte> taken = bits.AsSpan(readIdx, count);
        readIdx += count;
        if (readIdx == writeIdx)
            Reset();
        return taken;
    }

    /// <summary>Room for the next bytes, which count as written from now on.</summary>
    private Span<byte> Room(int count)
    {
        int size = bits.Length;
        while (writeIdx + count > size)
        {
            // What began empty has no size to grow by.
            nextGrowth = Math.Max(nextGrowth, 1);
            size += nextGrowth;
            nextGrowth *= 2;
        }

        if (size > bits.Length)
            Array.Resize(ref bits, size);
        writeIdx += count;
        return bits.AsSpan(writeIdx - count, count);
    }
}
