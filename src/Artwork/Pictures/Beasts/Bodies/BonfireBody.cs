using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A campfire between stones, with a kettle's worth of heat and sparks that fly up.</summary>
internal sealed class BonfireBody(Beast beast, SKColor fire) : IBeastBody
{
    private static readonly SKColor Wood = SKColor.Parse("7A4C2C"), Stone = SKColor.Parse("7E7484");

    public float Foot => 62;

    public void Add(Layers layers)
    {
        for (int i = 0; i < 5; i++)
            AddStone(layers, -40 + i * 20, 33 - MathF.Abs(i - 2) * -3, 9);
        Flames.AddTongue(layers, new(-24, 34), new(-44, 4), new(-30, -26), new(-40, -56), 11, fire.Mix(SKColor.Parse("C02A18"), 0.45f));
        Flames.AddTongue(layers, new(26, 34), new(46, 8), new(32, -20), new(46, -46), 11, fire.Mix(SKColor.Parse("C02A18"), 0.45f));
        Flames.AddTongue(layers, new(4, 36), new(22, -10), new(0, -50), new(14, -92), 17, fire.Mix(SKColor.Parse("C02A18"), 0.3f));
        Flames.AddTongue(layers, new(-14, 38), new(-26, 6), new(-12, -26), new(-20, -58), 12, fire);
        Flames.AddTongue(layers, new(16, 38), new(26, 8), new(14, -20), new(26, -48), 12, fire);
        Flames.AddTongue(layers, new(0, 40), new(10, 4), new(-4, -24), new(4, -60), 13, fire.Mix(SKColor.Parse("FFE07A"), 0.5f));
        Flames.AddTongue(layers, new(0, 42), new(-6, 20), new(3, 2), new(-2, -26), 9, SKColor.Parse("FFF2B8"));
        AddLog(layers, new(-46, 50), new(34, 26));
        AddLog(layers, new(48, 50), new(-32, 28));
        AddLog(layers, new(-6, 30), new(4, 56));
        for (int i = 0; i < 7; i++)
            AddStone(layers, -57 + i * 19, 51 + 8 * MathF.Sin(MathF.PI * (i + 0.5f) / 7), 10.5f);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        Light.Glow(canvas, new(0, 14), 84, fire.Fade(0.42f));
        Light.Glow(canvas, new(0, 26), 40, SKColor.Parse("FFF0B0").Fade(0.7f));
        var chance = new Random(beast.Seed);
        for (int i = 0; i < 22; i++)
        {
            float up = chance.NextSingle();
            Light.Glow(
                canvas, new((chance.NextSingle() - 0.5f) * (50 + 50 * up), 10 - 100 * up), 1.6f + 2.2f * chance.NextSingle(),
                SKColor.Parse("FFD070"));
        }
    }

    private void AddLog(Layers layers, SKPoint from, SKPoint to)
    {
        layers.Add(Limb.Along((from, 8.4f), (to, 7)), Wood);
        Fur.Lay(layers, beast.Seed, 26, 13, chance =>
            (Limb.Towards(from, to, chance.NextSingle()) + new SKPoint(0, chance.NextSingle() * 14 - 7), Limb.Direction(from, to)), 1.8f);
        // Embers eat into it where it lies in the fire.
        layers.Tint(Curves.Oval(to.X * 0.5f, to.Y + 6, 14, 7), SKColor.Parse("FF8A2A").Fade(0.55f));
        layers.Add(Curves.Oval(from, 6, 8), SKColor.Parse("C89A64"), 0.9f);
        layers.Cut(Curves.Oval(from, 3, 4.4f), 0.8f, Wood);
    }

    private static void AddStone(Layers layers, float x, float y, float size)
    {
        float tall = size * (0.78f + 0.12f * MathF.Sin(x));
        layers.Add(Curves.Closed(
            new(x - size, y + tall), new(x - size * 1.1f, y - tall * 0.2f), new(x - size * 0.5f, y - tall), new(x + size * 0.6f, y - tall * 0.9f),
            new(x + size * 1.1f, y), new(x + size, y + tall)), Stone.Mix(Dusk, 0.16f + 0.12f * MathF.Cos(x)));
        layers.Tint(Curves.Oval(x - x * 0.12f, y - tall, size * 0.8f, tall * 0.6f), SKColor.Parse("FFB060").Fade(0.45f));
    }
}
