using Artwork.Pictures.Scenes;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A collector's chest, open just wide enough to show that there are cards in it.</summary>
internal sealed class StrongboxBody(Beast beast, SKColor own) : IBeastBody
{
    public float Foot => 62;

    public void Add(Layers layers)
    {
        TreasureChest.AddOpenLid(layers, own, beast.Seed);
        foreach (var (x, top, turn, colour) in (ReadOnlySpan<(float, float, float, string)>)
            [(-30, -40, -16, "2F78D2"), (30, -42, 15, "CB3438"), (-11, -50, -6, "459A34"), (12, -52, 6, "8A4AD0")])
            AddCard(layers, x, top, turn, SKColor.Parse(colour));
        TreasureChest.AddBox(layers, own, beast.Seed);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        Light.Glow(canvas, new(1, -22), 58, SKColor.Parse("FFE9A0").Fade(0.5f));
        Light.Glint(canvas, new(-38, -2), 9, SKColors.White);
        Light.Glint(canvas, new(26, -52), 10, SKColors.White);
    }

    private static void AddCard(Layers layers, float x, float top, float turn, SKColor colour)
    {
        SKPoint At(float across, float down) => Limb.From(Limb.From(new(x, top), turn, across), turn + 90, down);
        layers.Add(Polygon.Of(At(-14, 0), At(14, 0), At(14, 50), At(-14, 50)), Gold);
        layers.Add(Polygon.Of(At(-11.4f, 2.6f), At(11.4f, 2.6f), At(11.4f, 50), At(-11.4f, 50)), colour, 0.6f);
        layers.Add(Light.Star(At(0, 18), 8, 3.2f, 8), SKColor.Parse("FFE9A0"), 0.5f);
    }
}
