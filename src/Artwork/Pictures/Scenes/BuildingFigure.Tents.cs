using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>Tents and a hut, out of which a lamp shines.</summary>
internal sealed partial class BuildingFigure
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
        // The side hangs through a little, and is mended.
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

    private static void DrawGoblinTent(Masonry stone)
    {
        var scene = stone.Scene;
        SKColor hide = scene.Mood.Cloth.Mix(Lit(scene, "7A5A3A"), 0.25f), bone = Lit(scene, "F0E4C8"), wood = Lit(scene, "7A4C30");
        foreach (float lean in (ReadOnlySpan<float>)[-34, 30, -12, 14])
            Pole(scene, new(Middle + lean, 18 + MathF.Abs(lean) * 0.3f), new(Middle - lean * 0.4f, 72), 3, wood);
        Hang(scene, (across, down) =>
        {
            var place = Around(across, float.Lerp(10, 76, MathF.Pow(down, 0.85f)), 52, Foot - 9, 9 * down, down);
            return down < 1 ? place : place + new SKPoint(0, 4 * MathF.Sin(across * 23) - 2);
        }, 6, i => i % 3 == 1 ? hide.Mix(wood, 0.35f) : hide.Mix(Night, i % 2 * 0.12f), Bright, Dim);
        Inside(scene, [new(Middle, 112), new(112, 136), new(125, Foot), new(75, Foot), new(88, 136)]);
        using (var seam = Brush.Solid(bone).Line(2))
        {
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(61, 128), (57, 140), (53, 152), (136, 116), (140, 128), (144, 140), (148, 152)])
                scene.Canvas.DrawLine(x - 5, y - 2, x + 5, y + 2, seam);
        }

        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            SKPoint At(float x, float y) => new(Middle + side * x, y);
            scene.Ink(Curves.Closed(
                At(28, Foot), At(28, Foot), At(42, 160), At(36, 128), At(20, 108), At(20, 108),
                At(50, 124), At(56, 158), At(44, Foot), At(44, Foot)), bone);
        }

        // Somebody's skull says who lives here.
        scene.Ink(Curves.Closed(
            new(82, 90), new(86, 74), new(100, 69), new(114, 74), new(118, 90), new(109, 100), new(108, 110), new(92, 110), new(91, 100)), bone);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            scene.Ink(Curves.Closed(
                new(Middle + side * 15, 78), new(Middle + side * 15, 78), new(Middle + side * 32, 74), new(Middle + side * 36, 56),
                new(Middle + side * 36, 56), new(Middle + side * 42, 80), new(Middle + side * 18, 88)), bone.Mix(wood, 0.3f));
            scene.Ink(Curves.Oval(Middle + side * 8, 90, 5, 5), Lamp);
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

    /// <summary>On the way down from one place to the next, where cloth hangs through.</summary>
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

    private static void Pennant(Scene scene, SKPoint foot, float tall, SKColor cloth)
    {
        float top = foot.Y - tall;
        Pole(scene, foot, new(foot.X, top), 1.5f);
        scene.Ink(Curves.Closed(
            new(foot.X + 2, top), new(foot.X + 2, top), new(foot.X + 16, top + 4), new(foot.X + 34, top + 5), new(foot.X + 34, top + 5),
            new(foot.X + 16, top + 14), new(foot.X + 2, top + 17), new(foot.X + 2, top + 17)), cloth);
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
