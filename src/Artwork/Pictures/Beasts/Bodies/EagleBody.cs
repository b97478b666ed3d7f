using Artwork.Pictures.Beasts.Errands;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>An eagle from the side, looking to the right before its raised wings.</summary>
internal sealed class EagleBody(Beast beast, SKColor coat) : IBeastBody
{
    private static readonly SKColor Horn = SKColor.Parse("F0B040");

    private readonly SKColor pale = beast.ColourOf("pale", coat.Mix(SKColors.White, 0.6f));
    private readonly SKColor dark = beast.ColourOf("dark", coat.Mix(Dusk, 0.35f));

    public Errand? Errand => beast.Errand;

    public float Foot => Errand?.Foot ?? 62;

    private Coat Coat => new(coat, pale, dark, beast.Seed) { Tips = beast.ColourOf("tips", dark) };

    public void Add(Layers layers)
    {
        Errand?.AddBody?.Invoke(layers, Coat);
        layers.Add(Curves.Closed(
        [
            new(-14, -20), new(10, -14), new(14, 2), .. Fur.Tufts(new(14, 8), new(30, 60), 4, 5),
            new(34, 80), new(-46, 80), .. Fur.Tufts(new(-26, -4), new(-44, 60), 5, -6).Reverse(), new(-24, -14),
        ]), coat.Mix(Dusk, 0.12f));
        Errand?.AddOnChest?.Invoke(layers, Coat);
        for (int i = 3; i >= 0; i--)
        {
            float y = 4 + i * 15, half = 19 + i * 4.4f, middle = -7 - i * 0.6f;
            layers.Add(Curves.Closed(
            [
                new(middle - half * 0.7f, y - 16), new(middle + half * 0.7f, y - 16), new(middle + half, y),
                .. Fur.Tufts(new(middle + half, y + 5), new(middle, y + 11), 3, 7),
                .. Fur.Tufts(new(middle - half, y + 5), new(middle, y + 11), 3, -7).Reverse(), new(middle - half, y),
            ]), i == 0 ? pale : coat.Mix(Dusk, i * 0.05f), 0.6f);
            Fur.Lay(layers, beast.Seed + i, 24, 8, chance =>
                (new SKPoint(middle + (chance.NextSingle() * 2 - 1) * half, y - 8 + chance.NextSingle() * 16), 90));
        }

        AddHead(layers);
        Errand?.AddBefore?.Invoke(layers, Coat);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        BeastEye.Draw(canvas, (x, y) => new(9 - x, -17 + y), 4.6f, 1.6f, 3.5f, beast.Eyes, 0.4f, beast.Glows);
        using var hole = Brush.Solid(Ink);
        canvas.DrawOval(25.5f, -18, 1.9f, 1.1f, hole);
    }

    private void AddHead(Layers layers)
    {
        if (beast.Has("crest"))
        {
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-44, -24), (-40, -40), (-28, -54)])
                layers.Add(Curves.Closed(
                    new(-14, -16), new((x - 14) / 2 - 4, y / 2 - 8), new(x, y), new(x, y),
                    new((x - 14) / 2 + 4, y / 2 - 18), new(-4, -28)), pale.Mix(dark, 0.3f), 0.8f);
        }

        layers.Add(Curves.Closed(new(8, -8), new(22, -6), new(32, -3), new(30, 3), new(16, 4), new(4, 2)), Horn.Mix(Dusk, 0.3f));
        layers.Add(Curves.Closed(
            [
                new(-20, -26), new(-8, -36), new(8, -35), new(18, -27), new(20, -14), new(14, -2),
                new(2, 6), .. Fur.Tufts(new(-24, -16), new(-6, 12), 4, -6).Reverse(),
            ]), pale);
        Fur.Lay(layers, beast.Seed, 40, 7, chance => (new SKPoint(-22 + chance.NextSingle() * 30, -34 + chance.NextSingle() * 40), 150), 0.9f);
        if (beast.Has("ears"))
        {
            layers.Add(Curves.Closed(new(-12, -28), new(-20, -44), new(-26, -58), new(-26, -58), new(-8, -48), new(0, -32)), pale, 0.9f);
            layers.Tint(Curves.Closed(new(-10, -32), new(-16, -44), new(-22, -53), new(-22, -53), new(-10, -45), new(-4, -34)), Dusk.Fade(0.4f));
        }

        layers.Add(Curves.Closed(
            new(15, -26), new(26, -27), new(38, -21), new(45, -8), new(43, 6), new(40, 9),
            new(40, 9), new(35, -1), new(26, -5), new(12, -5), new(15, -14)), Horn);
        layers.Tint(Curves.Closed(new(12, -30), new(20, -30), new(24, -16), new(20, -2), new(10, -2)), SKColor.Parse("FFD870"));
        layers.Dent(Curves.Closed(new(2, -20), new(10, -23), new(15, -17), new(10, -11), new(3, -12)), 0.7f);
        layers.Add(Curves.Closed(
            new(-8, -22), new(2, -28), new(14, -25), new(19, -18), new(19, -18), new(10, -21.5f), new(0, -20.5f)), pale.Mix(Dusk, 0.22f), 0.8f);
    }
}
