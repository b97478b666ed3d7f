namespace Tools.Bench;

/// <summary>A frame with every kind of widget at work, some of them always moving: step and drawing together, without a GPU.</summary>
internal sealed class GalleryFrame : Figure
{
    public override string Name => "gallery_frame";

    public override bool StartsGame => true;

    public override double Measure()
    {
        using var host = GameHost.ForViews(Screen.Width, Screen.Height);
        host.Show("Views/Gallery");
        using var frames = new DrawnFrames(host);
        return Samples.MedianOf(200, frames.Next);
    }
}
