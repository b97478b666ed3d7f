namespace Tools.Bench;

/// <summary>Bytes allocated by a frame in which nothing moves but which is drawn all the same.</summary>
internal sealed class StillScreenGarbage : Figure
{
    public override string Name => "still_screen_garbage";

    public override string Unit => "bytes";

    public override double? Most => 0;

    public override bool IsExact => true;

    public override double Measure()
    {
        Pictures.Source = new BenchPictures();
        using var stage = new Stage();
        for (int i = 0; i < 5; i++)
            SampleView.Build(stage.Corner);
        // Long enough for the runtime to have compiled all code for good.
        for (int i = 0; i < 200; i++)
            stage.Frame();
        Thread.Sleep(200);
        for (int i = 0; i < 50; i++)
            stage.Frame();
        var samples = new List<long>();
        for (int i = 0; i < 51; i++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            stage.Frame();
            samples.Add(GC.GetAllocatedBytesForCurrentThread() - before);
        }

        samples.Sort();
        return samples[samples.Count / 2];
    }
}
