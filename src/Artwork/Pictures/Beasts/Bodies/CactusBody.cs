using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A cactus that has found somebody to hug.</summary>
internal sealed class CactusBody(Beast beast, SKColor skin) : IBeastBody
{
    private static readonly SKColor Shade = SKColor.Parse("123030"), Blossom = SKColor.Parse("F070A0"), Spine = SKColor.Parse("FFF6D8");

    public float Foot => 94;

    public void Add(Layers layers)
    {
        float low = layers.IsFramed ? 200 : 130;
        layers.Add(Curves.Closed([.. Mirror((12, -62), (28, -48), (33, -10), (33, 30), (31, low), (31, low))]), skin);
        foreach (float x in (ReadOnlySpan<float>)[-23, -12, 1, 14, 25])
            layers.Cut(Curves.Open(new(x * 0.5f + 0.5f, -57), new(x, -36), new(x * 1.1f, 20), new(x, low)), 0.9f, skin.Mix(Shade, 0.5f));
        AddSpines(layers, 1, -50, 62, 28, 34);
        foreach (float side in Sides)
            layers.Bloom(new(P(side, 19, 0).X, -12), 8, 6, SKColor.Parse("F06858").Fade(0.8f));
        AddBlossom(layers, new(3, -60), 1.25f);
        AddPlaster(layers, new(-15, -40), -30, 1);
        AddPatient(layers);
        foreach (float side in Sides)
        {
            layers.Add(Tail.Along(
                (P(side, 27, 8), 11), (P(side, 46, 16), 12), (P(side, 53, 38), 12), (P(side, 38, 56), 11.5f), (P(side, 12, 60 - side * 4), 10)),
                skin.Mix(Shade, side > 0 ? 0.12f : 0.04f), joint: P(side, 25, 6));
            layers.Cut(Curves.Open(P(side, 34, 8), P(side, 50, 18), P(side, 54, 42), P(side, 36, 58), P(side, 10, 61 - side * 4)), 0.9f,
                skin.Mix(Shade, 0.5f));
            AddSpines(layers, P(side, 53, 0).X, 20, 46, 8, 9);
            AddSpines(layers, P(side, 26, 0).X, 54, 64, 14, 8);
            AddBlossom(layers, P(side, 56, 14), 0.6f);
        }

        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(50, -34, 9), (-46, -22, 7), (62, -12, 5.4f)])
            layers.Add(Heart(new(x, y), size), SKColor.Parse("F0506A"));
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        using var line = Brush.Solid(Ink).Line(2.2f);
        foreach (float side in Sides)
        {
            using var lid = Curves.Open(P(side, 5, -22), P(side, 11.5f, -30), P(side, 18, -22));
            canvas.DrawPath(lid, line);
        }

        using var mouth = Curves.Open(P(-1, 9, -12), P(1, 0, -4), P(1, 9, -12));
        canvas.DrawPath(mouth, line);
    }

    /// <summary>Somebody who only asked for the way.</summary>
    private void AddPatient(Layers layers)
    {
        SKColor shirt = SKColor.Parse("4A90D8"), hose = SKColor.Parse("5A4A78");
        foreach (float side in Sides)
        {
            layers.Add(Limb.Along((P(side, 7, 86), 7), (P(side, 10, 112), 6)), hose);
            layers.Add(Curves.Oval(P(side, 13, 120), 9, 6), Leather);
        }

        layers.Add(Curves.Closed(new(-18, 94), new(-18, 94), new(-20, 50), new(-10, 38), new(12, 38), new(22, 50), new(20, 94), new(20, 94)), shirt);
        foreach (float y in (ReadOnlySpan<float>)[52, 68, 84])
            layers.Tint(Polygon.Of([new(-30, y), new(30, y), new(30, y + 7), new(-30, y + 7)]), Linen);
        foreach (float side in Sides)
        {
            layers.Add(Limb.Along((P(side, 19, 58), 6), (P(side, 29, 82), 5)), shirt);
            for (int i = -1; i <= 1; i++)
                layers.Add(Limb.Along((P(side, 30, 87), 2.4f), (P(side, 33 + i * 6, 97 - Math.Abs(i) * 2), 1.9f)), Villagers.SkinOf(layers), 0.9f);
            layers.Add(Curves.Oval(P(side, 30, 87), 4.6f, 4.4f), Villagers.SkinOf(layers), 0.8f);
        }

        Villagers.AddHead(layers, new(1, 24), 1.42f, SKColor.Parse("B8562A"), new(0, -0.8f));
        AddPlaster(layers, new(-8, 33), 30, 0.7f);
        AddPlaster(layers, new(10, 12), -20, 0.7f);
        // He takes some of it home.
        foreach (var (x, y, way) in (ReadOnlySpan<(float, float, float)>)[(15, 32, 10), (-14, 22, 190), (12, 38, 40), (-12, 40, 150)])
            layers.Add(Polygon.Of([
                Limb.From(new(x, y), way + 90, 1.3f), Limb.From(new(x, y), way - 90, 1.3f), Limb.From(new(x, y), way, 11),
            ]), Spine, 0.7f);
    }

    private static void AddPlaster(Layers layers, SKPoint middle, float way, float size)
    {
        layers.Add(Limb.Along((Limb.From(middle, way, -8 * size), 3.6f * size), (Limb.From(middle, way, 8 * size), 3.6f * size)),
            SKColor.Parse("F4C8A0"), 0.9f);
        layers.Tint(Limb.Along((Limb.From(middle, way, -2 * size), 2.6f * size), (Limb.From(middle, way, 2 * size), 2.6f * size)),
            SKColor.Parse("FFF0DC"));
    }

    private static SKPath Heart(SKPoint middle, float size)
    {
        SKPoint At(float x, float y) => new(middle.X + x * size, middle.Y + y * size);
        return Curves.Closed(
            At(0, 1), At(0, 1), At(-1.15f, 0), At(-1, -1), At(-0.2f, -1), At(0, -0.4f), At(0, -0.4f), At(0.2f, -1), At(1, -1), At(1.15f, 0));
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

        layers.Add(Curves.Oval(at, 4 * size, 4 * size), SKColor.Parse("F8D048"), 0.7f);
    }
}
