using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A snail on its way to a war, to the right. It has time.</summary>
internal sealed class SnailBody(Beast beast, SKColor shell) : IBeastBody
{
    private static readonly SKPoint Near = new(40, -43), Far = new(62, -38), Heart = new(-18, 2);

    private readonly SKColor skin = beast.ColourOf("pale", SKColor.Parse("F0D8A8"));
    private readonly SKColor dark = beast.ColourOf("dark", shell.Mix(Dusk, 0.45f));

    public float Foot => 60;

    public void Add(Layers layers)
    {
        AddStalk(layers, new(50, -6), new(58, -20), Far, skin.Mix(Dusk, 0.12f));
        layers.Add(Curves.Closed(
            new(-78, 62), new(-78, 62), new(-52, 44), new(-20, 36), new(16, 36), new(27, 20), new(28, -2), new(40, -15),
            new(56, -10), new(65, 4), new(63, 18), new(54, 27), new(52, 42), new(60, 56), new(58, 64), new(0, 66)), skin);
        layers.Tint(Curves.Closed(new(-80, 56), new(0, 54), new(50, 50), new(70, 60), new(60, 76), new(-80, 76)), skin.Mix(SKColors.White, 0.4f));
        var chance = new Random(beast.Seed);
        for (int i = 0; i < 22; i++)
            layers.Tint(Curves.Oval(
                -50 + chance.NextSingle() * 106, 8 + chance.NextSingle() * 44,
                1.2f + chance.NextSingle() * 1.8f, 1 + chance.NextSingle()), skin.Mix(Dusk, 0.3f));
        AddStalk(layers, new(39, -6), new(38, -22), Near, skin);
        AddFlag(layers);
        AddShell(layers);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        var colour = beast.ColourOf("eyes", SKColor.Parse("8A5426"));
        foreach (var at in (ReadOnlySpan<SKPoint>)[Far, Near])
            BeastEye.Draw(canvas, (x, y) => new(at.X - x, at.Y + y), 5.4f, 0, 3.6f, colour, 0.5f, beast.Glows);
        using var line = Brush.Solid(Ink).Line(1.7f);
        using var mouth = Curves.Open(new(45, 18), new(53, 15.4f), new(62, 16.4f));
        canvas.DrawPath(mouth, line);
    }

    private static void AddStalk(Layers layers, SKPoint root, SKPoint bend, SKPoint eye, SKColor skin)
    {
        layers.Add(Tail.Along((root, 6), (bend, 3.8f), (eye, 3.4f)), skin, 0.9f);
        layers.Add(Curves.Oval(eye, 7.4f, 7.2f), skin, 0.9f);
        SKPoint At(float x, float y) => new(eye.X + x, eye.Y + y);
        layers.Add(Curves.Closed(At(-10, -4), At(-9, -15), At(0, -18), At(9, -15), At(10, -4), At(0, -6)), Steel, 0.9f);
        layers.Add(Limb.Along((At(-9, -5), 1.5f), (At(0, -7), 1.6f), (At(9, -5), 1.5f)), Gold, 0.7f);
        layers.Add(Curves.Oval(eye.X, eye.Y - 16, 1.8f, 2), Gold, 0.7f);
    }

    /// <summary>Onwards, wherever that is.</summary>
    private static void AddFlag(Layers layers)
    {
        Belongings.AddFlag(layers, new(-22, -30), new(-26, -92), Red);
        layers.Add(Polygon.Of([
            new(-68, -77), new(-49, -77), new(-49, -86), new(-34, -73), new(-49, -60), new(-49, -69), new(-68, -69),
        ]), Linen, 0.8f);
    }

    private void AddShell(Layers layers)
    {
        layers.Tint(Curves.Oval(Heart.X + 2, Heart.Y + 4, 50, 46), Dusk.Fade(0.3f));
        layers.Add(Curves.Oval(Heart, 46, 44.5f), shell);
        // It winds inwards from the lip, and each stripe crosses one turn of it.
        var winding = Enumerable.Range(0, 27).Select(i => Limb.From(new(Heart.X + 3, Heart.Y + 5), 50 + i * 36, 45 * MathF.Pow(0.922f, i))).ToArray();
        using (var stripes = new SKPathBuilder())
        {
            for (int i = 0; i < 24; i++)
            {
                SKPoint outer = i < 10 ? Limb.From(Heart, 50 + i * 36, 48) : winding[i - 10], inner = winding[i];
                float across = Limb.Direction(outer, inner) + 90, half = 6 - i * 0.22f;
                stripes.AddPoly([Limb.From(outer, across, half), Limb.From(outer, across, -half), inner], true);
            }

            layers.Tint(stripes.Detach(), dark.Fade(0.5f));
        }

        layers.Cut(Curves.Open(winding), 2.2f);
        // The lip, where the body comes out.
        layers.Add(Curves.Closed(
            new(20, 22), new(30, 10), new(34, 26), new(26, 42), new(8, 48), new(-12, 48), new(10, 40)), shell.Mix(SKColors.White, 0.3f));
    }
}
