namespace Game.Tests.Base.Net;

public sealed class ByteStreamTests
{
    [Theory]
    [InlineData(Endian.LITTLE_ENDIAN, " 01 00 00 00 02 00")]
    [InlineData(Endian.BIG_ENDIAN, " 00 00 00 01 00 02")]
    public void NumbersHaveTheirOrder(Endian order, string written)
    {
        var stream = new ZByteStream { Endian = order };
        stream.Write(1).Write((short)2);
        Assert.Equal(written, ZByteStream.ConvertByteToHexString(stream.BytesArray, 0, 6));
        Assert.Equal((1, 2), (stream.ReadInt(), stream.ReadShort()));
        Assert.Equal((0, 0), (stream.CurrentReadOffset, stream.ReadableSize));
        Assert.Equal(7, ZByteStream.ReadInt(ZByteStream.ConvertToByte(7, order), order));
    }

    [Fact]
    public void ItGrowsInDoublingStepsAndKeepsWhatIsUnread()
    {
        var stream = new ZByteStream();
        stream.Write("abcd").Write(new byte[8189]);
        Assert.Equal(16384, stream.BytesArray.Length);
        stream.Write(new byte[30000]);
        Assert.Equal(65536, stream.BytesArray.Length);
        Assert.Equal("ab", stream.ReadString(2));
        Assert.Equal("cd", stream.ReadString(2));
    }

    [Fact]
    public void NoMoreIsTakenThanThereIs()
    {
        var stream = new ZByteStream([]);
        stream.Write("abcd");
        Assert.Throws<ArgumentOutOfRangeException>(() => stream.ReadByte(null, 0, 5));
        Assert.Equal((4, 0), (stream.DeleteBytes(10), stream.ReadableSize));
    }
}
