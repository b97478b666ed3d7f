using SkiaSharp;

namespace Tools.Bench;

/// <summary>A frame with every kind of widget at work, some of them always moving: step and drawing together, without a GPU.</summary>
internal sealed class GalleryFrame : Figure
{
    public override string Name => "gallery_frame";

    public override bool StartsGame => true;

    public override double Measure()
    {
        using GameHost host = GameHost.ForViews(Screen.Width, Screen.Height);
        host.Show("Views/Gallery");
        using SKSurface surface = SKSurface.Create(new SKImageInfo(Screen.Width, Screen.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        return Samples.MedianOf(200, () =>
        {
            host.Step();
            Display.Draw(surface.Canvas, Screen.Width, Screen.Height);
        });
    }
}
