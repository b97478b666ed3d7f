using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A slug in a race. It has trained to be slow, and its mouth arrives first.</summary>
internal sealed class SlugBody(Beast beast, SKColor skin) : IBeastBody
{
    private static readonly SKColor Band = SKColor.Parse("F4F0F8");

    /// <summary>How it leans forward, with a head that is larger than its foot.</summary>
    private static readonly SKMatrix Lean = SKMatrix.CreateRotationDegrees(15, 0, 90).PreConcat(SKMatrix.CreateScale(1.2f, 1.2f, 0, 90));

    private readonly SKColor pale = beast.ColourOf("pale", skin.Mix(SKColor.Parse("FFE8F4"), 0.55f));

    public float Foot => 122;

    public float Bust => 52;

    public (float Left, float Right) Core => (-66, 110);

    public void Add(Layers layers)
    {
        // Its trail shows how far it has come.
        layers.Add(Curves.Closed(new(-104, 116), new(-70, 108), new(40, 112), new(72, 118), new(40, 125), new(-60, 125)),
            pale.Mix(SKColors.White, 0.3f), 0.8f);
        using (layers.Transform(Lean))
        {
            AddArm(layers, new(24, 18), new(60, 34), new(80, -2), -62, 1, skin.Mix(Dusk, 0.2f));
            foreach (float side in Sides)
            {
                layers.Add(Tail.Along((P(side, 12, -34), 6), (P(side, 20, -54), 4.4f), (P(side, 27, -68), 4)), skin.Mix(Dusk, 0.06f));
                layers.Add(Curves.Oval(P(side, 28, -70), 9, 8.8f), skin.Mix(SKColors.White, 0.08f));
            }
        }

        layers.Add(Curves.Closed([.. new SKPoint[]
        {
            new(-8, -46), new(24, -42), new(32, -20), new(31, 8), new(36, 36), new(42, 70),
        }.Select(Lean.MapPoint), new(56, 104), new(72, 114), new(68, 122), new(0, 122), new(-70, 122), new(-104, 118), new(-84, 106), new(-62, 92),
            .. new SKPoint[] { new(-42, 62), new(-36, 36), new(-30, 8), new(-31, -20), new(-23, -42) }.Select(Lean.MapPoint)]), skin);
        var chance = new Random(beast.Seed);
        for (int i = 0; i < 34; i++)
        {
            float size = 1.6f + 3.4f * chance.NextSingle(), y = -38 + chance.NextSingle() * 150;
            layers.Tint(Curves.Oval((chance.NextSingle() * 2 - 1) * (32 + MathF.Max(y, 0) * 0.4f) - MathF.Max(y - 60, 0) * 0.4f, y, size * 1.2f,
                size), skin.Mix(Dusk, 0.3f));
        }

        layers.Tint(Curves.Closed(new(-112, 112), new(-60, 110), new(20, 112), new(74, 108), new(74, 130), new(-112, 130)), pale);
        for (int i = 0; i < 9; i++)
            layers.Pen((new(-78 + i * 16, 112), new(-75 + i * 16, 116), new(-78 + i * 16, 121), 1.2f));
        using var moved = layers.Transform(Lean);
        layers.Trim(Curves.Open(new(-40, -33), new(0, -37), new(40, -33)), 8, Red);
        layers.Trim(Curves.Open(new(-40, -33), new(0, -37), new(40, -33)), 0.8f, Band);
        AddNumber(layers);
        AddArm(layers, new(-33, 48), new(-66, 38), new(-78, 64), 70, 0.5f, skin.Mix(SKColors.White, 0.05f));
        layers.Add(Maw(1.18f), skin.Mix(SKColors.White, 0.16f), 0.8f);
        // Slime runs from everything.
        foreach (var (x, y, length) in (ReadOnlySpan<(float, float, float)>)[(-62, 34, 13), (60, 44, 14)])
            layers.Add(Tail.Along((new(x, y), 3.6f), (new(x, y + length * 0.6f), 2), (new(x, y + length), 3.2f)), pale, 0.8f);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        canvas.Save();
        canvas.Concat(in Lean);
        var colour = beast.ColourOf("eyes", SKColor.Parse("F8C040"));
        foreach (float side in Sides)
            BeastEye.Draw(canvas, (x, y) => P(side, 28 + x, -70 + y), 6.6f, 3.4f, 3.8f, colour, 0.26f, beast.Glows);
        using var maw = Maw(1);
        using (var throat = Brush.Radial(1, 4, 26, SKColor.Parse("12020C"), SKColor.Parse("4A0C2C"), SKColor.Parse("9A2C5A")))
            canvas.DrawPath(maw, throat);
        using var teeth = new SKPathBuilder();
        for (int i = -3; i <= 3; i++)
        {
            float bend = i * i * 1.1f;
            teeth.AddPoly([new(i * 5.6f - 1.6f, -21 + bend), new(i * 5.6f + 3.6f, -21 + bend), new(i * 5 + 1, -10 + bend * 0.3f)], true);
            teeth.AddPoly([new(i * 5.4f - 1.6f, 26 - bend), new(i * 5.4f + 3.6f, 26 - bend), new(i * 4.8f + 1, 16 - bend * 0.4f)], true);
        }

        canvas.Save();
        canvas.ClipPath(maw, antialias: true);
        using (var path = teeth.Detach())
        using (var white = Brush.Solid(SKColor.Parse("FFF6E0")))
            canvas.DrawPath(path, white);
        using (var slime = Brush.Solid(pale.Fade(0.75f)).Line(1.5f))
        {
            foreach (float x in (ReadOnlySpan<float>)[-9, 5, 13])
                canvas.DrawLine(x, -20, x + 1, 28, slime);
        }

        canvas.Restore();
        using var rim = Brush.Solid(Ink).Line(1.6f);
        canvas.DrawPath(maw, rim);
        canvas.Restore();
    }

    /// <summary>An arm of a sort, as runners hold theirs.</summary>
    private static void AddArm(Layers layers, SKPoint shoulder, SKPoint elbow, SKPoint wrist, float way, float reach, SKColor skin)
    {
        layers.Add(Tail.Along((shoulder, 14), (elbow, 12), (wrist, 8)), skin, joint: Limb.Towards(shoulder, elbow, -0.3f));
        foreach (float turn in (ReadOnlySpan<float>)[-50, 0, 50])
            layers.Add(Limb.Along((wrist, 7), (Limb.From(wrist, way + turn, 20 * reach), 4)), skin, 0.9f);
    }

    private static void AddNumber(Layers layers)
    {
        layers.Add(Polygon.Of(new(-14, 36), new(28, 34), new(29, 62), new(-13, 64)), Band);
        layers.Trim(Curves.Open(new(-16, 40.5f), new(31, 38)), 3, Red);
        // Endless.
        layers.Cut(Curves.Closed([.. Enumerable.Range(0, 24).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 24);
            return new SKPoint(7.6f + 16 * cos / (1 + sin * sin), 51.5f + 22 * sin * cos / (1 + sin * sin));
        })]), 3.2f, Ink);
    }

    private static SKPath Maw(float size) =>
        Curves.Closed(
            [.. Mirror((8, -22), (20, -16), (24, 2), (19, 20), (7, 27)).Select(p => new SKPoint(1 + (p.X - 1) * size, 3 + (p.Y - 3) * size))]);
}
