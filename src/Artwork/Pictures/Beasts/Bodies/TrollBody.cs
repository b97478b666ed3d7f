using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A troll with a club and a string of teeth, or one that has sat down to eat: with a napkin and a fork.</summary>
internal sealed class TrollBody(Beast beast, SKColor skin) : IBeastBody
{
    private static readonly SKColor Tooth = SKColor.Parse("FFF2D8"), Wood = SKColor.Parse("8A5A34"), Steel = SKColor.Parse("B4C0D4");

    private readonly SKColor hair = beast.ColourOf("dark", SKColor.Parse("5A4030"));
    private readonly bool dines = beast.Has("napkin");

    public float Foot => 76;

    public void Add(Layers layers)
    {
        foreach (float side in Sides)
        {
            layers.Add(Limb.Along((P(side, 18, 48), 16), (P(side, 26, 66), 13)), skin.Mix(Dusk, 0.28f));
            layers.Add(Curves.Closed(P(side, 12, 64), P(side, 28, 58), P(side, 44, 66), P(side, 46, 76), P(side, 10, 76)), skin.Mix(Dusk, 0.14f));
        }

        layers.Add(Curves.Closed([.. Mirror((14, -20), (38, -10), (46, 14), (44, 42), (28, 60), (10, 64))]), skin);
        layers.Tint(Curves.Closed(
            P(-1, 22, 12), P(1, 22, 12), P(1, 34, 34), P(1, 22, 62), P(-1, 22, 62), P(-1, 34, 34)), skin.Mix(SKColor.Parse("FFF0C0"), 0.35f));
        layers.Cut(Curves.Open(P(-1, 3, 40), P(1, 0, 45), P(1, 3, 40)), 1.6f, skin.Mix(Dusk, 0.6f));
        AddWarts(layers, 12, 44, 0, 60);
        layers.Add(Curves.Closed(
        [
            P(-1, 42, 46), P(1, 0, 52), P(1, 42, 46), .. Fur.Tufts(P(1, 42, 54), P(1, 0, 70), 4, 8),
            .. Fur.Tufts(P(-1, 42, 54), P(1, 0, 70), 4, -8).Reverse(),
        ]), hair);
        Fur.Lay(layers, beast.Seed, 40, 9, chance => (new SKPoint(chance.NextSingle() * 80 - 39, 50 + chance.NextSingle() * 18), 90), 1.4f);
        AddArms(layers);
        AddHeldThing(layers);
        Fist.Add(layers, new(69, -6), new(67, -17), -90, -108, 1.85f, skin.Mix(Dusk, 0.06f), forearm: new(72, 6));
        if (dines)
            layers.Add(Curves.Closed(
                new(-22, -4), new(1, 4), new(24, -4), new(30, 14), new(20, 34), new(1, 42), new(-19, 34), new(-28, 14)), SKColor.Parse("F4EEE4"));
        else
            AddTeeth(layers);
        AddHead(layers);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in Sides)
            BeastEye.Draw(
                canvas, (x, y) => P(side, 11.4f + x, -39 + y), 4.8f, 1.8f, 3.3f,
                beast.Eyes, 0.26f, beast.Glows);
        using var hole = Brush.Solid(Ink);
        foreach (float side in Sides)
            canvas.DrawOval(P(side, 4.6f, -24), new SKSize(2, 1.4f), hole);
        using var mouth = Curves.Closed(
            P(-1, 24, -17), P(-1, 24, -17), P(-1, 10, -14), P(1, 10, -14), P(1, 24, -17), P(1, 24, -17), P(1, 18, -5), P(1, 0, -2), P(-1, 18, -5));
        using (var throat = Brush.Solid(SKColor.Parse("3A0A18")))
            canvas.DrawPath(mouth, throat);
        using var rim = Brush.Solid(Ink).Line(1.5f);
        canvas.DrawPath(mouth, rim);
        using var white = Brush.Down(-22, 0, Tooth, SKColor.Parse("D8C090"));
        foreach (var (x, half, length) in (ReadOnlySpan<(float, float, float)>)[
            (-17, 3.4f, 17), (16, 3.6f, 15), (-8.4f, 2.8f, 6), (-1.6f, 2.6f, 5), (6, 2.8f, 7),
        ])
        {
            using var tooth = Curves.Closed(
                new(x - half, -3), new(x - half, -3), new(x - half * 0.9f, -3 - length * 0.6f), new(x + half * 0.2f, -4 - length),
                new(x + half * 0.2f, -4 - length), new(x + half, -3 - length * 0.5f), new(x + half, -3), new(x + half, -3));
            canvas.DrawPath(tooth, rim);
            canvas.DrawPath(tooth, white);
        }
    }

    private void AddArms(Layers layers)
    {
        // One rests on the ground, the other has something in its fist.
        layers.Add(Limb.Along((new(-44, 2), 17), (new(-60, 28), 13), (new(-56, 54), 11)), skin.Mix(SKColors.White, 0.05f));
        var hand = skin.Mix(SKColors.White, 0.05f);
        layers.Add(Limb.Along((new(-57, 52), 11), (new(-58, 58), 13)), hand);
        layers.Add(Limb.Along((new(-56, 42), 10), (new(-57, 54), 10)), hand, 0);
        for (int i = 0; i < 4; i++)
            layers.Add(Limb.Along((new(-68 + i * 6.8f, 60), 4.2f), (new(-67 + i * 6.4f, 71 - i % 3), 3.9f)), hand, 0.9f);
        layers.Add(Limb.Along((new(-47, 52), 4.8f), (new(-43, 59), 4.4f), (new(-45, 66), 3.6f)), hand, 0.9f);
        layers.Add(Limb.Along((new(45, 2), 17), (new(74, 17), 13), (new(69, -8), 11)), skin.Mix(Dusk, 0.06f));
        foreach (float side in Sides)
            layers.Add(Curves.Closed(
            [
                P(side, 26, -16), P(side, 42, -22), P(side, 58, -12), .. Fur.Tufts(P(side, 63, 0), P(side, 32, 12), 4, side * 7), P(side, 26, 2),
            ]), hair, 0.9f);
    }

    private void AddHeldThing(Layers layers)
    {
        if (dines)
        {
            layers.Add(Limb.Along((new(66, 2), 3.4f), (new(66, -48), 3)), Steel);
            foreach (float x in (ReadOnlySpan<float>)[-9, -3, 3, 9])
                layers.Add(Limb.Along((new(66 + x * 0.7f, -50), 2.4f), (new(66 + x, -80), 1.8f)), Steel, 0.9f);
            layers.Add(Curves.Closed(new(56, -60), new(76, -60), new(74, -48), new(66, -42), new(58, -48)), Steel, 0.9f);
            return;
        }

        foreach (var (x, y, way) in (ReadOnlySpan<(float, float, float)>)[
            (56, -58, 185), (54, -74, 200), (80, -54, -5), (82, -72, -20), (68, -92, -90),
        ])
            layers.Add(Polygon.Of(
                [Limb.From(new(x, y), way + 90, 3.6f), Limb.From(new(x, y), way - 90, 3.6f), Limb.From(new(x, y), way, 11)]), Steel, 0.9f);
        layers.Add(Limb.Along((new(66, 2), 5.4f), (new(66, -34), 6.4f), (new(68, -60), 13), (new(69, -80), 14)), Wood);
        Fur.Lay(layers, beast.Seed + 1, 24, 18, chance => (new SKPoint(58 + chance.NextSingle() * 20, -40 - chance.NextSingle() * 44), 270), 1.8f);
    }

    /// <summary>What he has taken so far.</summary>
    private static void AddTeeth(Layers layers)
    {
        SKPoint[] cord = [new(-34, -8), new(-20, 10), new(1, 16), new(22, 10), new(36, -8)];
        layers.Cut(Curves.Open(cord), 2, SKColor.Parse("4A2A20"));
        foreach (var (x, y, way) in (ReadOnlySpan<(float, float, float)>)[
            (-25, 2, 66), (-17, 8, 74), (-8, 12, 82), (1, 14, 90), (10, 12, 98), (19, 8, 106), (27, 2, 114),
        ])
            layers.Add(Curves.Closed(
                Limb.From(new(x, y), way + 90, 3), Limb.From(new(x, y), way - 90, 3), Limb.From(Limb.From(new(x, y), way, 7), way - 90, 2.4f),
                Limb.From(new(x, y), way, 13), Limb.From(new(x, y), way, 13), Limb.From(Limb.From(new(x, y), way, 7), way + 90, 2.4f)), Tooth, 0.8f);
    }

    private void AddHead(Layers layers)
    {
        foreach (float side in Sides)
        {
            layers.Add(Curves.Closed(
                P(side, 20, -44), P(side, 36, -52), P(side, 54, -46), P(side, 54, -46),
                P(side, 46, -32), P(side, 34, -24), P(side, 20, -28)), skin.Mix(Dusk, 0.06f));
            layers.Tint(
                Curves.Closed(P(side, 26, -40), P(side, 37, -46), P(side, 48, -43), P(side, 48, -43), P(side, 38, -32), P(side, 28, -30)),
                SKColor.Parse("8A2038").Mix(skin, 0.5f));
        }

        layers.Add(Curves.Closed(
            [.. Mirror((10, -66), (22, -58), (24, -42), (28, -28), (30, -12), (20, 2), (8, 6))]), skin.Mix(SKColors.White, 0.06f));
        AddWarts(layers, 7, 22, -60, -6);
        foreach (float side in Sides)
            layers.Dent(Curves.Oval(P(side, 11, 0).X, -39, 8, 6), 0.8f);
        layers.Add(Curves.Closed(
            P(-1, 4, -40), P(1, 4, -40), P(1, 8, -32), P(1, 12, -25), P(1, 7, -19), P(-1, 7, -19),
            P(-1, 12, -25), P(-1, 8, -32)), skin.Mix(SKColor.Parse("E08060"), 0.22f), 0.9f);
        layers.Add(Curves.Closed(
            P(-1, 24, -44), P(-1, 20, -53), P(-1, 8, -50), P(1, 0, -45), P(1, 8, -50), P(1, 20, -53),
            P(1, 24, -44), P(1, 10, -43), P(1, 0, -37), P(-1, 10, -43)), skin.Mix(SKColors.White, 0.14f), 0.9f);
        foreach (var (x, way) in (ReadOnlySpan<(float, float)>)[(-10, 240), (-3, 262), (5, 280), (12, 302)])
            layers.Add(Tail.Along((new(x, -62), 4), (Limb.From(new(x, -62), way, 10), 3), (Limb.From(new(x, -62), way + 24, 18), 0.6f)), hair, 0.9f);
    }

    private void AddWarts(Layers layers, int count, float half, float top, float low)
    {
        var chance = new Random(beast.Seed + count);
        for (int i = 0; i < count; i++)
        {
            float size = 1.1f + 1.6f * chance.NextSingle();
            layers.Tint(Curves.Oval(
                (chance.NextSingle() * 2 - 1) * half, float.Lerp(top, low, chance.NextSingle()), size, size * 0.9f), skin.Mix(Dusk, 0.32f));
        }
    }
}
