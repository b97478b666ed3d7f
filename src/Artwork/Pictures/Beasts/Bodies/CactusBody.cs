using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A cactus with open arms.</summary>
internal sealed class CactusBody(Beast beast, SKColor skin) : IBeastBody
{
    private static readonly SKColor Shade = SKColor.Parse("123030"), Blossom = SKColor.Parse("F070A0"), Spine = SKColor.Parse("FFF6D8");

    public float Foot => 64;

    public void Add(Layers layers)
    {
        foreach (var (side, high) in (ReadOnlySpan<(float, float)>)[(-1, -22), (1, -32)])
        {
            layers.Add(Tail.Along(
                (P(side, 18, 28), 11), (P(side, 40, 26), 11.5f), (P(side, 50, 8), 11.5f),
                (P(side, 50, high), 11), (P(side, 50, high - 2), 11)), skin.Mix(Shade, side > 0 ? 0.2f : 0.08f));
            foreach (float x in (ReadOnlySpan<float>)[-4, 4])
                layers.Cut(Curves.Open(P(side, 50 + x, high - 6), P(side, 50 + x, 6), P(side, 40 + x * 0.5f, 25 + x)), 0.9f, skin.Mix(Shade, 0.55f));
            AddSpines(layers, P(side, 50, 0).X, high - 4, 12, 9, 10);
            AddBlossom(layers, P(side, 50, high - 13), 0.7f);
        }

        layers.Add(Curves.Closed([.. Mirror((12, -62), (27, -48), (30, -10), (29, 30), (26, 84))]), skin);
        foreach (float x in (ReadOnlySpan<float>)[-21, -11, 1, 13, 23])
            layers.Cut(Curves.Open(new(x * 0.5f + 0.5f, -57), new(x, -36), new(x * 1.1f, 20), new(x, 84)), 0.9f, skin.Mix(Shade, 0.5f));
        AddSpines(layers, 1, -50, 62, 25, 34);
        foreach (float side in Sides)
        {
            layers.Tint(Curves.Oval(P(side, 19, 0).X, -6, 5.4f, 4), SKColor.Parse("F06858").Fade(0.6f));
            layers.Dent(Curves.Oval(P(side, 11, 0).X, -18, 8, 8), 0.5f);
        }

        AddBlossom(layers, new(3, -60), 1.25f);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in Sides)
            BeastEye.Draw(
                canvas, (x, y) => P(side, 11 + x, -18 + y), 6.4f, 0.2f, 6.2f, beast.ColourOf("eyes", SKColor.Parse("6A4026")), 0.6f, beast.Glows);
        using var mouth = Curves.Closed(P(-1, 11, -4), P(-1, 11, -4), P(1, 0, -1), P(1, 11, -4), P(1, 11, -4), P(1, 6, 8), P(-1, 6, 8));
        using (var hole = Brush.Solid(SKColor.Parse("5A1020")))
            canvas.DrawPath(mouth, hole);
        using var rim = Brush.Solid(Ink).Line(1.3f);
        canvas.DrawPath(mouth, rim);
    }

    private void AddSpines(Layers layers, float middle, float top, float low, float half, int count)
    {
        var chance = new Random(beast.Seed + count);
        using var spines = new SKPathBuilder();
        for (int i = 0; i < count; i++)
        {
            var root = new SKPoint(middle + (chance.NextSingle() * 2 - 1) * half, float.Lerp(top, low, chance.NextSingle()));
            foreach (float way in (ReadOnlySpan<float>)[200, 262, 330])
                spines.AddPoly([Limb.From(root, way + 90, 0.6f), Limb.From(root, way - 90, 0.6f), Limb.From(root, way, 5)], true);
        }

        layers.Tint(spines.Detach(), Spine);
    }

    private static void AddBlossom(Layers layers, SKPoint at, float size)
    {
        for (int i = 0; i < 6; i++)
        {
            float way = i * 60 - 90;
            layers.Add(Curves.Closed(
                at, Limb.From(at, way - 30, 8 * size), Limb.From(at, way - 12, 14 * size),
                Limb.From(at, way + 12, 14 * size), Limb.From(at, way + 30, 8 * size)), Blossom.Mix(SKColors.White, i % 2 * 0.16f), 0.8f);
        }

        layers.Add(Curves.Oval(at.X, at.Y, 4 * size, 4 * size), SKColor.Parse("F8D048"), 0.7f);
    }
}
