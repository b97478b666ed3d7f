using Artwork.Pictures.Beasts.Errands;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>An owl that looks ahead. One with a heart for a face has small dark eyes and no tufts on its head.</summary>
internal sealed class OwlBody(Beast beast, SKColor coat) : IBeastBody
{
    private readonly bool hasHeart = beast.Has("heart");
    private readonly SKColor pale = beast.ColourOf("pale", SKColor.Parse("F0D8B0"));
    private readonly SKColor dark = beast.ColourOf("dark", coat.Mix(Dusk, 0.5f));

    private readonly bool isVisitor = beast.Has("visitor");

    /// <summary>Only on her card; elsewhere she is an owl like any other.</summary>
    private bool isLibrarian;

    /// <summary>How far the head is turned, depending on who wants to know something.</summary>
    private float Tilt => isVisitor ? -13 : 0;

    public float Foot => 84;

    public (float Left, float Right) Core => isVisitor ? (-54, 58) : beast.Has("librarian") ? (-87, 89) : IBeastBody.Uncut;

    public void Add(Layers layers)
    {
        isLibrarian = layers.IsFramed && beast.Has("librarian");
        // The tail, behind what it sits on.
        layers.Add(Curves.Closed(new(-12, 50), new(16, 50), new(15, 84), new(9, 92), new(-6, 92), new(-11, 84)), dark.Mix(Dusk, 0.25f));
        AddPerch(layers);
        layers.Add(Curves.Closed([.. Mirror((14, -20), (30, -6), (38, 16), (38, 40), (28, 62), (10, 70))]), coat);
        layers.Add(Curves.Closed([.. Mirror((12, -6), (23, 8), (28, 28), (25, 48), (16, 64), (5, 68))]), pale, 0.6f);
        Scales.Lay(layers, new SKRect(-27, 8, 30, 70), 7.6f, 1.3f);
        // Streaks on the breast, finer towards the feet.
        var chance = new Random(beast.Seed);
        for (int i = 0; i < 34; i++)
        {
            float x = 1.8f + 21 * MathF.Sin((chance.NextSingle() - 0.5f) * 2.8f), y = 16 + 44 * chance.NextSingle(), size = 4.4f - (y - 16) * 0.045f;
            layers.Tint(Tail.Along((new(x, y), 0.3f), (new(x, y + size), size * 0.3f)), dark.Fade(0.38f));
        }

        foreach (float side in Sides)
        {
            layers.Add(Curves.Closed(
                P(side, 24, 0), P(side, 36, 4), P(side, 46, 24), P(side, 44, 48), P(side, 33, 72), P(side, 31, 72), P(side, 25, 54), P(side, 25, 32)),
                dark);
            Scales.Lay(layers, SKRect.Create(side * 35 - 13, 4, 28, 40), 7, 1.1f);
            // Long feathers at the end of the wing.
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(29, 44), (34, 42), (39, 40)])
                layers.Cut(Curves.Open(P(side, x, y), P(side, x + 0.6f, y + 12), P(side, 32 + (x - 32) * 0.3f, 70)), 0.7f);
        }

        layers.Tint(Curves.Closed(new(-50, -10), new(50, -10), new(40, 14), new(4, 22), new(-36, 14)), Dusk.Fade(0.4f));
        foreach (float side in Sides)
            AddClaws(layers, P(side, 12, 66));
        using (layers.Transform(SKMatrix.CreateRotationDegrees(Tilt, 2, 8)))
            AddHead(layers);
        if (isVisitor)
            Belongings.AddBundle(layers, new(1, 5), SKColor.Parse("6E86C0"));
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        canvas.Save();
        canvas.RotateDegrees(Tilt, 2, 8);
        foreach (float side in Sides)
        {
            float size = hasHeart ? 5.6f : 8.4f;
            BeastEye.Draw(
                canvas, (x, y) => P(side, 12.4f + x, -17 + y), size, hasHeart ? 1.4f : 0.6f,
                size * 0.96f, beast.ColourOf("eyes", SKColor.Parse("F8A828")), 0.48f, beast.Glows);
        }

        if (isLibrarian)
            BeastEye.DrawGlasses(canvas, 12.4f, -17, 12.6f);
        using var beak = Curves.Closed(new(-2.4f, -13), new(1.6f, -17), new(5.6f, -13), new(6, -6), new(2.2f, 3), new(2.2f, 3), new(-2.4f, -6));
        using (var edge = Brush.Solid(Ink).Line(2.2f))
            canvas.DrawPath(beak, edge);
        using (var horn = Brush.Linear(new(-3, -14), new(6, 0), SKColor.Parse("FFE0A0"), SKColor.Parse("D89030"), SKColor.Parse("7A4418")))
            canvas.DrawPath(beak, horn);
        canvas.Restore();
    }

    /// <summary>Old books if it has one with it, somebody's window, or else a tree that lost its top.</summary>
    private void AddPerch(Layers layers)
    {
        if (isVisitor && layers.IsFramed)
        {
            layers.Add(Polygon.Of([new(-100, 88), new(100, 88), new(100, 124), new(-100, 124)]), Wood.Mix(Dusk, 0.35f));
            layers.Add(Polygon.Of([new(-100, 76), new(100, 76), new(104, 90), new(-104, 90)]), Wood.Mix(Linen, 0.25f));
            return;
        }

        if (beast.Held == null)
        {
            var bark = SKColor.Parse("7A5640");
            layers.Add(Tail.Along((new(20, 104), 6), (new(40, 92), 5), (new(50, 78), 3), (new(52, 68), 1)), bark);
            layers.Add(Curves.Closed(
                new(-27, 72), new(-27, 72), new(-14, 74), new(4, 71), new(18, 74), new(29, 71), new(29, 71), new(26, 92), new(34, 124), new(34, 124),
                new(-34, 124), new(-34, 124), new(-25, 92)), bark);
            foreach (var (x, way) in (ReadOnlySpan<(float, float)>)[(-19, -3), (-11, 2), (-2, -2), (7, 3), (16, 1), (22, 4)])
                layers.Cut(Curves.Open(new(x, 77), new(x + way, 94), new(x * 1.2f, 122)), 0.9f, bark.Mix(Dusk, 0.5f));
            return;
        }

        if (isLibrarian)
            Overdue.Add(layers);
        foreach (var (left, right, top, cover) in (ReadOnlySpan<(float, float, float, string)>)[
            (-40, 46, 106, "2F5C8A"), (-48, 40, 89, "8A2F3E"), (-38, 42, 72, "5A3A9A"),
        ])
        {
            if (top < 80 || !isLibrarian)
                Belongings.AddBook(layers, left, right, top, SKColor.Parse(cover));
        }
    }

    private static void AddClaws(Layers layers, SKPoint ankle)
    {
        foreach (float way in (ReadOnlySpan<float>)[-8, 8, 0])
        {
            layers.Add(Tail.Along(
                (ankle, 3.6f), (new(ankle.X + way * 0.8f, ankle.Y + 5), 3.2f), (new(ankle.X + way, ankle.Y + 10), 2.4f)),
                SKColor.Parse("E8A840"), 0.8f);
            layers.Add(Tail.Along(
                (new(ankle.X + way, ankle.Y + 10), 1.8f), (new(ankle.X + way * 1.05f, ankle.Y + 15), 0.5f)), SKColor.Parse("3A2834"), 0.5f);
        }
    }

    private void AddHead(Layers layers)
    {
        layers.Add(Curves.Closed([.. hasHeart
            ? Mirror((10, -46), (26, -42), (34, -22), (31, -2), (18, 10), (6, 13))
            : Mirror((8, -38), (17, -40), (33, -54), (33, -54), (34, -36), (37, -18), (32, 0), (18, 9), (6, 11))]), coat);
        Fur.Lay(layers, beast.Seed, 50, 7, chance =>
            (new SKPoint(chance.NextSingle() * 70 - 35, -46 + chance.NextSingle() * 20), 260 + chance.NextSingle() * 20));
        if (hasHeart)
        {
            layers.Add(Curves.Closed(
                P(1, 0, -30), P(1, 8, -38), P(1, 22, -36), P(1, 27, -20), P(1, 20, -2), P(1, 2, 8), P(-1, 2, 8),
                P(-1, 20, -2), P(-1, 27, -20), P(-1, 22, -36), P(-1, 8, -38)), pale.Mix(SKColors.White, 0.4f), 1);
            AddRays(layers);
            return;
        }

        foreach (float side in Sides)
        {
            var centre = P(side, 12.4f, -17);
            layers.Add(Curves.Oval(centre, 15.4f, 16), pale, 0.8f);
        }

        AddRays(layers);
        // Brows that run from the beak to the tufts.
        layers.Add(Curves.Closed(
            [.. Mirror((3, -26), (14, -35), (33, -50), (33, -50), (22, -27), (12, -25), (4, -15), (1.6f, -12))]), dark.Mix(coat, 0.25f), 0.8f);
        Fur.Lay(layers, beast.Seed + 1, 24, 7, chance =>
        {
            float x = chance.NextSingle() * 56 - 26;
            return (new SKPoint(x, -20 - MathF.Abs(x) * 0.7f), x > 2 ? -38 : 218);
        });
    }

    /// <summary>Feathers around the eyes.</summary>
    private void AddRays(Layers layers)
    {
        foreach (float side in Sides)
        {
            var centre = P(side, 12.4f, -17);
            Fur.Lay(layers, beast.Seed + 2, 40, 7, chance =>
            {
                float way = chance.NextSingle() * 360;
                return (Limb.From(centre, way, 9 + 3 * chance.NextSingle()), way);
            }, 1.4f);
            layers.Dent(Curves.Oval(centre, 9, 9), 0.6f);
        }
    }

    /// <summary>It is turned a little to the right.</summary>
    private static SKPoint P(float side, float x, float y) => new(side * x * (side > 0 ? 0.95f : 1.02f) + 1.8f, y);

    /// <summary>Points down the right side and up the left one.</summary>
    private static IEnumerable<SKPoint> Mirror(params (float X, float Y)[] right) =>
        right.Select(p => P(1, p.X, p.Y)).Concat(right.Reverse().Select(p => P(-1, p.X, p.Y)));
}
