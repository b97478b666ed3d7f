using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>High grass that has the path for supper.</summary>
internal sealed class GrassBody(Beast beast, SKColor leaf) : IBeastBody
{
    private static readonly SKColor Shade = SKColor.Parse("123030"), Earth = SKColor.Parse("D0A870"), Stone = SKColor.Parse("A89CA8");

    public float Foot => 84;

    public (float Left, float Right) Core => (-72, 76);

    public void Add(Layers layers)
    {
        var chance = new Random(beast.Seed);
        layers.Add(Curves.Closed(
            new(-62, 90), new(-52, 34), new(-32, 8), new(2, 2), new(34, 8), new(54, 34), new(64, 90)), leaf.Mix(Shade, 0.85f), 0.8f);
        layers.IsLoose = layers.IsFramed;
        AddBlades(layers, chance, 13, 56, -64, 0.46f);
        AddSign(layers);
        AddBlades(layers, chance, 11, 64, -46, 0.24f);
        layers.Add(Curves.Closed(new(-36, 30), new(-22, 20), new(1, 17), new(24, 20), new(38, 30), new(30, 54), new(1, 62), new(-28, 54)),
            SKColor.Parse("4A1220"), 1.6f);
        if (layers.IsFramed)
        {
            Countryside.AddHill(layers, 72, 210, SKColor.Parse("4E8A3C"));
            layers.IsLoose = true;
        }

        AddPath(layers);
        layers.IsLoose = false;
        // What hangs over its lip.
        layers.Add(Curves.Closed([
            new(-40, 24), new(-24, 12), new(1, 8), new(26, 12), new(42, 24), .. Fur.Tufts(new(40, 30), new(1, 25), 5, 7),
            .. Fur.Tufts(new(-38, 30), new(1, 25), 5, -7).Reverse(),
        ]), leaf.Mix(SKColors.White, 0.1f), 0.9f);
        Fur.Lay(layers, beast.Seed + 1, 50, 9, at => (new SKPoint(at.NextSingle() * 76 - 37, 12 + at.NextSingle() * 12), 90));
        foreach (var (foot, tip, half) in (ReadOnlySpan<(float, SKPoint, float)>)[
            (-46, new(-38, -34), 6), (48, new(42, -30), 6), (-56, new(-62, -10), 6), (58, new(68, -14), 6), (-64, new(-78, 12), 6),
            (66, new(82, 14), 6), (-38, new(-46, 18), 5), (40, new(50, 20), 5),
        ])
            layers.Add(Blade(foot, tip, half), leaf.Mix(SKColors.White, 0.08f));
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            BeastEye.Draw(
                canvas, (x, y) => new(side * (17 + x) + 1, -6 + y), 11, 2.4f, 7, beast.Eyes, 0.24f, beast.Glows);
    }

    /// <summary>With all its stones.</summary>
    private static void AddPath(Layers layers)
    {
        float low = layers.IsFramed ? 210 : 82;
        float Middle(float y) => 3 + 8 * MathF.Sin((y - 38) * 0.055f);
        float Half(float y) => 12 + MathF.Pow(MathF.Max(y - 38, 0), 1.2f) * 0.13f;
        var rows = Enumerable.Range(0, 30).Select(i => 34 + i * (low - 34) / 29).ToList();
        layers.Add(Curves.Closed([
            .. rows.Select(y => new SKPoint(Middle(y) - Half(y), y)), .. Enumerable.Reverse(rows).Select(y => new SKPoint(Middle(y) + Half(y), y)),
        ]), Earth.Mix(Dusk, 0.3f));
        var chance = new Random(3);
        int row = 0;
        for (float y = 38; y < low - 4; row++)
        {
            float across = Half(y) / 3.1f, down = across * 0.62f;
            for (int i = 0; i < 3; i++)
            {
                var at = new SKPoint(Middle(y) + (i - 1 + row % 2 * 0.34f - 0.17f) * across * 2.05f, y);
                layers.Tint(Curves.Closed(
                    at + new SKPoint(-across, -down * 0.6f), at + new SKPoint(0, -down * 1.1f), at + new SKPoint(across, -down * 0.6f),
                    at + new SKPoint(across, down * 0.7f), at + new SKPoint(0, down * 1.1f), at + new SKPoint(-across, down * 0.7f)),
                    Earth.Mix(chance.Next(2) == 0 ? Stone : SKColors.White, 0.15f + chance.NextSingle() * 0.4f));
            }

            y += down * 2;
        }
    }

    /// <summary>It still says where the path leads.</summary>
    private static void AddSign(Layers layers)
    {
        layers.Add(Limb.Along((new(54, 60), 3.4f), (new(48, -66), 3)), Wood);
        layers.Add(Polygon.Of([new(68, -62), new(30, -58), new(18, -47), new(31, -38), new(69, -42)]), Wood.Mix(SKColors.White, 0.2f));
        layers.Cut(Curves.Open(new(34, -48), new(62, -51)), 1.4f);
    }

    private void AddBlades(Layers layers, Random chance, int count, float reach, float top, float dim)
    {
        for (int i = 0; i < count; i++)
        {
            float share = (i + 0.5f) / count * 2 - 1;
            var tip = new SKPoint(share * reach * 1.4f, top + share * share * 44 + chance.NextSingle() * 22);
            layers.Add(Blade(share * reach * 0.8f, tip, 6.4f), leaf.Mix(Shade, dim * (0.6f + 0.6f * chance.NextSingle())), 0.9f);
        }
    }

    private static SKPath Blade(float foot, SKPoint tip, float half) => Curves.Closed(
        new(foot - half, 76), new(foot - half * 1.1f, 30 + tip.Y * 0.2f), tip, tip, new(foot + half * 1.3f, 34 + tip.Y * 0.2f), new(foot + half, 76));
}
