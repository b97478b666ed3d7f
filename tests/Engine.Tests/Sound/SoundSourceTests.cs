namespace Engine.Tests.Sound;

public sealed class SoundSourceTests : WorldTest
{
    private const short Loud = 16000;
    private const float Level = Loud / 32768f;

    private readonly SoundSource source;

    public SoundSourceTests()
    {
        Root.SetParent(World.Root);
        source = Root.Add<SoundSource>();
        source.Clip = Steady(0.1);
    }

    [Fact]
    public void WithoutADeviceSoundsTakeTheirTimeByTheFrames()
    {
        source.Play();
        Frames(2);
        Assert.True(source.IsPlaying);
        Assert.Equal(2 / 30.0, source.Time, 3);

        Frames(2);
        Assert.False(source.IsPlaying);

        source.Loop = true;
        source.Play();
        Frames(4);
        Assert.True(source.IsPlaying);
        Assert.Equal(1 / 30.0, source.Time, 3);
    }

    [Fact]
    public void PauseHoldsThePlaceAndStopForgetsIt()
    {
        source.Play();
        Frames();
        source.Pause();
        Frames(5);
        Assert.False(source.IsPlaying);
        Assert.Equal(1 / 30.0, source.Time, 3);

        source.Resume();
        Frames();
        Assert.True(source.IsPlaying);
        Assert.Equal(2 / 30.0, source.Time, 3);

        source.Stop();
        source.Resume();
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void AMissingClipIsSilent()
    {
        source.Clip = null;
        source.Play();
        source.Pause();
        source.Resume();
        Assert.False(source.IsPlaying);
        Assert.Equal(0, Loudest(Hear(0.05)));
    }

    [Fact]
    public void ADestroyedSourceFallsSilent()
    {
        source.Loop = true;
        source.Play();
        Hear(0.01);
        Root.DestroyNow();
        Hear(0.01);
        Assert.Equal(0, Loudest(Hear(0.01)));
    }

    [Fact]
    public void ADeviceHearsTheClipInBothEarsUntilItsEnd()
    {
        source.Play();
        float[] heard = Hear(0.2);
        Assert.All(heard[..8800], sample => Assert.Equal(Level, sample, 4));
        Assert.All(heard[8820..], sample => Assert.Equal(0, sample));
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void LoudnessNeverJumps()
    {
        source.Loop = true;
        source.Play();
        var heard = new List<float>(Hear(0.03));
        Action[] changes =
            [source.Pause, source.Resume, () => source.Mute = true, () => source.Mute = false, () => source.Volume = 0.2f, source.Stop];
        foreach (var change in changes)
        {
            change();
            heard.AddRange(Hear(0.03));
        }

        float jump = heard.Skip(2).Zip(heard, (next, last) => Math.Abs(next - last)).Max();
        Assert.InRange(jump, 0, 0.01);
        Assert.Equal(0, heard[^1]);
    }

    [Fact]
    public void AMutedSourceGoesOn()
    {
        source.Clip = Steady(1);
        source.Mute = true;
        source.Play();
        Assert.Equal(0, Loudest(Hear(0.5)));
        Assert.Equal(0.5, source.Time, 3);
    }

    [Fact]
    public void ManySoundsAtOnceStayWithinTheRange()
    {
        for (int i = 0; i < 30; i++)
        {
            var other = Root.Add<SoundSource>();
            other.Clip = source.Clip;
            other.Play();
        }

        Assert.InRange(Loudest(Hear(0.05)), 0.9, 1);
    }

    [Fact]
    public void AClipStillBeingMadeStartsWhenItIsReady()
    {
        using var go = new ManualResetEventSlim();
        source.Clip = new SoundClip("slow", 1, 441, () =>
        {
            go.Wait();
            return Enumerable.Repeat(Loud, 441).ToArray();
        });
        source.Play();
        Assert.Equal(0, Loudest(Hear(0.05)));
        Assert.True(source.IsPlaying);

        go.Set();
        _ = source.Clip.Samples;
        Assert.Equal(Level, Hear(0.05)[0], 4);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void AClipThatCannotBeMadeIsSilentAndLogged()
    {
        source.Clip = new SoundClip("broken", 2, 441, () => throw new InvalidOperationException("no recipe"));
        Assert.Equal(882, source.Clip.Samples.Length);
        source.Play();
        Assert.Equal(0, Loudest(Hear(0.05)));
        Assert.Contains("broken", Assert.Single(Errors));
        Errors.Clear();
    }

    private static SoundClip Steady(double seconds) =>
        new("steady", 1, Enumerable.Repeat(Loud, (int)(seconds * SoundClip.Rate)).ToArray());

    private static float[] Hear(double seconds)
    {
        float[] heard = new float[(int)(seconds * SoundClip.Rate) * 2];
        Mixer.Fill(heard);
        return heard;
    }

    private static float Loudest(float[] heard) => heard.Max(Math.Abs);
}
