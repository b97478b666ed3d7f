using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A rag doll that won't sleep, in its cot. Its nurse has been there from the beginning, and looks it.</summary>
internal sealed class DollBody(Beast beast, SKColor cloth) : IBeastBody
{
    private const float Floor = 92, Rail = 30;

    private static readonly SKColor Paint = SKColor.Parse("E8DCEA"), Gown = SKColor.Parse("4A5A8A");

    private static readonly SKMatrix Tilt = SKMatrix.CreateTranslation(-18, -12).PreConcat(SKMatrix.CreateRotationDegrees(-7))
        .PreConcat(SKMatrix.CreateScale(1.04f, 1.04f));

    private readonly SKColor hair = beast.ColourOf("tips", SKColor.Parse("5A3050"));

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
        using var ink = Brush.Solid(Ink);
        // One button is larger, and the other hangs by its thread.
        foreach (var (x, y, size, colour) in (ReadOnlySpan<(float, float, float, SKColor)>)[
            (-13, -23, 10.4f, SKColor.Parse("E8485A")), (15, -20, 8, SKColor.Parse("3E5A9A")),
        ])
        {
            canvas.DrawCircle(x, y, size + 1.2f, ink);
            using (var button = Brush.Down(y - size, y + size, colour.Mix(SKColors.White, 0.45f), colour, colour.Mix(Ink, 0.4f)))
                canvas.DrawCircle(x, y, size, button);
            using (var rim = Brush.Solid(colour.Mix(Ink, 0.45f)).Line(1.1f))
                canvas.DrawCircle(x, y, size * 0.68f, rim);
            using var thread = Brush.Solid(SKColor.Parse("FFF2D0")).Line(1.2f);
            canvas.DrawLine(x - size * 0.3f, y - size * 0.3f, x + size * 0.3f, y + size * 0.3f, thread);
            canvas.DrawLine(x + size * 0.3f, y - size * 0.3f, x - size * 0.3f, y + size * 0.3f, thread);
        }

        using var brow = Brush.Solid(Ink).Line(2.6f);
        canvas.DrawLine(-26, -40, -6, -34, brow);
        canvas.DrawLine(7, -33, 25, -36, brow);
    }

    private void AddHead(Layers layers)
    {
        foreach (var (x, y, way) in (ReadOnlySpan<(float, float, float)>)[
            (-26, -36, 205), (-18, -46, 232), (-6, -51, 258), (8, -51, 284), (20, -45, 308), (28, -35, 335),
        ])
            layers.Add(Tail.Along(
                (new(x, y), 4.4f), (Limb.From(new(x, y), way, 10), 4),
                (Limb.From(new(x, y), way + 22, 19), 3), (Limb.From(new(x, y), way + 8, 26), 0.8f)), hair, 0.9f);
        layers.Add(Curves.Closed([.. Mirror((12, -52), (31, -44), (38, -20), (32, 8), (14, 22))]), cloth.Mix(SKColors.White, 0.1f));
        Weave(layers, new SKRect(-40, -54, 42, 24));
        // Four hundred years are under these eyes.
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-13, -19, 14), (15, -16, 11.4f)])
            layers.Tint(Curves.Oval(x, y, size, size), SKColor.Parse("5A3A7A").Fade(0.55f));
        foreach (float side in Sides)
            layers.Tint(Curves.Oval(P(side, 28, 0), 6, 5), Red.Fade(0.4f));
        AddStitches(layers, new(2, -51), new(2, -38), 3);
        layers.Add(Curves.Closed(new(-16, -2), new(1, -7), new(18, -1), new(19, 10), new(1, 19), new(-17, 9)), SKColor.Parse("4A1020"));
        layers.Tint(Curves.Oval(2, 15, 11, 7), SKColor.Parse("D8606A"));
        // What held it shut.
        foreach (float x in (ReadOnlySpan<float>)[-11, -3, 6, 13])
        {
            layers.Cut(Curves.Open(new(x, -9), new(x + 0.6f, 0)), 1.3f);
            layers.Cut(Curves.Open(new(x, 11), new(x + 1, 20)), 1.3f);
        }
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
        SKPoint corner = new(66, Rail + 5);
        SKPoint[] ends = [new(36, Rail + 5), new(42, 54), new(54, 66), new(66, 70)];
        foreach (var end in ends)
            layers.AddThread(Curves.Open(corner, end), 0.5f, SKColors.White);
        foreach (float share in (ReadOnlySpan<float>)[0.4f, 0.7f])
            for (int i = 0; i < 3; i++)
                layers.AddThread(Curves.Open(Limb.Towards(corner, ends[i], share), Limb.Towards(corner, Limb.Towards(ends[i], ends[i + 1], 0.5f),
                    share * 0.84f), Limb.Towards(corner, ends[i + 1], share)), 0.5f, SKColors.White);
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
