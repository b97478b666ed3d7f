using Tour;

namespace Tools.Bench;

/// <summary>A frame of a stop of the tour while nobody touches it: step and drawing together, without a GPU.</summary>
internal abstract class StopFrame(string name) : GameFrame
{
    private const int Frames = 300;

    public sealed override double Measure()
    {
        var stop = Stop.Find(name)!;
        using var visit = Visit.Begin(new TourOptions(), stop);
        visit.GoTo(stop);
        using var frames = new DrawnFrames(visit.Game);
        return Samples.MedianOf(Frames, frames.Next);
    }
}
