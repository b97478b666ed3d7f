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
        Belongings.AddPlaster(layers, new(-15, -40), -30, 1);
        AddKnight(layers);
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

    /// <summary>Nothing can happen to him, except that somebody sees it.</summary>
    private static void AddKnight(Layers layers)
    {
        foreach (float side in Sides)
        {
            layers.Add(Limb.Along((P(side, 9, 92), 8), (P(side, 11, 116), 6.4f)), Steel.Mix(Dusk, 0.16f));
            layers.Add(Curves.Closed(P(side, 3, 126), P(side, 4, 116), P(side, 16, 113), P(side, 27, 124), P(side, 20, 128)), Steel);
            layers.Add(Curves.Oval(P(side, 10, 102), 6.4f, 5.4f), Steel.Mix(SKColors.White, 0.2f), 0.9f);
        }

        layers.Add(Curves.Closed(
            new(-16, 74), new(18, 74), new(26, 94), new(26, 94), new(12, 99), new(1, 90), new(-10, 99), new(-24, 94), new(-24, 94)), Mail);
        layers.Weave(Steel, 6);
        layers.Add(Curves.Closed(new(-20, 40), new(22, 40), new(24, 62), new(18, 82), new(-16, 82), new(-22, 62)), Steel);
        layers.Polish(0.5f);
        layers.Trim(Curves.Open(new(-20, 77), new(1, 81), new(22, 77)), 4, Leather);
        foreach (float side in Sides)
        {
            layers.Add(Curves.Oval(P(side, 21, 47), 11, 10), Steel.Mix(SKColors.White, 0.1f));
            layers.Polish(0.4f);
        }

        // His helmet shows no more than where he would rather look.
        layers.Add(Curves.Closed(
            new(-16, 40), new(-16, 40), new(-18, 12), new(-8, 0), new(10, 0), new(20, 12), new(18, 40), new(18, 40), new(1, 46)), Steel);
        layers.Polish(0.5f);
        foreach (float side in Sides)
            layers.Bloom(P(side, 10, 30), 7.4f, 5.4f, SKColor.Parse("FF5A6E"));
        layers.Trim(Curves.Open(new(1, 26), new(1, 48)), 2.4f, Gold);
        layers.Add(Limb.Along((new(-10, 18), 5.4f), (new(12, 18), 5.4f)), Ink);
        foreach (float side in Sides)
        {
            layers.Add(Curves.Oval(P(side, 6.4f, 18), 4.2f, 4.4f), SKColors.White, 0);
            layers.Tint(Curves.Oval(P(side, 6.4f, 0).X - 2, 16.4f, 2, 2.2f), Ink);
        }

        Belongings.AddPlaster(layers, new(11, 7), 28, 0.8f);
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
