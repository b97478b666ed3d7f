using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>Slime that has risen up and opened its mouth.</summary>
internal sealed class SlugBody(Beast beast, SKColor skin) : IBeastBody
{
    private readonly SKColor pale = beast.ColourOf("pale", skin.Mix(SKColor.Parse("FFE8F4"), 0.55f));

    public float Foot => 64;

    public void Add(Layers layers)
    {
        foreach (float side in Sides)
        {
            layers.Add(Tail.Along((P(side, 12, -34), 6), (P(side, 20, -54), 4.4f), (P(side, 27, -68), 4)), skin.Mix(Dusk, 0.06f));
            layers.Add(Curves.Oval(P(side, 28, 0).X, -70, 9, 8.8f), skin.Mix(SKColors.White, 0.08f));
            // Arms of a sort.
            layers.Add(Tail.Along(
                (P(side, 22, 14), 11), (P(side, 46, 12), 9), (P(side, 60, -6), 7), (P(side, 58, -22), 5)), skin.Mix(Dusk, side > 0 ? 0.2f : 0.1f));
            foreach (var tip in (ReadOnlySpan<SKPoint>)[new(46, -36), new(58, -42), new(70, -34)])
                layers.Add(Limb.Along((P(side, 58, -20), 4.4f), (P(side, tip.X, tip.Y), 2.6f)), skin.Mix(SKColors.White, 0.05f), 0.9f);
        }

        layers.Add(Curves.Closed([.. Mirror((8, -46), (24, -42), (32, -20), (30, 8), (36, 30), (58, 46), (76, 60), (70, 74))]), skin);
        var chance = new Random(beast.Seed);
        for (int i = 0; i < 26; i++)
        {
            float size = 1.6f + 3.4f * chance.NextSingle(), y = -38 + chance.NextSingle() * 96;
            layers.Tint(Curves.Oval((chance.NextSingle() * 2 - 1) * (28 + MathF.Max(y, 0) * 0.5f), y, size * 1.2f, size), skin.Mix(Dusk, 0.3f));
        }

        layers.Tint(Curves.Closed(P(-1, 10, 34), P(1, 10, 34), P(1, 26, 56), P(1, 30, 80), P(-1, 30, 80), P(-1, 26, 56)), pale.Fade(0.75f));
        foreach (var (y, half) in (ReadOnlySpan<(float, float)>)[(44, 17), (52, 23), (60, 27)])
            layers.Cut(Curves.Open(P(-1, half, y - 2), P(1, 0, y + 4), P(1, half, y - 2)), 0.9f, skin.Mix(Dusk, 0.5f));
        layers.Add(Maw(1.18f), skin.Mix(SKColors.White, 0.16f), 0.8f);
        // Slime runs from everything.
        foreach (var (x, y, length) in (ReadOnlySpan<(float, float, float)>)[(-54, 48, 12), (52, 46, 13), (-60, -10, 13), (61, -8, 15)])
            layers.Add(Tail.Along((new(x, y), 3.6f), (new(x, y + length * 0.6f), 2), (new(x, y + length), 3.2f)), pale, 0.8f);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        var colour = beast.ColourOf("eyes", SKColor.Parse("F8C040"));
        foreach (float side in Sides)
            BeastEye.Draw(canvas, (x, y) => P(side, 28 + x, -70 + y), 6.4f, 1.6f, 4.8f, colour, 0.26f, beast.Glows);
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
            foreach (float x in (ReadOnlySpan<float>)[-9, 5, 13])
                canvas.DrawLine(x, -20, x + 1, 28, slime);
        canvas.Restore();
        using var rim = Brush.Solid(Ink).Line(1.6f);
        canvas.DrawPath(maw, rim);
    }

    private static SKPath Maw(float size) =>
        Curves.Closed(
            [.. Mirror((8, -22), (20, -16), (24, 2), (19, 20), (7, 27)).Select(p => new SKPoint(1 + (p.X - 1) * size, 3 + (p.Y - 3) * size))]);
}
