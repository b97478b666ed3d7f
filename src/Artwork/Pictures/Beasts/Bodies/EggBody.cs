using Artwork.Pictures.Figures;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A painted egg with three faces, no two of which are of one mind.</summary>
internal sealed class EggBody(Beast beast, SKColor own) : IBeastBody
{
    private static readonly SKColor Gold = SKColor.Parse("F0B840");

    private readonly SKColor pale = beast.ColourOf("pale", SKColor.Parse("FFF0DC"));
    private readonly SKColor dark = beast.ColourOf("dark", SKColor.Parse("4F9AD8"));

    public float Foot => 62;

    public void Add(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-16, -70), new(18, -70), new(44, -34), new(54, 10), new(46, 50),
            new(20, 70), new(-18, 70), new(-44, 50), new(-52, 10), new(-42, -34)), own);
        foreach (var (y, high, colour) in (ReadOnlySpan<(float, float, SKColor)>)[(-46, 5, Gold), (-14, 26, pale), (24, 26, dark)])
        {
            SKPoint[] upper = Wave(y - high / 2), lower = [.. Wave(y + high / 2).Reverse()];
            layers.Tint(Polygon.Of([.. upper, .. lower]), colour);
            layers.Cut(Curves.Open(upper), 1, Dusk.Fade(0.5f));
            layers.Cut(Curves.Open(lower), 1, Dusk.Fade(0.5f));
        }

        for (int i = -3; i <= 3; i++)
        {
            layers.Tint(Curves.Oval(i * 16 + 1, 51 + i * i * -0.5f, 4, 4), Gold);
            layers.Tint(Curves.Oval(i * 13 + 1, -34 + i * i * -0.4f, 2.6f, 2.6f), pale);
        }

        layers.Tint(Curves.Closed(new(-32, -30), new(-14, -58), new(-6, -58), new(-22, -28), new(-34, 6), new(-38, 4)), SKColors.White.Fade(0.35f));
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        Features.DrawLook(canvas, new SKRect(-34, -27, 4, 4), isCross: true);
        Features.DrawLook(canvas, new SKRect(12, -24, 42, 2), isCross: false);
        Features.DrawLook(canvas, new SKRect(-16, 12, 24, 44), isCross: true);
    }

    private static SKPoint[] Wave(float y) => [.. Enumerable.Range(0, 25).Select(i => new SKPoint(-60 + i * 5, y + MathF.Sin(i * 0.9f) * 2.4f))];
}
