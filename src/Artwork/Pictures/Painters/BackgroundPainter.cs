using Artwork.Pictures.Scenes;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A place composed of named layers. Without a sky or a wall it stays see-through, for scenes that move in depth.</summary>
internal sealed class BackgroundPainter : Painter
{
    private static readonly string[] UsualParts = ["sky", "stars", "moon", "mountains", "hills", "mist", "ground"];

    protected override SKSizeI UsualSize => new(1280, 720);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var look = subject.Look;
        float hue = look.Hue ?? Mood.UsualHue;
        // Layers of one place share the part of their name before the last "_", and with it their hills and stars.
        string place = subject.Name.LastIndexOf('_') is > 0 and var at ? subject.Name[..at] : subject.Name;
        var scene = new Scene(canvas, size, Mood.Of(hue), Subject.SeedOf(place) + (int)hue);
        SceneParts.Draw(scene, look.Parts.Count > 0 ? look.Parts : UsualParts);
    }
}
