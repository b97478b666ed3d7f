using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts;

/// <summary>Wings that are spread behind a beast.</summary>
internal static class Wings
{
    /// <summary>Wings of skin between long fingers.</summary>
    /// <param name="root">Between the shoulders.</param>
    public static void Add(Layers layers, SKPoint root, float size, SKColor bone, SKColor skin)
    {
        foreach (float side in (ReadOnlySpan<float>)[1, -1])
        {
            SKPoint P(float x, float y) => new(root.X + side * x * size, root.Y + y * size);
            layers.Add(Curves.Closed(
                P(2, 4), P(8, -40), P(36, -112), P(36, -112), P(52, -98), P(72, -58), P(72, -58), P(60, -54), P(65, -24),
                P(65, -24), P(52, -28), P(48, 0), P(48, 0), P(36, -8), P(20, 10)), skin.Mix(Dusk, side > 0 ? 0.3f : 0.12f));
            var (wrist, colour) = (P(37, -112), bone.Mix(Dusk, 0.2f));
            foreach (var (middle, tip) in (ReadOnlySpan<(SKPoint, SKPoint)>)[
                (P(60, -86), P(72, -57)), (P(56, -66), P(65, -23)), (P(43, -52), P(48, 1)),
            ])
                layers.Add(Limb.Along((wrist, 2 * size), (middle, 1.4f * size), (tip, 0.4f)), colour, 0.7f);
            layers.Add(Limb.Along((P(6, -4), 4.6f * size), (P(14, -52), 3.8f * size), (wrist, 2.8f * size), (P(36, -124), 0.5f)), colour);
        }
    }

    /// <summary>Raised wings of feathers, whose tips have a colour of their own.</summary>
    /// <param name="spread">How far they are let down, in degrees.</param>
    public static void AddFeathers(Layers layers, SKPoint root, float size, SKColor colour, SKColor tips, float spread = 0)
    {
        var turn = SKMatrix.CreateRotationDegrees(spread);
        foreach (float side in (ReadOnlySpan<float>)[1, -1])
        {
            SKPoint P(float x, float y)
            {
                var place = turn.MapPoint(x, y);
                return new(root.X + side * place.X * size, root.Y + place.Y * size);
            }

            var near = colour.Mix(Dusk, side > 0 ? 0.18f : 0.06f);
            for (int i = 3; i >= 0; i--)
                AddFeather(P(30 - i * 4, -56 + i * 10), -34 + i * 11, 52 - i * 6, 7, near, true);
            for (int i = 5; i >= 0; i--)
                AddFeather(P(30, -58), -100 + i * 12, 84 - i * 6, 7, near, true);
            for (int i = 5; i >= 0; i--)
                AddFeather(P(30 - i * 4, -60 + i * 10), -84 + i * 16, 31 - i * 2, 6.5f, near.Mix(SKColors.White, 0.14f), false);
            layers.Add(Tail.Along(
                (P(6, 0), 6 * size), (P(13, -30), 5.4f * size), (P(29, -60), 5 * size), (P(30, -70), 2 * size)), near.Mix(SKColors.White, 0.08f));

            void AddFeather(SKPoint from, float way, float length, float half, SKColor vane, bool isLong)
            {
                way += spread;
                SKPoint F(float along, float across) => Limb.From(
                    Limb.From(from, side > 0 ? way : 180 - way, length * size * along), (side > 0 ? way : 180 - way) + 90, half * size * across);
                layers.Add(Curves.Closed(
                    F(0, 0.5f), F(0.55f, 1), F(0.88f, 0.8f), F(1.06f, -0.1f), F(0.86f, -0.7f), F(0.5f, -0.8f), F(0, -0.5f)), vane, 0.7f);
                if (!isLong)
                    return;
                layers.Tint(Curves.Closed(F(0.7f, 2), F(0.78f, 0), F(0.7f, -2), F(1.2f, -2), F(1.2f, 2)), tips);
                layers.Cut(Curves.Open(F(0.4f, 0), F(0.92f, 0)), 0.5f, vane.Mix(Dusk, 0.5f));
            }
        }
    }
}
