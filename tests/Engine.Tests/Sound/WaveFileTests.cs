namespace Engine.Tests.Sound;

public sealed class WaveFileTests
{
    private static readonly byte[] File = WaveFile.Write(new SoundClip("a", 2, [1, -2, 3, -4, short.MaxValue, short.MinValue]));

    [Fact]
    public void WhatIsWrittenCanBeRead()
    {
        var clip = WaveFile.Read("b", File);
        Assert.Equal((2, 3), (clip.Channels, clip.Frames));
        Assert.Equal([1, -2, 3, -4, short.MaxValue, short.MinValue], clip.Samples.ToArray());
    }

    [Fact]
    public void ACutFilePlaysItsWholeFrames() => Assert.Equal(2, WaveFile.Read("b", File.AsSpan(0, File.Length - 3)).Frames);

    [Theory]
    [InlineData(0, 0)]
    [InlineData(8, 'X')]
    [InlineData(20, 3)]
    [InlineData(22, 6)]
    [InlineData(25, 0)]
    [InlineData(34, 8)]
    [InlineData(36, 'X')]
    public void OtherFilesAreRefused(int at, byte value)
    {
        byte[] other = [.. File];
        other[at] = value;
        Assert.Throws<InvalidDataException>(() => WaveFile.Read("b", other));
    }
}
