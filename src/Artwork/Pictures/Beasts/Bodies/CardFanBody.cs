using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A hand of cards that nobody holds. One of them has risen, and shines.</summary>
internal sealed class CardFanBody(Beast beast, SKColor own) : IBeastBody
{
    private const float Across = 21, Up = 31;

    private static readonly SKColor Night = SKColor.Parse("3A2C6A"), Gold = SKColor.Parse("E8B24A");

    public float Foot => 68;

    public void Add(Layers layers)
    {
        SKColor[] backs = [
            SKColor.Parse("2F78D2"), SKColor.Parse("CB3438"), SKColor.Parse("459A34"), SKColor.Parse("2F78D2"), SKColor.Parse("CB3438"),
            SKColor.Parse("459A34")];
        for (int i = 0; i < 6; i++)
        {
            float turn = -55 + 22 * i;
            AddBack(layers, Limb.From(new(0, 76), turn - 90, 54), turn, 1, backs[i].Mix(Night, 0.35f));
        }

        AddBack(layers, new(0, -44), 0, 1.2f, own.Mix(SKColors.White, 0.1f));
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        Light.Glow(canvas, new(0, -44), 64, SKColor.Parse("FFE9A0").Fade(0.45f));
        Light.Glint(canvas, new(-22, -78), 13, SKColors.White);
        Light.Glint(canvas, new(24, -18), 8, SKColors.White);
        var chance = new Random(beast.Seed);
        for (int i = 0; i < 14; i++)
            Light.Glow(
                canvas, new((chance.NextSingle() - 0.5f) * 110, -92 + 100 * chance.NextSingle()), 2 + 3 * chance.NextSingle(),
                SKColor.Parse("FFE9A0"));
    }

    /// <summary>The back of a card with a rim of gold and a star in its middle.</summary>
    private static void AddBack(Layers layers, SKPoint middle, float turn, float size, SKColor colour)
    {
        using var moved = layers.Move(middle, turn, size);
        layers.Add(Round(Across, Up, 4), Gold);
        layers.Polish(0.7f);
        layers.Add(Round(Across - 3, Up - 3, 2.4f), colour, 0.7f);
        layers.Weave(colour.Mix(SKColors.White, 0.28f), 8);
        layers.Add(Curves.Oval(0, 0, 11, 11), colour.Mix(Dusk, 0.45f), 0.8f);
        layers.Trim(Curves.Oval(0, 0, 10.4f, 10.4f), 1.4f, Gold);
        layers.Add(Light.Star(SKPoint.Empty, 8.6f, 3.4f, 8), SKColor.Parse("FFE9A0"), 0.5f);
    }

    private static SKPath Round(float across, float up, float corner)
    {
        using var builder = new SKPathBuilder();
        using var card = new SKRoundRect(new SKRect(-across, -up, across, up), corner);
        builder.AddRoundRect(card);
        return builder.Detach();
    }
}
