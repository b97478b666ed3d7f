using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>Tents, huts and other homes, out of which a lamp shines.</summary>
internal partial class BuildingFigure
{
    // How light the left side of what is round is, and how dark the right one.
    private const float Bright = -0.35f, Dim = 0.5f;

    private static void DrawCampingTent(Masonry stone)
    {
        var scene = stone.Scene;
        var (cloth, wood) = (scene.Mood.Cloth, Lit(scene, "8A5E3A"));
        SKPoint ridge = new(88, 78), end = new(158, 70), left = new(34, Foot), right = new(142, Foot), back = new(190, 172);
        Rope(scene, ridge, new(16, Foot - 2));
        Rope(scene, end, new(196, 158));
        Pole(scene, new(88, 60), new(88, 96), 2.5f);
        Pole(scene, new(158, 54), new(158, 84), 2.5f);
        // The side sags a little, and is mended.
        Hang(scene, (across, down) => Sag(Along(ridge, end, across), Along(right, back, across), down, 5), 5, _ => cloth, 0.1f, 0.35f);
        using (var patch = Brush.Solid(cloth.Mix(wood, 0.5f)))
            scene.Ink(Polygon.Of([new(134, 116), new(152, 112), new(157, 130), new(138, 134)]), patch);
        Inside(scene, [ridge, right, left]);
        Hang(scene, (across, down) => Sag(ridge, Along(left, new(72, Foot), across), down, -3), 2, _ => cloth, -0.35f, -0.1f);
        Hang(scene, (across, down) => Sag(ridge, Along(new(118, Foot), right, across), down, 4), 2, _ => cloth, -0.25f, 0);
    }

    private static void DrawArmyTent(Masonry stone)
    {
        var scene = stone.Scene;
        var (cloth, pale) = (scene.Mood.Cloth, Lit(scene, "F2E6CC"));
        SKPoint ridge = new(82, 66), end = new(142, 60);
        Pennant(scene, ridge, 44, Lit(scene, "D8483E"));
        Rope(scene, new(34, 116), new(8, Foot - 2));
        Rope(scene, new(186, 108), new(196, 172));
        Hang(
            scene, (across, down) => Along(new(130 + 54 * across, 116 - 8 * across), new(132 + 54 * across, Foot - 14 * across), down), 4,
            _ => cloth, 0.35f, 0.5f);
        Inside(scene, [ridge, new(132, 116), new(132, Foot), new(32, Foot), new(32, 116)]);
        Hang(
            scene, (across, down) => Along(Along(new(32, 112), ridge, across), Along(new(32, Foot), new(70, Foot), across), down), 3,
            _ => cloth, -0.35f, -0.1f);
        Hang(
            scene, (across, down) => Along(Along(ridge, new(132, 112), across), Along(new(114, Foot), new(132, Foot), across), down), 3,
            _ => cloth, -0.2f, 0.05f);
        Hang(
            scene, (across, down) => Sag(Along(ridge, end, across), Along(new(138, 118), new(192, 108), across), down, 3), 5,
            i => i % 2 == 0 ? pale : cloth, 0.05f, 0.3f);
        Scallops(scene, [new(26, 118), ridge, new(138, 118)], 8, pale);
    }

    private static void DrawHut(Masonry stone)
    {
        var scene = stone.Scene;
        SKColor clay = Lit(scene, "C08A5C"), straw = Lit(scene, "E0B45A");
        Hang(scene, (across, down) => Around(across, 54, 112, Foot - 8, 8, down), 7, i => clay.Mix(Night, i % 2 * 0.08f), Bright, Dim);
        Inside(scene, Arch(15, 156));
        // Thatch in three layers, the highest last
        foreach (var (top, foot, half) in (ReadOnlySpan<(float, float, float)>)[(82, 130, 84), (58, 102, 64), (30, 74, 42)])
        {
            Hang(scene, (across, down) =>
            {
                var place = Around(across, float.Lerp(half * 0.35f, half, down), top, foot, half * 0.14f, down);
                return down < 1 ? place : place + new SKPoint(0, 4 * MathF.Sin(across * 31));
            }, 17, i => straw.Mix(Night, i * 7 % 5 * 0.05f), Bright, Dim);
        }

        Hang(scene, (across, down) => Around(across, float.Lerp(14, 9, down), 16, 38, 2, down), 5, i => straw.Mix(Night, i % 2 * 0.15f), Bright, Dim);
        using var cord = Brush.Solid(clay.Mix(Night, 0.4f)).Line(4);
        scene.Canvas.DrawLine(90, 36, 110, 36, cord);
    }

    /// <summary>A cottage on planks in an oak, with a ladder.</summary>
    private static void DrawTreeHouse(Masonry stone)
    {
        var scene = stone.Scene;
        var plank = Lit(scene, "C08E56");
        using (var oak = WaysideFigure.Find("oak", new SKRect(4, 4, 196, Foot), Tone.Find("green")!)!)
            oak.Draw(scene.Canvas, new Lighting(scene.Mood.Moon, scene.Mood.Moon, scene.Mood.Far, scene.Mood.Far));
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            Pole(scene, new(Middle + side * 8, 160), new(Middle + side * 46, 132), 3);
        House(stone, new SKRect(58, 88, 104, 126), 30);
        Hang(scene, (across, down) => new(float.Lerp(40, 162, across), float.Lerp(124, 135, down)), 7, i => plank.Mix(Night, i % 2 * 0.1f), 0, 0.25f);
        foreach (float x in (ReadOnlySpan<float>)[140, 155])
            Pole(scene, new(x, 128), new(x + 6, Foot), 2, plank);
        for (float y = 143; y < Foot; y += 13)
            Pole(scene, new(141 + (y - 128) * 0.1f, y), new(155 + (y - 128) * 0.1f, y), 1.6f, plank);
    }

    private static void DrawPavilion(Masonry stone)
    {
        var scene = stone.Scene;
        SKColor cloth = scene.Mood.Cloth, pale = Lit(scene, "F2E6CC"), gold = Lit(scene, "F0B93E");
        Pennant(scene, new(Middle, 42), 32, Lit(scene, "D8483E"));
        Rope(scene, new(26, 100), new(6, Foot - 4));
        Rope(scene, new(174, 100), new(194, Foot - 4));
        SKColor Stripe(int i) => i % 2 == 0 ? cloth : pale;
        Hang(scene, (across, down) => Around(across, float.Lerp(62, 72, down), 96, Foot - 9, 9, down), 9, Stripe, Bright, Dim);
        Inside(scene, [new(Middle, 108), new(126, Foot), new(74, Foot)]);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            Hang(scene, (across, down) => new(
                Middle + side * (float.Lerp(2, 21, MathF.Sin(down * 2.2f)) + across * float.Lerp(2, 14, down)), float.Lerp(104, Foot, down)),
                2, _ => cloth, side * 0.2f, side * 0.2f - 0.1f);
        }

        Hang(scene, (across, down) => Around(across, 2 + 74 * MathF.Pow(down, 1.35f), 40, 104, 10, down), 9, Stripe, Bright, Dim);
        Scallops(scene, [.. Enumerable.Range(0, 10).Select(i => Around(i / 9f, 76, 40, 104, 10, 1))], 1, gold);
        scene.Ink(Curves.Oval(Middle, 40, 5, 5), gold);
    }

    /// <summary>A barrel as large as a cottage, in which somebody lives.</summary>
    private static void DrawBarrelHouse(Masonry stone)
    {
        const float Half = 62;
        var scene = stone.Scene;
        SKPoint middle = new(84, 124), back = new(134, 112);
        SKColor wood = Lit(scene, "A8703E"), iron = Lit(scene, "7C7A88");
        Pole(scene, new(130, 70), new(130, 34), 5, iron);
        Pole(scene, new(122, 34), new(138, 34), 3, iron);
        foreach (float x in (ReadOnlySpan<float>)[34, 112, 156])
            scene.Ink(Polygon.Of([new(x - 12, Foot), new(x - 6, 168), new(x + 8, 168), new(x + 14, Foot)]), wood.Mix(Night, 0.4f));
        SKPoint Side(float across, float down) =>
            Light.Around(Along(middle, back, down), Half - 10 * down + 8 * MathF.Sin(down * MathF.PI), float.Lerp(-0.45f, 2.75f, across));
        Hang(scene, Side, 9, i => wood.Mix(Night, i % 2 * 0.12f), Bright, Dim);
        foreach (float down in (ReadOnlySpan<float>)[0.34f, 0.82f])
            Hoop([.. Enumerable.Range(0, 17).Select(i => Side(i / 16f, down))]);
        Hang(scene, (across, down) =>
        {
            float x = 2 * across - 1;
            return middle + new SKPoint(x * Half, (2 * down - 1) * Half * MathF.Sqrt(MathF.Max(0, 1 - x * x)));
        }, 8, i => wood.Mix(Sun, 0.1f + i % 2 * 0.08f), -0.1f, 0.15f);
        Hoop([.. Enumerable.Range(0, 33).Select(i => Light.Around(middle, Half, i * MathF.Tau / 32))]);
        Inside(scene, [.. Arch(19, 136).Select(corner => corner - new SKPoint(Middle - middle.X, 8))]);

        void Hoop(SKPoint[] way)
        {
            using var hoop = Curves.Open(way);
            using (var line = Brush.Solid(scene.InkColour).Line(10))
                scene.Canvas.DrawPath(hoop, line);
            using var band = Brush.Solid(iron).Line(6);
            scene.Canvas.DrawPath(hoop, band);
        }
    }

    private static void DrawDesertTent(Masonry stone)
    {
        var scene = stone.Scene;
        SKColor cloth = scene.Mood.Cloth, pale = Lit(scene, "F2E6CC"), gold = Lit(scene, "F0B93E"), red = Lit(scene, "B8403C");
        Rope(scene, new(20, 92), new(4, Foot - 4));
        Rope(scene, new(180, 92), new(196, Foot - 4));
        Inside(scene, [new(30, 106), new(170, 106), new(172, Foot - 8), new(28, Foot - 8)]);
        using (var rug = Brush.Solid(red))
            scene.Ink(Polygon.Of([new(46, 170), new(154, 170), new(170, Foot), new(30, Foot)]), rug);
        using (var hem = Brush.Solid(gold).Line(2.5f))
            scene.Canvas.DrawLine(36, Foot - 6, 164, Foot - 6, hem);
        foreach (var (x, y, colour) in (ReadOnlySpan<(float, float, SKColor)>)[(70, 160, gold), (132, 160, cloth.Mix(Sun, 0.25f)), (88, 166, pale)])
            scene.Ink(Curves.Closed(
                new(x - 15, y - 8), new(x, y - 10), new(x + 15, y - 8), new(x + 16, y + 9), new(x, y + 10), new(x - 16, y + 9)), colour);
        Pole(scene, new(Middle, 52), new(Middle, 108), 3);
        scene.Ink(Curves.Closed(new(Middle, 104), new(109, 114), new(105, 128), new(95, 128), new(91, 114)), Lamp.Mix(Sun, 0.4f));
        Light.Glow(scene.Canvas, new(Middle, 118), 52, Lamp.Fade(0.6f));
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            // Tied back to the poles
            Hang(scene, (across, down) => new(
                Middle + side * (80 - across * float.Lerp(42, 13, MathF.Sin(MathF.Min(1, down * 1.5f) * MathF.PI / 2)) - 2 * down),
                float.Lerp(104, Foot - 3, down)), 4, i => i % 2 == 0 ? cloth : cloth.Mix(Night, 0.16f), side * 0.2f, side * 0.2f);
            using var cord = Brush.Solid(gold).Line(4);
            scene.Canvas.DrawLine(Middle + side * 65, 150, Middle + side * 81, 146, cord);
        }

        Hang(scene, (across, down) => Sag(
            Around(across, 12, 48, 48, 3, 1), Around(across, 92, 98, 98, 9, 1), down, 9), 9, i => i % 2 == 0 ? cloth : pale, Bright, Dim);
        Scallops(scene, [.. Enumerable.Range(0, 10).Select(i => Around(i / 9f, 92, 98, 98, 9, 1))], 1, gold);
        scene.Ink(Curves.Oval(Middle, 46, 5, 6), gold);
    }

    /// <summary>Breadths of cloth side by side, with a line of ink around them.</summary>
    /// <param name="at">Where a place of the cloth is, by the share across and down.</param>
    /// <param name="dye">Of a breadth, by its number.</param>
    /// <param name="left">With <paramref name="right"/> how dark the sides are. Less than 0 is light.</param>
    private static void Hang(Scene scene, Func<float, float, SKPoint> at, int count, Func<int, SKColor> dye, float left, float right)
    {
        const int Steps = 8;
        int pieces = count * 4;
        using (var outline = Polygon.Of([
            .. Enumerable.Range(0, pieces + 1).Select(i => at((float)i / pieces, 0)),
            .. Enumerable.Range(1, Steps).Select(i => at(1, (float)i / Steps)),
            .. Enumerable.Range(0, pieces).Select(i => at(1 - (i + 1f) / pieces, 1)),
            .. Enumerable.Range(1, Steps - 1).Select(i => at(0, 1 - (float)i / Steps))]))
        using (var line = Brush.Solid(scene.InkColour).Line(4))
        {
            line.StrokeJoin = SKStrokeJoin.Round;
            scene.Canvas.DrawPath(outline, line);
            using var ground = Brush.Solid(dye(0));
            scene.Canvas.DrawPath(outline, ground);
        }

        // At night the lamp inside and the fire before it light it up.
        bool isNight = scene.Moon.X > 0;
        var warm = Sun.Mix(Lamp, 0.25f);
        using var glow = Brush.Radial(Middle, 140, 120, warm.Fade(0.75f), warm.Fade(0.55f), warm.Fade(0.3f), warm.Fade(0.1f))
            .Mode(SKBlendMode.Overlay);
        using var seam = Brush.Solid(scene.InkColour.Fade(0.55f)).Line(1);
        for (int i = 0; i < count; i++)
        {
            float from = (float)i / count, to = (i + 1f) / count, dark = float.Lerp(left, right, (from + to) / 2);
            var colour = dark < 0 ? dye(i).Mix(Sun, -dark) : dye(i).Mix(Night, dark);
            using var breadth = Polygon.Of([
                .. Enumerable.Range(0, Steps + 1).Select(down => at(from, (float)down / Steps)),
                .. Enumerable.Range(0, 5).Select(step => at(float.Lerp(from, to, step / 4f), 1)),
                .. Enumerable.Range(0, Steps + 1).Select(down => at(to, 1 - (float)down / Steps))]);
            using (var fill = Brush.Linear(at(from, 0.6f), at(to, 0.6f), colour.Mix(Sun, 0.12f), colour, colour.Mix(Night, 0.22f)))
                scene.Canvas.DrawPath(breadth, fill);
            using (var shade = Brush.Linear(at((from + to) / 2, 0), at((from + to) / 2, 1), Night.Fade(0), Night.Fade(0.05f), Night.Fade(0.3f)))
                scene.Canvas.DrawPath(breadth, shade);
            if (isNight)
                scene.Canvas.DrawPath(breadth, glow);
            if (i == 0)
                continue;
            using var edge = Curves.Open([.. Enumerable.Range(0, Steps + 1).Select(down => at(from, (float)down / Steps))]);
            scene.Canvas.DrawPath(edge, seam);
        }
    }

    private static SKPoint Along(SKPoint from, SKPoint to, float share) => Limb.Towards(from, to, share);

    /// <summary>On the way down from one place to the next, where cloth sags.</summary>
    private static SKPoint Sag(SKPoint from, SKPoint to, float down, float deep) =>
        Along(from, to, down) + new SKPoint(-deep * MathF.Sin(down * MathF.PI), deep * MathF.Sin(down * MathF.PI));

    /// <summary>On the half of something round that is seen, from a little above.</summary>
    /// <param name="across">Of that half, from 0 to 1.</param>
    /// <param name="bulge">How much lower its middle is than its sides.</param>
    private static SKPoint Around(float across, float half, float top, float foot, float bulge, float down)
    {
        float turn = (across - 0.5f) * MathF.PI;
        return new(Middle + half * MathF.Sin(turn), float.Lerp(top, foot, down) + bulge * MathF.Cos(turn));
    }

    /// <summary>An opening through which the lamp inside shines.</summary>
    private static void Inside(Scene scene, SKPoint[] corners)
    {
        float low = corners.Max(corner => corner.Y), high = corners.Min(corner => corner.Y);
        var place = new SKPoint(corners.Average(corner => corner.X), float.Lerp(high, low, 0.7f));
        using var light = Brush.Radial(place.X, place.Y, (low - high) * 0.75f, Lamp.Mix(Sun, 0.5f), Lamp, Lamp.Mix(Ember, 0.6f), Ember);
        scene.Ink(Polygon.Of(corners), light);
    }

    private static void Pole(Scene scene, SKPoint from, SKPoint to, float half, SKColor? wood = null)
    {
        using (var line = Brush.Solid(scene.InkColour).Line(half * 2 + 3))
            scene.Canvas.DrawLine(from, to, line);
        using var body = Brush.Solid(wood ?? Lit(scene, "8A5E3A")).Line(half * 2);
        scene.Canvas.DrawLine(from, to, body);
    }

    private static void Rope(Scene scene, SKPoint from, SKPoint peg)
    {
        using (var line = Brush.Solid(Lit(scene, "C8A878")).Line(1.6f))
            scene.Canvas.DrawLine(from, peg, line);
        Pole(scene, peg + new SKPoint(0, -5), peg + new SKPoint(0, 2), 1.5f);
    }

    private static void Pennant(Scene scene, SKPoint foot, float tall, SKColor cloth, float size = 1)
    {
        SKPoint At(float x, float y) => new(foot.X + x * size, foot.Y - tall + y * size);
        Pole(scene, foot, At(0, 0), 1.5f * size);
        scene.Ink(Curves.Closed(At(2, 0), At(2, 0), At(16, 4), At(34, 5), At(34, 5), At(16, 14), At(2, 17), At(2, 17)), cloth);
    }

    /// <summary>A row of flaps that hang from an edge.</summary>
    private static void Scallops(Scene scene, SKPoint[] edge, int count, SKColor cloth)
    {
        for (int i = 0; i < edge.Length - 1; i++)
        {
            for (int flap = 0; flap < count; flap++)
            {
                SKPoint from = Along(edge[i], edge[i + 1], (float)flap / count), to = Along(edge[i], edge[i + 1], (flap + 1f) / count);
                SKPoint low = Along(from, to, 0.5f) + new SKPoint(0, 10), aside = new((to.X - from.X) / 4, 2);
                scene.Ink(
                    Curves.Closed(from, from, low - aside, low, low + new SKPoint(aside.X, -aside.Y), to, to),
                    cloth.Mix(Night, 0.3f * i / edge.Length));
            }
        }
    }

    private static SKPoint[] Arch(float half, float top)
    {
        var round = Enumerable.Range(0, 9).Select(i => Light.Around(new(Middle, top), half, MathF.PI * (i / 8f - 0.5f)));
        return [new(Middle - half, Foot), .. round, new(Middle + half, Foot)];
    }
}
