using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A longship with a dragon's head, a full sail in its own colour, shields along its rail and lanterns that light its way.</summary>
internal sealed class ShipBody(Beast beast, SKColor sail) : IBeastBody
{
    private static readonly SKColor Wood = SKColor.Parse("8A5A34"), Cream = SKColor.Parse("F4E6C4");
    private static readonly SKColor Fire = SKColor.Parse("FFC061");

    private static readonly SKPoint[] Lanterns = [new(-60, -22), new(82, -48)];

    public float Foot => 62;

    public void Add(Layers layers)
    {
        // The far side of the hull, and the mast with its pennant.
        layers.Add(Curves.Closed(
            new(-76, 2), new(-76, 2), new(-40, 10), new(40, 10), new(78, 0), new(78, 0), new(60, 24), new(-60, 24)), Wood.Mix(Dusk, 0.55f));
        layers.Add(Limb.Along((new(2, 24), 3.4f), (new(2, -106), 2.2f)), Wood);
        layers.Add(Curves.Closed(
            new(3, -106), new(3, -106), new(20, -110), new(34, -102), new(50, -105), new(50, -105), new(34, -96), new(20, -97), new(3, -93),
            new(3, -93)), SKColor.Parse("C8403C"), 0.9f);
        AddSail(layers);
        AddHull(layers);
        AddProw(layers);
        AddRail(layers);
        foreach (var lantern in Lanterns)
        {
            layers.Add(Limb.Along((lantern + new SKPoint(0, -9), 1), (lantern + new SKPoint(0, -5), 1)), Gold, 0.8f);
            layers.Add(
                Curves.Closed(lantern + new SKPoint(-5, -4), lantern + new SKPoint(5, -4), lantern + new SKPoint(5, 7), lantern + new SKPoint(-5, 7)),
                Fire, 0.9f);
        }
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (var lantern in Lanterns)
        {
            Light.Glow(canvas, lantern, 26, Fire.Fade(0.75f));
            using var flame = Brush.Solid(SKColor.Parse("FFF6D8"));
            canvas.DrawOval(lantern.X, lantern.Y + 1, 2.2f, 3.6f, flame);
        }

        using var eye = Brush.Solid(SKColor.Parse("FFD24A"));
        canvas.DrawCircle(-97, -47, 2.2f, eye);
        using var ink = Brush.Solid(Ink);
        canvas.DrawOval(-97.4f, -47, 0.8f, 1.9f, ink);
    }

    /// <summary>The wind has filled it: it bulges towards the prow.</summary>
    private void AddSail(Layers layers)
    {
        SKPoint[] edge = [
            new(-46, -86), new(-46, -86), new(2, -90), new(50, -86), new(50, -86), new(42, -50), new(50, -16), new(50, -16), new(6, -6),
            new(-50, -18), new(-50, -18), new(-66, -52)];
        layers.Add(Curves.Closed(edge), Cream);
        // Stripes follow its belly.
        for (int i = 0; i < 3; i++)
        {
            float top = -33 + i * 31, low = -34 + i * 31, belly = -46 + i * 33;
            layers.Tint(Curves.Closed(
                new(top - 8, -95), new(top - 8, -95), new(belly - 9, -52), new(low - 8, 0), new(low - 8, 0),
                new(low + 8, 0), new(low + 8, 0), new(belly + 9, -52), new(top + 8, -95), new(top + 8, -95)), sail);
        }

        layers.Tint(Curves.Oval(-10, -50, 20, 20), sail.Mix(Dusk, 0.35f));
        layers.Trim(Curves.Oval(-10, -50, 20, 20), 2.4f, Gold);
        layers.Tint(Light.Star(new(-10, -50), 17, 7, 8), SKColor.Parse("FFE9A0"));
        layers.Fold(
            (new(-40, -84), new(-58, -56), new(-44, -24), 5), (new(-18, -86), new(-34, -50), new(-20, -16), 5),
            (new(14, -87), new(4, -48), new(16, -12), 5), (new(38, -86), new(28, -52), new(38, -18), 5));
        layers.Add(Limb.Along((new(-52, -86), 2.4f), (new(2, -91), 3), (new(56, -86), 2.4f)), Wood.Mix(SKColors.White, 0.1f));
        foreach (var (from, to) in (ReadOnlySpan<(SKPoint, SKPoint)>)[
            (new(-50, -18), new(-66, 2)), (new(50, -16), new(68, 0)), (new(2, -98), new(-74, -6)), (new(2, -98), new(80, -14))])
            layers.AddThread(Curves.Open(from, to), 0.7f, SKColor.Parse("D8C298"));
    }

    private void AddHull(Layers layers)
    {
        SKPoint[] Plank(float down) =>
            [
                new(-86, -10 + down * 0.5f), new(-62, 10 + down), new(-22, 18 + down), new(24, 18 + down), new(64, 8 + down),
                new(88, -14 + down * 0.5f)];
        layers.Add(Curves.Closed([
            .. Plank(0), new(88, -14), new(84, 14), new(62, 44), new(24, 60), new(-24, 60), new(-60, 46), new(-82, 18), new(-86, -10)]), Wood);
        Fur.Lay(
            layers, beast.Seed, 90, 20, chance => (new SKPoint(chance.NextSingle() * 160 - 80, 8 + chance.NextSingle() * 48), 180 * chance.Next(2)),
            1.4f);
        for (int i = 1; i < 5; i++)
        {
            layers.Cut(Curves.Open(Plank(i * 8.6f)), 1.1f);
            foreach (var place in Plank(i * 8.6f - 3.4f)[1..^1])
                layers.Tint(Curves.Oval(place.X + i * 5 - 12, place.Y, 1, 1), Dusk.Fade(0.7f));
        }

        layers.Shade(Curves.Closed(new(-90, 34), new(0, 44), new(90, 34), new(90, 70), new(-90, 70)), 0.35f);
    }

    private static void AddProw(Layers layers)
    {
        // The stern curls up, and so does the neck of the dragon.
        layers.Add(Tail.Along(
            (new(80, 2), 6), (new(94, -22), 5), (new(92, -46), 4), (new(80, -56), 3.2f), (new(73, -48), 2.4f),
            (new(78, -43), 1.4f)), Wood.Mix(SKColors.White, 0.08f));
        for (int i = 0; i < 4; i++)
            layers.Add(Curves.Closed(
                new(-84 + i * 2, -6 - i * 10), new(-74 + i * 2, -14 - i * 10), new(-74 + i * 2, -14 - i * 10),
                new(-84 + i * 2, -14 - i * 10)), Gold, 0.8f);
        layers.Add(Tail.Along((new(-78, 4), 7), (new(-92, -16), 6), (new(-90, -38), 5.4f), (new(-94, -48), 6)), Wood.Mix(SKColors.White, 0.08f));
        layers.Add(Curves.Closed(new(-88, -58), new(-78, -66), new(-70, -70), new(-70, -70), new(-76, -58), new(-86, -50)), Gold, 0.9f);
        layers.Add(Curves.Closed(
            new(-84, -54), new(-98, -58), new(-112, -52), new(-122, -50), new(-124, -44), new(-110, -42), new(-96, -38),
            new(-84, -40)), Wood.Mix(SKColors.White, 0.14f));
        layers.Add(Curves.Closed(new(-98, -40), new(-110, -40), new(-118, -36), new(-112, -32), new(-96, -32)), Wood, 0.9f);
        layers.Add(Polygon.Of([new(-116, -43), new(-113, -43), new(-114, -38)]), Cream, 0.6f);
        layers.Add(Polygon.Of([new(-109, -42), new(-106, -42), new(-107, -37)]), Cream, 0.6f);
    }

    /// <summary>Oars, and the shields of those who pull them.</summary>
    private void AddRail(Layers layers)
    {
        SKColor[] colours = [sail, Gold, SKColor.Parse("C8403C"), Cream];
        for (int i = 0; i < 7; i++)
        {
            float x = -55 + i * 18.5f, y = 17 - (x - 2) * (x - 2) / 330;
            layers.Add(
                Limb.Along((new(x + 3, y + 6), 1.2f), (new(x + 18, y + 40), 1.4f), (new(x + 20, y + 46), 2.8f)), Wood.Mix(SKColors.White, 0.2f),
                0.9f);
            layers.Add(Curves.Oval(x, y, 9, 9.6f), colours[i % colours.Length]);
            if (i % 2 == 0)
                layers.Tint(Polygon.Of([new(x, y - 12), new(x + 12, y - 12), new(x + 12, y + 12), new(x, y + 12)]), SKColors.Black.Fade(0.22f));
            layers.Trim(Curves.Oval(x, y, 8, 8.6f), 1.8f, SKColor.Parse("7A8498"));
            layers.Add(Curves.Oval(x, y, 2.6f, 2.6f), SKColor.Parse("C8D0DC"), 0.8f);
        }
    }
}
