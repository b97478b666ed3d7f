using Artwork.Pictures.Beasts.Errands;
using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A little devil who has outgrown candles, or a prince on the way up to his throne, who has yet to grow into the crown.</summary>
internal sealed class ImpBody(Beast beast, string kind, SKColor skin) : IBeastBody
{
    private static readonly SKColor Red = SKColor.Parse("A82840"), Horn = SKColor.Parse("EADBB8"), Ermine = SKColor.Parse("F4EEE6"),
        Stone = SKColor.Parse("8C7C9C");

    public float Foot => isPrince ? 68 : Ambition.Floor;

    public (float Left, float Right) Core => isPrince ? (-62, 66) : IBeastBody.Uncut;

    private readonly bool isPrince = kind == "prince";

    public void Add(Layers layers)
    {
        if (!isPrince)
            Ambition.AddBehind(layers);
        using var moved = layers.Transform(isPrince ? SKMatrix.Identity : Ambition.Perch);
        if (!isPrince)
            Wings.Add(layers, new(1, 52), 0.72f, skin.Mix(Dusk, 0.1f), Red);
        // A tail with a mind of its own.
        float way = isPrince ? 1 : -1;
        layers.Add(Tail.Along(
            (new(way * 18, 52), 4), (new(way * 44, 58), 3.4f), (new(way * 58, 36), 3), (new(way * 46, 22), 2.4f), (new(way * 54, 8), 1.6f)),
            skin.Mix(Dusk, 0.2f));
        layers.Add(Polygon.Of([new(way * 46, 10), new(way * 56, -8), new(way * 63, 11), new(way * 55, 7)]), skin.Mix(Dusk, 0.2f));
        if (isPrince)
            AddRobe(layers);
        else
            AddTrunk(layers);
        AddHead(layers);
        if (!isPrince)
        {
            AddMatch(layers);
            return;
        }

        AddCrown(layers);
        if (layers.IsFramed)
            layers.AddPlace(AddStairs);
        AddHands(layers);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        if (!isPrince)
        {
            Ambition.DrawFires(canvas);
            canvas.Concat(Ambition.Perch);
        }

        foreach (float side in Sides)
            BeastEye.Draw(
                canvas, (x, y) => P(side, 13 + x, -13 + y), 7.8f, 2, side > 0 ? 6 : 5,
                beast.Eyes, 0.28f, beast.Glows);
        using var line = Brush.Solid(Ink).Line(1.7f);
        // One sulks, the other doesn't.
        float bend = isPrince ? 4.6f : -5;
        using (var mouth = Curves.Open(P(-1, 10, 3.4f + bend), P(-1, 4, 3.4f), P(1, 4, 3.4f), P(1, 10, 3.4f + bend)))
            canvas.DrawPath(mouth, line);
        using var white = Brush.Solid(SKColor.Parse("FFF6E0"));
        foreach (float side in Sides)
        {
            using var fang = Polygon.Of([P(side, 4, 4), P(side, 8, 6), P(side, 6.4f, 11)]);
            canvas.DrawPath(fang, line);
            canvas.DrawPath(fang, white);
        }
    }

    private void AddHead(Layers layers)
    {
        foreach (float side in Sides)
        {
            layers.Add(Curves.Closed(
                P(side, 22, -16), P(side, 36, -26), P(side, 54, -24), P(side, 54, -24),
                P(side, 44, -8), P(side, 30, 2), P(side, 20, 2)), skin.Mix(Dusk, 0.05f));
            layers.Tint(Curves.Closed(
                P(side, 28, -13), P(side, 37, -20), P(side, 48, -20), P(side, 48, -20), P(side, 40, -9), P(side, 30, -4)), Red.Mix(skin, 0.5f));
            // A crown that is too large leaves no room for them.
            if (!isPrince)
                layers.Add(Tail.Along((P(side, 17, -34), 6), (P(side, 26, -44), 5), (P(side, 28, -56), 3), (P(side, 24, -64), 0.6f)), Horn);
        }

        layers.Add(Curves.Closed([.. Mirror((12, -46), (28, -36), (33, -14), (26, 8), (12, 20), (5, 22))]), skin);
        layers.Tint(Sides.Select(side => Curves.Oval(P(side, 22, 0), 5.4f, 4)), Red.Fade(0.35f));
        foreach (float side in Sides)
        {
            layers.Dent(Curves.Oval(P(side, 13, -13), 9, 8), 0.7f);
            layers.Add(Curves.Closed(
                P(side, 3, -19), P(side, 3, -19), P(side, 12, -25), P(side, 26, -27),
                P(side, 26, -27), P(side, 22, -21), P(side, 12, -20)), skin.Mix(Dusk, 0.5f), 0.8f);
        }

        layers.Add(Curves.Closed(P(-1, 2, -8), P(1, 2, -8), P(1, 5, -1), P(1, 0, 1.4f), P(-1, 5, -1)), skin.Mix(SKColors.White, 0.15f), 0.7f);
    }

    private static void AddCrown(Layers layers)
    {
        // It slips down over one ear.
        using var moved = layers.Transform(SKMatrix.CreateRotationDegrees(11, 1, -36));
        layers.Add(Polygon.Of(
        [
            new(-30, -28), new(-36, -62), new(-18, -48), new(-9, -70), new(2, -50), new(13, -70),
            new(22, -48), new(40, -62), new(33, -28), new(16, -34), new(-13, -34),
        ]), Gold);
        layers.Cut(Curves.Open(new(-31, -34), new(1, -44), new(34, -34)), 1.2f);
        layers.Add(Curves.Oval(1, -46, 4, 4.8f), Red.Mix(SKColors.White, 0.2f), 0.8f);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-36, -63), (-9, -71), (13, -71), (40, -63)])
            layers.Add(Curves.Oval(x, y, 3, 3), Gold.Mix(SKColors.White, 0.25f), 0.8f);
    }

    private void AddRobe(Layers layers)
    {
        layers.Add(Curves.Closed(P(-1, 16, 18), P(1, 16, 18), P(1, 36, 30), P(1, 46, 84), P(-1, 46, 84), P(-1, 36, 30)), Red);
        layers.Add(Curves.Closed(
        [
            P(-1, 20, 10), P(1, 20, 10), .. Fur.Tufts(P(1, 38, 22), P(1, 0, 42), 5, 5), .. Fur.Tufts(P(-1, 38, 22), P(1, 0, 42), 5, -5).Reverse(),
        ]), Ermine);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-28, 20), (-18, 25), (20, 25), (30, 20)])
            layers.Tint(Limb.Along((new(x, y), 1.6f), (new(x, y + 5), 0.5f)), Ink);
    }

    /// <summary>The next of very many.</summary>
    private static void AddStairs(Layers layers)
    {
        foreach (var (y, half) in (ReadOnlySpan<(float, float)>)[(32, 104), (78, 124)])
        {
            layers.Add(Polygon.Of([new(-half, y), new(half, y), new(half + 10, y + 13), new(-half - 10, y + 13)]), Stone.Mix(SKColors.White, 0.34f));
            layers.Tint(Polygon.Of([new(-half * 0.5f, y), new(half * 0.5f, y), new(half * 0.56f, y + 13), new(-half * 0.56f, y + 13)]),
                Red.Mix(SKColors.White, 0.16f));
            layers.Add(Polygon.Of([new(-half - 10, y + 13), new(half + 10, y + 13), new(half + 10, y + 60), new(-half - 10, y + 60)]), Stone);
            layers.Tint(Polygon.Of([new(-half * 0.56f, y + 13), new(half * 0.56f, y + 13), new(half * 0.56f, y + 60), new(-half * 0.56f, y + 60)]),
                Red);
            foreach (float side in Sides)
                layers.Trim(Curves.Open(new(side * half * 0.47f, y - 4), new(side * half * 0.52f, y + 13), new(side * half * 0.52f, y + 64)), 3.4f,
                    Gold);
            layers.Add(Limb.Along((new(-half * 0.6f, y + 17), 1.7f), (new(half * 0.6f, y + 17), 1.7f)), Gold, 0.8f);
            // Where the step ends, for those who see all of it.
            foreach (float side in Sides)
            {
                layers.Add(Polygon.Of([new(side * (half - 4), y - 4), new(side * (half + 20), y - 4), new(side * (half + 20), y + 60),
                    new(side * (half - 4), y + 60)]), Stone.Mix(SKColors.White, 0.1f));
                layers.Add(Polygon.Of([new(side * (half - 8), y - 12), new(side * (half + 24), y - 12), new(side * (half + 24), y - 2),
                    new(side * (half - 8), y - 2)]), Stone.Mix(SKColors.White, 0.34f));
            }
        }
    }

    /// <summary>He holds on to whatever he has reached.</summary>
    private void AddHands(Layers layers)
    {
        foreach (float side in Sides)
        {
            layers.Add(Limb.Arm(P(side, 36, 28), P(side, 52, 16), P(side, 40, 32), 9, 9, 8, 8, 7), Red.Mix(SKColors.White, 0.06f));
            layers.Add(Limb.Along((P(side, 46, 31), 4), (P(side, 33, 31), 4)), Ermine);
            for (int i = 0; i < 4; i++)
            {
                float x = 31 + i * 5.4f;
                layers.Add(Limb.Along((P(side, x, 37), 3.4f), (P(side, x - 0.6f, 46), 2.9f)), skin, 0.8f);
                layers.Add(Polygon.Of([P(side, x - 2.6f, 47), P(side, x + 1.6f, 47), P(side, x - 0.6f, 53)]), Ink, 0.5f);
            }
        }
    }

    private void AddTrunk(Layers layers)
    {
        foreach (float side in Sides)
        {
            layers.Add(Limb.Along((P(side, 11, 60), 8), (P(side, 13, 78), 6)), skin.Mix(Dusk, 0.16f));
            layers.Add(Curves.Closed(P(side, 7, 76), P(side, 19, 76), P(side, 25, 86), P(side, 7, 86)), skin.Mix(Dusk, 0.1f));
        }

        layers.Add(Curves.Closed(
            P(-1, 12, 16), P(1, 12, 16), P(1, 22, 34), P(1, 24, 56), P(1, 14, 72),
            P(-1, 14, 72), P(-1, 24, 56), P(-1, 22, 34)), skin.Mix(Dusk, 0.06f));
        layers.Tint(Curves.Oval(1, 50, 15, 19), skin.Mix(SKColor.Parse("FFF0C0"), 0.4f));
        layers.Add(Limb.Along((new(-18, 32), 5.4f), (new(-36, 44), 5), (new(-25, 54), 4.6f)), skin.Mix(Dusk, 0.1f));
        Fist.Add(layers, new(-28, 52), new(-22, 57), -50, 40, 0.7f, skin.Mix(Dusk, 0.06f));
    }

    /// <summary>A long one, for what is high up.</summary>
    private void AddMatch(Layers layers)
    {
        layers.Add(Limb.Along((new(52, 36), 2), (new(93, -34), 2)), Linen);
        layers.Add(Limb.Along((new(20, 33), 5.6f), (new(44, 36), 5), (new(56, 26), 4.6f)), skin, joint: new(18, 33));
        Fist.Add(layers, new(57, 24), new(61, 18), -60, -50, 0.85f, skin.Mix(SKColors.White, 0.1f));
    }
}
