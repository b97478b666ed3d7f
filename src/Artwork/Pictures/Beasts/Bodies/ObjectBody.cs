using Artwork.Pictures.Figures;
using SkiaSharp;
using Layers = Artwork.Pictures.People.Layers;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>An outline that is a mere thing elsewhere, and has a face here.</summary>
internal sealed class ObjectBody(Beast beast, SKColor own) : IBeastBody
{
    private const float Size = 100;

    private SKRect bounds;

    public float Foot => Size;

    public void Add(Layers layers)
    {
        var outline = Glyphs.Get(beast.Name).TightBounds;
        float scale = Size / MathF.Max(outline.Width, outline.Height);
        bounds = new SKRect(-outline.Width * scale / 2, Size - outline.Height * scale, outline.Width * scale / 2, Size);
        layers.AddFigure(beast.Name, bounds, 0, Materials.ToneOf(own));
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        var face = beast.Face;
        Features.DrawLook(canvas, new SKRect(
            bounds.Left + bounds.Width * face.Left / 100, bounds.Top + bounds.Height * face.Top / 100,
            bounds.Left + bounds.Width * face.Right / 100, bounds.Top + bounds.Height * face.Bottom / 100), beast.Mood == "fierce");
    }
}
