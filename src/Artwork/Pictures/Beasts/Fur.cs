using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts;

/// <summary>Ragged edges and strands of hair.</summary>
internal static class Fur
{
    /// <summary>
    /// Points of a line with tufts that stand out to the left of its way, for <see cref="Curves"/>. Each leans onwards, and is larger
    /// in the middle of the line.
    /// </summary>
    public static IEnumerable<SKPoint> Tufts(SKPoint from, SKPoint to, int count, float length)
    {
        float way = Limb.Direction(from, to);
        for (int i = 0; i < count; i++)
        {
            // Every other one is short, or they would look like the teeth of a saw.
            float size = length * (0.7f + 0.5f * MathF.Sin(MathF.PI * (i + 0.7f) / count)) * (i % 2 == 0 ? 1.15f : 0.7f);
            yield return Limb.Towards(from, to, (i + 0.15f) / count);
            var tip = Limb.From(Limb.Towards(from, to, (i + 0.85f) / count), way - 62, size);
            yield return tip;
            yield return tip;
        }

        yield return to;
    }

    /// <summary>Lays strands on the piece that was added last.</summary>
    /// <param name="place">Where the strand with this number begins, and its direction in degrees.</param>
    public static void Lay(Layers layers, int seed, int count, float length, Func<Random, (SKPoint From, float Way)> place, float strength = 1)
    {
        var chance = new Random(seed);
        foreach (var colour in (ReadOnlySpan<SKColor>)[Dusk.Fade(0.17f * strength), SKColors.White.Fade(0.17f * strength)])
        {
            using var strands = new SKPathBuilder();
            for (int i = 0; i < count; i++)
            {
                var (from, way) = place(chance);
                float reach = length * (0.6f + 0.7f * chance.NextSingle()), bend = chance.NextSingle() * 24 - 12;
                var tip = Limb.From(from, way + bend, reach);
                strands.MoveTo(Limb.From(from, way + 180, reach * 0.25f));
                strands.QuadTo(Limb.From(Limb.From(from, way, reach * 0.4f), way + 90, length * 0.13f), tip);
                strands.QuadTo(Limb.From(Limb.From(from, way, reach * 0.4f), way - 90, length * 0.1f), Limb.From(from, way + 180, reach * 0.25f));
                strands.Close();
            }

            layers.Tint(strands.Detach(), colour);
        }
    }

    /// <summary>A row of long hair or feathers that hangs over what is below.</summary>
    /// <param name="half">Half its width.</param>
    public static void Hang(Layers layers, int seed, float y, float half, float length, SKColor colour)
    {
        layers.Add(Curves.Closed(
        [
            new(-half * 0.75f, y - 18), new(half * 0.75f, y - 18), new(half, y - 2),
            .. Tufts(new(half * 1.02f, y + 8), new(0, y + 16), 5, length),
            .. Tufts(new(-half * 1.02f, y + 8), new(0, y + 16), 5, -length).Reverse(), new(-half, y - 2),
        ]), colour, 0.7f);
        Lay(layers, seed, 40, 12, chance => (new SKPoint((chance.NextSingle() * 2 - 1) * half, y - 12 + chance.NextSingle() * 24), 90), 1.3f);
    }
}
