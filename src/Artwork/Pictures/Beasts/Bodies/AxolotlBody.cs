using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A wide smooth head with feathery gills and a smile from one side to the other, on a cloud of its own. So far it rains by hand.</summary>
internal sealed class AxolotlBody(Beast beast, SKColor skin) : IBeastBody
{
    private static readonly SKColor Oilskin = SKColor.Parse("F8C83C"), Cloud = SKColor.Parse("DCE6F4"), Water = SKColor.Parse("8CD0F0"),
        Tin = SKColor.Parse("4AA0D8");

    private readonly SKColor pale = beast.ColourOf("pale", skin.Mix(SKColors.White, 0.5f));
    private readonly SKColor dark = beast.ColourOf("dark", SKColor.Parse("C03A58"));

    public float Foot => 92;

    public void Add(Layers layers)
    {
        foreach (float side in Sides)
        {
            AddGill(layers, side, new(side * 28, -18), new(side * 46, -42), new(side * 52, -54));
            AddGill(layers, side, new(side * 32, -8), new(side * 58, -20), new(side * 70, -28));
            AddGill(layers, side, new(side * 31, 2), new(side * 56, 4), new(side * 68, 6));
        }

        AddCoat(layers);
        layers.Add(Curves.Closed(
            P(1, 12, -34), P(1, 30, -28), P(1, 40, -10), P(1, 36, 8), P(1, 20, 17),
            P(-1, 20, 17), P(-1, 36, 8), P(-1, 40, -10), P(-1, 30, -28), P(-1, 12, -34)), skin);
        layers.Tint(Curves.Closed(P(-1, 44, 4), P(-1, 20, 6), P(1, 0, 8), P(1, 20, 6), P(1, 44, 4), P(1, 24, 26), P(-1, 24, 26)), pale);
        foreach (float side in Sides)
        {
            layers.Tint(Curves.Oval(side * 26 + 2, 1, 6, 3.6f), SKColor.Parse("F05A78").Fade(0.55f));
            layers.Dent(Curves.Oval(side * 20 + 2, -11, 7, 7), 0.55f);
        }

        AddHat(layers);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-58, 82, 15), (60, 82, 15), (-30, 80, 17), (32, 80, 17), (1, 84, 18)])
            layers.Add(Puff.Of(x, y, size), Cloud, 0.9f);
        AddCan(layers);
        AddLessons(layers, new(60, 36));
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in Sides)
            BeastEye.Draw(
                canvas, (x, y) => P(side, 20 + x, -11 + y), 5.4f, 0, 5.4f, beast.ColourOf("eyes", SKColor.Parse("5A3A6A")), 0.66f, beast.Glows);
        using var line = Brush.Solid(Ink).Line(1.5f);
        using (var mouth = Curves.Open(P(-1, 23, 0), P(-1, 18, 7), P(-1, 6, 6), P(1, 0, 5), P(1, 6, 6), P(1, 18, 7), P(1, 23, 0)))
            canvas.DrawPath(mouth, line);
        using var hole = Brush.Solid(Ink);
        foreach (float side in Sides)
            canvas.DrawOval(P(side, 3.4f, -3), new SKSize(0.9f, 0.7f), hole);
    }

    private void AddGill(Layers layers, float side, SKPoint root, SKPoint bend, SKPoint tip)
    {
        float way = Limb.Direction(root, tip);
        using var threads = new SKPathBuilder();
        for (int i = 1; i < 7; i++)
        {
            var from = Limb.Towards(root, tip, i / 6.4f);
            foreach (float turn in (ReadOnlySpan<float>)[-34, 34])
            {
                using (var thread = Limb.Along((from, 2), (Limb.From(from, way + turn, 15 - i * 1.3f), 0.6f)))
                    threads.AddPath(thread);
            }
        }

        layers.Add(threads.Detach(), dark, 0.6f);
        layers.Add(Tail.Along((root, 5), (bend, 3.4f), (tip, 1)), skin.Mix(dark, side > 0 ? 0.45f : 0.3f), 0.8f);
    }

    private static void AddCoat(Layers layers)
    {
        layers.Add(Curves.Closed([.. Mirror((14, 8), (28, 20), (38, 52), (44, 96), (10, 96))]), Oilskin);
        layers.Fold((new(-22, 30), new(-26, 54), new(-30, 84), 5), (new(24, 30), new(28, 54), new(32, 84), 5));
        layers.Cut(Curves.Open(new(2, 24), new(2, 96)), 1.3f);
        foreach (float y in (ReadOnlySpan<float>)[36, 50, 64])
            layers.Add(Curves.Oval(8, y, 2.8f, 2.8f), Wood, 0.8f);
        layers.Add(Curves.Closed(P(-1, 24, 14), P(1, 24, 14), P(1, 28, 26), P(1, 12, 32), P(1, 0, 25), P(-1, 12, 32), P(-1, 28, 26)),
            Oilskin.Mix(SKColors.White, 0.2f));
    }

    private static void AddHat(Layers layers)
    {
        layers.Add(Curves.Closed([.. Mirror((14, -58), (27, -44), (30, -26), (10, -24))]), Oilskin);
        layers.Cut(Curves.Open(new(1, -57), new(2, -42), new(1, -28)), 1);
        layers.Add(Curves.Closed(new(-44, -16), new(-32, -30), new(1, -35), new(34, -30), new(46, -16), new(30, -21), new(1, -24), new(-28, -21)),
            Oilskin.Mix(SKColors.White, 0.12f));
    }

    private void AddCan(Layers layers)
    {
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-77, 52), (-83, 58), (-74, 66), (-82, 74), (-76, 82), (-85, 88)])
            layers.Add(Curves.Closed(new(x, y - 4.6f), new(x, y - 4.6f), new(x + 2.6f, y + 1), new(x, y + 3), new(x - 2.6f, y + 1)), Water, 0.8f);
        using (layers.Move(new(-46, 44), -22))
        {
            layers.Add(Tail.Along((new(10, -8), 2), (new(22, -8), 2), (new(22, 8), 2), (new(10, 10), 2)), Tin.Mix(Dusk, 0.2f));
            layers.Add(Limb.Along((new(-10, 8), 3.6f), (new(-28, -8), 2.4f)), Tin.Mix(Dusk, 0.1f));
            layers.Add(Polygon.Of([new(-24, -13), new(-34, -2), new(-37, -11), new(-30, -18)]), Gold);
            layers.Add(Curves.Closed(new(-13, -12), new(-13, -12), new(12, -12), new(12, -12), new(14, 14), new(14, 14), new(-15, 14), new(-15, 14)),
                Tin);
            layers.Polish(0.6f);
            layers.Trim(Curves.Open(new(-16, 7), new(16, 7)), 2.4f, Gold);
        }

        layers.Add(Tail.Along((new(-24, 34), 8), (new(-30, 50), 8), (new(-26, 48), 7)), Oilskin.Mix(SKColors.White, 0.08f), joint: new(-22, 30));
        foreach (float y in (ReadOnlySpan<float>)[32, 37.5f, 43])
            layers.Add(Limb.Along((new(-22, y + 1), 3), (new(-30, y), 2.8f)), skin, 0.8f);
    }

    /// <summary>What an apprentice has to learn, and what has been learnt.</summary>
    private void AddLessons(Layers layers, SKPoint middle)
    {
        SKPoint At(float x, float y) => middle + new SKPoint(x, y);
        layers.Add(Polygon.Of([At(-17, -23), At(17, -21), At(16, 25), At(-18, 23)]), Wood);
        layers.Add(Polygon.Of([At(-14, -18), At(14, -16), At(13, 21), At(-15, 19)]), Linen.Mix(SKColors.White, 0.5f), 0.8f);
        layers.Add(Polygon.Of([At(-5, -26), At(5, -25.4f), At(5, -18), At(-5, -18.6f)]), Steel, 0.8f);
        layers.Add(Curves.Closed(At(-7, -14), At(-7, -14), At(-3.6f, -8), At(-7, -5.6f), At(-10.4f, -8)), Water, 0.7f);
        layers.Add(Light.Star(At(-7, 2), 5, 2, 6), SKColor.Parse("A8C8F0"), 0.7f);
        layers.Add(Polygon.Of([At(-5, 9), At(-10, 15), At(-7.4f, 15), At(-9, 20), At(-3.4f, 13.4f), At(-6, 13.4f)]), Gold, 0.7f);
        foreach (float y in (ReadOnlySpan<float>)[-9, 2.4f, 14])
            layers.Cut(Polygon.Of([At(3, y - 4), At(11, y - 4), At(11, y + 4), At(3, y + 4)]), 1);
        layers.Cut(Curves.Open(At(3, -10), At(6, -6), At(6, -6), At(13, -16)), 2.6f, SKColor.Parse("2E9A4A"));
        layers.Add(Tail.Along((new(26, 34), 8), (new(40, 60), 8), (new(48, 62), 7)), Oilskin.Mix(SKColors.White, 0.08f), joint: new(24, 30));
        foreach (float x in (ReadOnlySpan<float>)[48, 53.5f, 59])
            layers.Add(Limb.Along((new(x, 66), 3.6f), (new(x + 0.5f, 54), 3.2f)), skin, 0.9f);
    }

    private static SKPoint P(float side, float x, float y) => new(side * x * (side > 0 ? 0.96f : 1.02f) + 2, y);
}
