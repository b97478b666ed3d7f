using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>What lives under a bed, with a bear to hold on to. On top of it jumps somebody who hasn't been told to sleep yet.</summary>
internal sealed class ThingBody(Beast beast, SKColor coat) : IBeastBody
{
    private const float Floor = 84;

    private static readonly SKColor Sheet = SKColor.Parse("F6EEDF"), Mattress = SKColor.Parse("D8CFE6");

    private readonly SKColor pale = beast.ColourOf("pale", coat.Mix(SKColors.White, 0.5f));

    public float Foot => Floor;

    public void Add(Layers layers)
    {
        AddBedstead(layers);
        AddThing(layers);
        AddHunter(layers);
        AddBedding(layers);
        AddBear(layers);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        // Its teeth chatter.
        using (var mouth = Curves.Closed(new(-16, 48), new(-16, 48), new(-10, 39), new(1, 36), new(12, 39), new(18, 48), new(18, 48), new(1, 45)))
        using (var white = Brush.Solid(SKColor.Parse("FFF6E0")))
        using (var line = Brush.Solid(Ink).Line(1.5f))
        {
            canvas.DrawPath(mouth, white);
            canvas.Save();
            canvas.ClipPath(mouth, antialias: true);
            foreach (float x in (ReadOnlySpan<float>)[-8.6f, -3, 3.4f, 9.6f])
                canvas.DrawLine(x, 34, x * 1.15f, 52, line);
            canvas.Restore();
            canvas.DrawPath(mouth, line);
        }

        // Made for the dark, and wide open. They look up, to where it comes from.
        foreach (float side in Sides)
        {
            var middle = P(side, 20, 19);
            using var eye = Curves.Closed(
                P(side, 7, 27), P(side, 8, 13), P(side, 16, 7), P(side, 27, 13), P(side, 36, 27), P(side, 36, 27), P(side, 26, 32), P(side, 14, 32));
            using var glow = Brush.Radial(
                middle.X, middle.Y, 16, SKColor.Parse("FFF6B0"), beast.ColourOf("eyes", SKColor.Parse("F0B02A")), SKColor.Parse("B85A10"));
            using var ink = Brush.Solid(Ink);
            using var rim = Brush.Solid(Ink).Line(2);
            using var slit = Curves.Oval(middle.X, middle.Y - 2, 3.8f, 7);
            using var light = Brush.Solid(SKColors.White);
            canvas.DrawPath(eye, glow);
            canvas.DrawPath(slit, ink);
            canvas.DrawPath(eye, rim);
            canvas.DrawCircle(middle.X - 4, middle.Y - 4, 1.8f, light);
        }
    }

    private static void AddBedstead(Layers layers)
    {
        foreach (var (side, top) in (ReadOnlySpan<(float, float)>)[(-1, -52), (1, -30)])
        {
            layers.Add(Polygon.Of([P(side, 66, top), P(side, 78, top), P(side, 78, Floor), P(side, 66, Floor)]), Wood);
            layers.Add(Curves.Oval(P(side, 72, top - 5), 8, 8), Gold);
        }

        layers.Add(Polygon.Of([new(-68, -8), new(70, -8), new(70, Floor - 2), new(-68, Floor - 2)]), SKColor.Parse("1E1030"));
    }

    /// <summary>With a pot on the head and a sword of wood.</summary>
    private static void AddHunter(Layers layers)
    {
        new Guest(layers, new(8, -26), 1.75f, 8).Add(hasHelmet: true);
        layers.Add(Limb.Along((new(-26, -54), 2.8f), (new(-44, -96), 3.6f)), Straw);
        layers.Add(Limb.Along((new(-40, -64), 2.4f), (new(-22, -71), 2.4f)), Wood);
        layers.Add(Limb.Along((new(2, -38), 4), (new(-17, -42), 3.6f), (new(-26, -53), 3.2f)), SKColor.Parse("D2506A"), joint: new(4, -38));
        layers.Add(Curves.Oval(-28, -58, 5, 5), SKColor.Parse("E8A47C"), 0.9f);
    }

    private void AddThing(Layers layers)
    {
        layers.Add(Curves.Closed(
        [
            P(-1, 20, -6), P(1, 20, -6), .. Fur.Tufts(P(1, 46, 4), P(1, 56, 44), 4, 7), .. Fur.Tufts(P(1, 58, 50), P(1, 52, Floor), 2, 6),
            P(1, 30, Floor + 2), P(-1, 30, Floor + 2), .. Fur.Tufts(P(-1, 58, 50), P(-1, 52, Floor), 2, -6).Reverse(),
            .. Fur.Tufts(P(-1, 46, 4), P(-1, 56, 44), 4, -7).Reverse(),
        ]), coat);
        Fur.Lay(layers, beast.Seed, 130, 10, chance =>
        {
            float way = chance.NextSingle() * 360;
            return (Limb.From(new(1, 34), way, 12 + 38 * chance.NextSingle()), way * 0.4f + 54);
        }, 1.5f);
        var chance = new Random(beast.Seed + 1);
        for (int i = 0; i < 9; i++)
            layers.Tint(
                Curves.Oval(chance.NextSingle() * 96 - 47, 8 + chance.NextSingle() * 60, 4 + 4 * chance.NextSingle(), 4 + 3 * chance.NextSingle()),
                coat.Mix(Dusk, 0.35f).Fade(0.7f));
        foreach (float side in Sides)
            layers.Dent(Curves.Oval(P(side, 21, 21), 17, 14), 0.8f);
    }

    /// <summary>It gives way where somebody lands.</summary>
    private static void AddBedding(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-67, -24), new(-67, -24), new(-40, -22), new(4, -14), new(44, -22), new(69, -24), new(69, -24), new(69, -6), new(69, -6),
            new(44, 2), new(4, 12), new(-40, 2), new(-67, -6), new(-67, -6)), Mattress);
        layers.Add(Curves.Closed(
            new(-64, -27), new(-52, -40), new(-34, -38), new(-30, -26), new(-36, -18), new(-60, -18)), Sheet);
        var quilt = Curves.Closed(
            new(-32, -20), new(-24, -30), new(-8, -24), new(6, -20), new(20, -26), new(40, -32), new(62, -28), new(70, -18), new(72, 2), new(72, 2),
            new(58, 12), new(46, 6), new(32, 18), new(18, 12), new(4, 22), new(-10, 13), new(-22, 18), new(-34, 8), new(-34, 8));
        layers.Add(quilt, SKColor.Parse("E8B444"));
        foreach (var (x, y, colour) in (ReadOnlySpan<(float, float, string)>)[
            (-36, -34, "D2506A"), (-4, -34, "5FAF8A"), (28, -34, "D2506A"), (60, -34, "5FAF8A"),
            (-20, -8, "F6EEDF"), (12, -8, "D2506A"), (44, -8, "F6EEDF"),
        ])
            layers.Tint(Polygon.Of([new(x, y), new(x + 16, y), new(x + 16, y + 26), new(x, y + 26)]), SKColor.Parse(colour));
        foreach (float x in (ReadOnlySpan<float>)[-20, -4, 12, 28, 44, 60])
            layers.Tint(Polygon.Of([new(x - 0.5f, -40), new(x + 0.5f, -40), new(x + 0.5f, 30), new(x - 0.5f, 30)]), Dusk.Fade(0.4f));
        layers.Tint(Polygon.Of([new(-40, -8.5f), new(80, -8.5f), new(80, -7.5f), new(-40, -7.5f)]), Dusk.Fade(0.4f));
        layers.Fold((new(-2, -18), new(-14, -14), new(-30, -20), 4), (new(12, -18), new(26, -14), new(48, -20), 4),
            (new(-4, -14), new(-12, -4), new(-16, 12), 4), (new(14, -14), new(24, -4), new(28, 14), 4), (new(4, -14), new(6, 0), new(4, 18), 4));
    }

    /// <summary>It has one who is braver.</summary>
    private void AddBear(Layers layers)
    {
        Belongings.AddBear(layers, new(1, 65), 0.54f, SKColor.Parse("C88A4A"));
        foreach (float side in Sides)
        {
            layers.Add(Tail.Along((P(side, 56, 50), 10), (P(side, 50, 72), 10), (P(side, 28, 74), 8)), coat.Mix(Dusk, 0.08f),
                joint: P(side, 56, 48));
            for (int i = 0; i < 3; i++)
                layers.Add(Limb.Along((P(side, 24 - i, 68 + i * 5.6f), 3.8f), (P(side, 13 - i, 71 + i * 4.6f), 3)), pale, 0.9f);
        }
    }
}
