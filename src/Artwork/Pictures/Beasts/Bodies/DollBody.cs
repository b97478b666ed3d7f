using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A rag rabbit that can't sleep, in its cot. Its nurse has been there from the beginning, and looks it.</summary>
internal sealed class DollBody(Beast beast, SKColor cloth) : IBeastBody
{
    private const float Floor = 92, Rail = 30;

    private static readonly SKColor Paint = SKColor.Parse("E8DCEA"), Gown = SKColor.Parse("4A5A8A"), Lining = SKColor.Parse("E8909A");

    private static readonly SKMatrix Tilt = SKMatrix.CreateTranslation(-18, -12).PreConcat(SKMatrix.CreateRotationDegrees(-7))
        .PreConcat(SKMatrix.CreateScale(1.04f, 1.04f));

    public float Foot => Floor;

    public void Add(Layers layers)
    {
        AddNurse(layers);
        foreach (float x in (ReadOnlySpan<float>)[-22, 2])
            layers.Add(Limb.Along((new(x, 50), 9), (new(x - 2, 78), 10)), cloth.Mix(Dusk, 0.16f));
        layers.Add(Curves.Closed(new(-30, 0), new(8, 0), new(18, 20), new(16, 50), new(6, 62), new(-26, 62), new(-38, 50), new(-40, 20)), cloth);
        Weave(layers, new SKRect(-44, 0, 22, 64));
        using (layers.Transform(Tilt))
            AddHead(layers);
        AddBottle(layers);
        AddCot(layers);
        // It shakes the bars.
        foreach (var (shoulder, elbow, hand) in (ReadOnlySpan<(SKPoint, SKPoint, SKPoint)>)[
            (new(-34, 16), new(-58, 16), new(-52, Rail)), (new(12, 16), new(34, 18), new(28, Rail)),
        ])
        {
            layers.Add(Tail.Along((shoulder, 8), (elbow, 7.6f), (hand, 8.4f)), cloth, joint: shoulder);
            AddStitches(layers, hand + new SKPoint(-7, -5), hand + new SKPoint(7, -5), 3);
        }

        AddWeb(layers);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        canvas.Concat(in Tilt);
        // Wide awake, and red from it.
        foreach (float side in Sides)
        {
            var middle = P(side, 15, -21);
            using (var rim = Brush.Solid(Ink))
                canvas.DrawCircle(middle, 12.6f, rim);
            using (var white = Brush.Solid(SKColor.Parse("FFFBEA")))
                canvas.DrawCircle(middle, 11.4f, white);
            using (var vein = Brush.Solid(Red.Fade(0.7f)).Line(0.8f))
            {
                foreach (float way in (ReadOnlySpan<float>)[20, 60, 130, 170, 215, 325])
                    canvas.DrawLine(Limb.From(middle, way, 10.6f), Limb.From(middle, way + 9, 7), vein);
            }

            using (var iris = Brush.Radial(middle.X, middle.Y + 2, 6.4f, SKColors.White, beast.Eyes, beast.Eyes.Mix(Ink, 0.4f)))
                canvas.DrawCircle(middle, 5.8f, iris);
            using (var pupil = Brush.Solid(Ink))
                canvas.DrawCircle(middle, 2.4f, pupil);
            using var gleam = Brush.Solid(SKColors.White);
            canvas.DrawCircle(middle.X - 2.4f, middle.Y - 2.6f, 1.6f, gleam);
        }

        using var brow = Brush.Solid(Ink).Line(2.6f);
        foreach (float side in Sides)
            canvas.DrawLine(P(side, 5, -35), P(side, 25, -41), brow);
    }

    private void AddHead(Layers layers)
    {
        // One has lost its stuffing.
        layers.Add(Curves.Closed(
            new(-10, -46), new(-20, -74), new(-40, -84), new(-58, -68), new(-60, -36), new(-54, -22), new(-46, -30), new(-44, -54),
            new(-34, -60), new(-28, -36)), cloth);
        layers.Cut(Curves.Open(new(-42, -80), new(-38, -68), new(-42, -56)), 1.1f);
        layers.Add(Curves.Closed(new(6, -44), new(4, -80), new(12, -106), new(24, -106), new(32, -80), new(28, -40)), cloth);
        layers.Tint(Curves.Closed(new(12, -44), new(11, -80), new(17, -98), new(21, -98), new(25, -80), new(22, -44)), Lining);
        layers.Add(Curves.Closed([.. Mirror((12, -52), (31, -44), (38, -20), (32, 8), (14, 22))]), cloth.Mix(SKColors.White, 0.1f));
        Weave(layers, new SKRect(-40, -54, 42, 24));
        // Four hundred years are under these eyes.
        foreach (float side in Sides)
        {
            layers.Tint(Curves.Oval(P(side, 15, -17), 15, 15), SKColor.Parse("5A3A7A").Fade(0.55f));
            layers.Tint(Curves.Oval(P(side, 29, 2), 6, 5), Red.Fade(0.4f));
        }

        layers.Add(Polygon.Of([new(12, -72), new(28, -68), new(26, -54), new(11, -57)]), Gown.Mix(SKColors.White, 0.3f), 0.8f);
        AddStitches(layers, new(12, -72), new(28, -68), 3);
        AddStitches(layers, new(11, -57), new(26, -54), 3);
        layers.Add(Curves.Closed(new(-16, 3), new(1, -2), new(18, 3), new(18, 12), new(1, 20), new(-16, 12)), SKColor.Parse("4A1020"));
        layers.Tint(Curves.Oval(2, 16, 10, 5), SKColor.Parse("D8606A"));
        layers.Add(Polygon.Of([new(-5, 1), new(7, 1), new(7, 8), new(-5, 8)]), SKColors.White, 0.8f);
        layers.Cut(Curves.Open(new(1, 1), new(1, 8)), 0.9f);
        layers.Add(Curves.Closed(new(-6, -8), new(8, -8), new(1, 1)), Lining, 0.9f);
    }

    /// <summary>She still has the bottle ready.</summary>
    private static void AddNurse(Layers layers)
    {
        layers.Add(Curves.Closed(new(36, -22), new(60, -24), new(74, -8), new(78, 40), new(78, 84), new(78, 84), new(24, 84), new(24, 84),
            new(24, 20)), Gown);
        layers.Fold((new(62, -10), new(68, 20), new(64, 70), 6), (new(46, -6), new(46, 20), new(44, 70), 5));
        layers.Add(Curves.Closed(new(34, -14), new(48, -20), new(64, -16), new(60, -8), new(48, -4), new(36, -6)), Linen, 0.9f);
        using var moved = layers.Move(new(49, -46), 13);
        foreach (float way in (ReadOnlySpan<float>)[-170, -146, -122, -98, -74, -50, -26, -2])
        {
            var frill = Limb.From(new(0, 0), way, 22);
            layers.Add(Curves.Oval(frill, 8, 8), Linen, 0.9f);
        }

        layers.Add(Curves.Closed(new(-23, 0), new(-20, -18), new(0, -26), new(20, -18), new(23, 0), new(12, 10), new(-12, 10)),
            Linen.Mix(SKColors.White, 0.4f), 0.9f);
        Bones.AddSkull(layers, new(-1, 1), 1.6f, SKColor.Parse("8AD8F8"), new(-1.4f, 1.4f), gape: 3);
        // Her lids are heavy.
        foreach (float side in Sides)
            layers.Add(Curves.Closed(new(side * 7.7f - 8, 0), new(side * 7.7f - 8, 0), new(side * 7.7f - 6, -8), new(side * 7.7f + 6, -8),
                new(side * 7.7f + 8, 0), new(side * 7.7f + 8, 0)), Bones.Colour.Mix(Dusk, 0.18f), 0.8f);
    }

    private static void AddBottle(Layers layers)
    {
        Bones.AddArm(layers, new(70, 8), new(72, 30), new(56, 20), 1.3f);
        using (layers.Move(new(47, 10), -24))
        {
            layers.Add(Curves.Closed(new(-7, 14), new(-7, 14), new(-8, -6), new(-4, -12), new(4, -12), new(8, -6), new(7, 14), new(7, 14)),
                SKColor.Parse("E4F0F4"));
            layers.Tint(Polygon.Of([new(-10, 0), new(10, -3), new(10, 18), new(-10, 18)]), SKColors.White);
            layers.Add(Limb.Along((new(-5, -12), 2.6f), (new(5, -12), 2.6f)), Red, 0.9f);
            layers.Add(Curves.Closed(new(-4, -14), new(-3, -22), new(3, -22), new(4, -14)), SKColor.Parse("E8B070"), 0.9f);
        }

        Bones.AddHand(layers, new(58, 20), 200, 1.1f, 0, isThumbIn: true);
    }

    private static void AddCot(Layers layers)
    {
        for (int i = 0; i < 8; i++)
            layers.Add(Limb.Along((new(-57 + i * 16.6f, Rail), 3), (new(-57 + i * 16.6f, Floor - 10), 3)), Paint);
        layers.Add(Limb.Along((new(-70, Floor - 9), 4.6f), (new(72, Floor - 9), 4.6f)), Paint);
        layers.Add(Limb.Along((new(-70, Rail), 5.4f), (new(72, Rail), 5.4f)), Paint.Mix(SKColors.White, 0.3f));
        foreach (float side in Sides)
        {
            layers.Add(Polygon.Of([P(side, 66, Rail - 16), P(side, 77, Rail - 16), P(side, 77, Floor), P(side, 66, Floor)]), Paint);
            layers.Add(Curves.Oval(P(side, 71.5f, Rail - 21), 7.6f, 7.6f), Gold);
        }
    }

    private static void AddWeb(Layers layers)
    {
        var corner = new SKPoint(66, Rail + 5);
        SKPoint[] ends = [new(36, Rail + 5), new(42, 54), new(54, 66), new(66, 70)];
        foreach (var end in ends)
            layers.AddThread(Curves.Open(corner, end), 0.5f, SKColors.White);
        foreach (float share in (ReadOnlySpan<float>)[0.4f, 0.7f])
        {
            for (int i = 0; i < 3; i++)
                layers.AddThread(Curves.Open(Limb.Towards(corner, ends[i], share), Limb.Towards(corner, Limb.Towards(ends[i], ends[i + 1], 0.5f),
                    share * 0.84f), Limb.Towards(corner, ends[i + 1], share)), 0.5f, SKColors.White);
        }
    }

    private static void Weave(Layers layers, SKRect area)
    {
        using var threads = new SKPathBuilder();
        for (float x = area.Left; x < area.Right; x += 4)
            threads.AddRect(new SKRect(x, area.Top, x + 0.7f, area.Bottom));
        for (float y = area.Top; y < area.Bottom; y += 4)
            threads.AddRect(new SKRect(area.Left, y, area.Right, y + 0.7f));
        layers.Tint(threads.Detach(), Dusk.Fade(0.2f));
    }

    private static void AddStitches(Layers layers, SKPoint from, SKPoint to, int count)
    {
        float across = Limb.Direction(from, to) + 90;
        for (int i = 0; i < count; i++)
        {
            var middle = Limb.Towards(from, to, (i + 0.5f) / count);
            layers.Cut(Curves.Open(Limb.From(middle, across, 3), Limb.From(middle, across, -3)), 1);
        }
    }
}
