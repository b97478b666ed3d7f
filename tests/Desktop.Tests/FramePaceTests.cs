namespace Desktop.Tests;

public sealed class FramePaceTests
{
    private double now = 100;
    private readonly FramePace pace;

    public FramePaceTests() => pace = new FramePace(() => now);

    [Fact]
    public void AMinuteHasItsFramesHoweverUnevenTheyAre()
    {
        var random = new Random(1);
        int frames = 0;
        for (double end = now + 60; now < end; frames++)
        {
            now += pace.Wait(false);
            Assert.Equal(Clock.NominalFrame, pace.Begin(false));
            // Each takes 20 ms on average, some far longer than a frame should.
            now += random.NextDouble() < 0.1 ? 0.08 : 0.013;
        }

        Assert.InRange(frames, 1797, 1803);
    }

    [Fact]
    public void AfterAStallOneFrameStandsForTheLostTime()
    {
        pace.Begin(false);
        now += 2;
        Assert.Equal(2, pace.Begin(false), 0.001f);
        Assert.Equal(Clock.NominalFrame, pace.Wait(false), 0.001f);
    }

    [Fact]
    public void HurriedFramesStandForTheTimeThatPassed()
    {
        pace.Begin(true);
        now += 0.01;
        Assert.Equal(0, pace.Wait(true));
        Assert.Equal(0.01f, pace.Begin(true), 0.0001f);
    }

    [Fact]
    public void HurriedFramesDontRunAheadOfTheClockWhenTheWindowWaitsInWholeMilliseconds()
    {
        pace.Begin(true);
        double begin = now, counted = 0;
        for (int frame = 0; frame < 1000; frame++)
        {
            now += 0.0006;
            now += Math.Round(pace.Wait(true) * 1000) / 1000;
            counted += Math.Max(pace.Begin(true), World.ShortestFrame);
        }

        Assert.Equal(now - begin, counted, 0.002);
    }

    [Fact]
    public void SlowDrawingCostsPicturesNotFrames()
    {
        int drawn = 0;
        int frames = 0;
        for (double end = now + 10; now < end; frames++)
        {
            now += pace.Wait(false);
            pace.Begin(false);
            if (!pace.TakesPicture(false))
                continue;
            now += 0.05;
            drawn++;
        }

        Assert.InRange(frames, 295, 305);
        Assert.InRange(drawn, 150, 210);
    }
}
