using System.Buffers.Binary;
using System.Text;

namespace Game.Base.Net;

// What can be written and read, and the same conversions for arrays.
public partial class ZByteStream
{
    public static readonly Endian SysEndian = BitConverter.IsLittleEndian ? Endian.LITTLE_ENDIAN : Endian.BIG_ENDIAN;

    public static byte[] ConvertToByte(int v, Endian endian) => new ZByteStream(sizeof(int)) { Endian = endian }.Write(v).BytesArray;

    public static byte[] ConvertToByte(short v, Endian endian) => new ZByteStream(sizeof(short)) { Endian = endian }.Write(v).BytesArray;

    /// <summary>Turns the bytes in the array around when they aren't in the machine's order.</summary>
    public static int ReadInt(byte[] src, Endian endian)
    {
        if (endian != SysEndian)
            RevertByte(src, 0, sizeof(int));
        return BitConverter.ToInt32(src);
    }

    /// <inheritdoc cref="ReadInt(byte[], Endian)"/>
    public static short ReadShort(byte[] src, Endian endian)
    {
        if (endian != SysEndian)
            RevertByte(src, 0, sizeof(short));
        return BitConverter.ToInt16(src);
    }

    public static void RevertByte(byte[] src, int offset = 0, int count = -1) =>
        Array.Reverse(src, offset, count < 0 ? src.Length - offset : count);

    public static string ConvertByteToHexString(byte[] src, int offset, int count) =>
        string.Concat(src.Skip(offset).Take(count).Select(one => $" {one:X2}"));

    public static string ConvertByteToString(byte[] src, int offset, int count) => Encoding.UTF8.GetString(src, offset, count);

    public byte ReadByte() => Take(1)[0];

    public short ReadShort() => Endian == Endian.BIG_ENDIAN
        ? BinaryPrimitives.ReadInt16BigEndian(Take(sizeof(short)))
        : BinaryPrimitives.ReadInt16LittleEndian(Take(sizeof(short)));

    public int ReadInt() => Endian == Endian.BIG_ENDIAN
        ? BinaryPrimitives.ReadInt32BigEndian(Take(sizeof(int)))
        : BinaryPrimitives.ReadInt32LittleEndian(Take(sizeof(int)));

    /// <summary>Some bytes as UTF-8 text, or all that are left.</summary>
    public string ReadString(int len = -1) => Encoding.UTF8.GetString(Take(len < 1 ? ReadableSize : len));

    /// <summary>Fills an array from an offset on, a new one when none is given.</summary>
    public byte[]? ReadByte(byte[]? dest, int offset = 0, int count = -1)
    {
        if (dest == null && count < 1)
            return null;
        dest ??= new byte[offset + count];
        Take(count < 1 ? dest.Length : count).CopyTo(dest.AsSpan(offset));
        return dest;
    }

    public void ReadByteToStream(ZByteStream stream, int n) => Take(n).CopyTo(stream.Room(n));

    public ZByteStream Write(byte v)
    {
        Room(1)[0] = v;
        return this;
    }

    public ZByteStream Write(short v)
    {
        if (Endian == Endian.BIG_ENDIAN)
            BinaryPrimitives.WriteInt16BigEndian(Room(sizeof(short)), v);
        else
            BinaryPrimitives.WriteInt16LittleEndian(Room(sizeof(short)), v);
        return this;
    }

    public ZByteStream Write(int v)
    {
        if (Endian == Endian.BIG_ENDIAN)
            BinaryPrimitives.WriteInt32BigEndian(Room(sizeof(int)), v);
        else
            BinaryPrimitives.WriteInt32LittleEndian(Room(sizeof(int)), v);
        return this;
    }

    /// <summary>The text's bytes alone, without length or end.</summary>
    public ZByteStream Write(string v) => Write(Encoding.UTF8.GetBytes(v));

    public ZByteStream Write(byte[]? src, int offset = 0, int len = -1)
    {
        ReadOnlySpan<byte> added = src == null ? [] : src.AsSpan(offset, len < 0 ? src.Length - offset : len);
        added.CopyTo(Room(added.Length));
        return this;
    }

    /// <summary>What another stream holds, read or not, or only what is unread there. It stays as it is.</summary>
    public ZByteStream Write(ZByteStream bs, bool all = true) => Write(all ? bs.CopyWrittenBytes : bs.CopyUnReadBytes);
}
