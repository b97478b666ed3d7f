using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A present in starry paper, with a large bow. Light falls out of it where the lid doesn't quite close.</summary>
internal sealed class PresentBody(Beast beast, SKColor paper) : IBeastBody
{
    private static readonly SKColor Ribbon = SKColor.Parse("F0BC48");

    public float Foot => 64;

    public void Add(Layers layers)
    {
        layers.Add(Polygon.Of([new(34, -16), new(58, -22), new(56, 52), new(34, 64)]), paper.Mix(Dusk, 0.42f));
        layers.Add(Polygon.Of([new(-50, -16), new(36, -16), new(36, 64), new(-48, 64)]), paper);
        AddStars(layers, -50, -12, 84, 74);
        layers.Shade(Polygon.Of([new(-52, -18), new(38, -18), new(38, -4), new(-52, -2)]), 0.4f);
        AddBand(layers, new(-16, -16), new(3, -16), new(2, 64), new(-15, 64));
        AddBand(layers, new(44, -19), new(50, -20), new(49, 55), new(43, 58));
        // The lid sits a little askew.
        layers.Add(Polygon.Of([new(40, -38), new(66, -43), new(66, -24), new(41, -17)]), paper.Mix(Dusk, 0.35f));
        layers.Add(Polygon.Of([new(-58, -36), new(-34, -46), new(66, -43), new(40, -38)]), paper.Mix(SKColors.White, 0.28f));
        layers.Add(Polygon.Of([new(-58, -36), new(41, -38), new(41, -17), new(-57, -14)]), paper.Mix(SKColors.White, 0.08f));
        AddStars(layers, -56, -36, 96, 22);
        AddBand(layers, new(-18, -37), new(3, -37), new(3, -16), new(-18, -15));
        foreach (float side in Sides)
        {
            layers.Add(Curves.Closed(
                new(-4 + side * 4, -44), new(-4 + side * 4, -44), new(-4 + side * 16, -72), new(-4 + side * 42, -82), new(-4 + side * 48, -62), new(
                    -4 + side * 30, -46)), Ribbon);
            layers.Tint(Curves.Closed(
                new(-4 + side * 10, -48), new(-4 + side * 20, -64), new(-4 + side * 37, -72), new(-4 + side * 37, -60), new(
                    -4 + side * 26, -50)), Ribbon.Mix(Dusk, 0.5f));
            layers.Add(Curves.Closed(
                new(-4, -44), new(-4, -44), new(-4 + side * 16, -36), new(-4 + side * 26, -18), new(-4 + side * 34, -14), new(
                    -4 + side * 34, -14), new(-4 + side * 22, -8),
                new(-4 + side * 22, -8), new(-4 + side * 8, -28)), Ribbon.Mix(Dusk, 0.08f));
        }

        layers.Add(Curves.Closed(new(-13, -52), new(5, -52), new(7, -38), new(-15, -38)), Ribbon.Mix(SKColors.White, 0.18f));
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        Light.Glow(canvas, new(-4, -50), 36, SKColor.Parse("FFE9A0").Fade(0.4f));
        Light.Glint(canvas, new(-38, -70), 11, SKColors.White);
        Light.Glint(canvas, new(30, -34), 8, SKColors.White);
    }

    private static void AddBand(Layers layers, params SKPoint[] corners)
    {
        layers.Add(Polygon.Of(corners), Ribbon, 0.9f);
        layers.Polish(0.5f);
    }

    /// <summary>The pattern of the paper, on the piece that was added last.</summary>
    private void AddStars(Layers layers, float left, float top, float width, float height)
    {
        var chance = new Random(beast.Seed);
        for (float y = top + 8; y < top + height; y += 15)
        {
            for (float x = left + 8 + chance.NextSingle() * 8; x < left + width; x += 17)
                layers.Tint(Light.Star(new(x, y), 4.4f, 1.8f, 5), SKColor.Parse("FFE9A0").Fade(0.75f));
        }
    }
}
