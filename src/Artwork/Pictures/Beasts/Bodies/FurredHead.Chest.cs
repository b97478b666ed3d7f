using Artwork.Pictures.Beasts.Errands;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

// What is seen below the head.
internal partial class FurredHead
{
    /// <summary>How far the chest goes on below its foot, for pictures that show more of it.</summary>
    private const float Depth = 34;

    private void AddNeck(Layers layers)
    {
        if (Errand?.AddBody is { } addBody)
        {
            addBody(layers, Coat);
            return;
        }

        float wide = skull.Neck, foot = skull.Foot, chest = skull.Low, hump = skull.Hump, depth = Errand?.Depth ?? Depth;
        AddTail(layers);
        if (beast.Has("wings"))
            Wings.Add(layers, new(0, foot - 4), 0.86f, coat, dark);
        // Only elephants are bare.
        float tuft = skull.Snout == Snout.Trunk && skull.Tuft == 0 ? 0 : 3 + skull.Tuft * 0.3f;
        layers.Add(Curves.Closed(
        [
            new(-wide * 0.6f, hump), new(wide * 0.5f, hump), new(wide * 0.9f, hump + 8),
            .. Fur.Tufts(new(wide * 0.92f, 10), new(wide * 1.14f, foot - 22), 3, tuft), new(wide * 1.5f, foot - 17),
            .. Fur.Tufts(new(wide * 1.68f, foot - 8), new(wide * 1.78f, foot + depth * 0.6f), 3, tuft),
            new(wide * 1.7f, foot + depth), new(wide * 1.7f, foot + depth), new(-wide * 1.8f, foot + depth), new(-wide * 1.8f, foot + depth),
            .. Fur.Tufts(new(-wide * 1.78f, foot - 8), new(-wide * 1.88f, foot + depth * 0.6f), 3, -tuft).Reverse(),
            new(-wide * 1.6f, foot - 17), .. Fur.Tufts(new(-wide * 0.98f, 10), new(-wide * 1.22f, foot - 22), 3, -tuft).Reverse(),
            new(-wide, hump + 8),
        ]), coat.Mix(Dusk, 0.13f));
        if (beast.Has("patches"))
            layers.Tint(Curves.Closed(
                [.. Fur.Tufts(new(-wide * 2, foot - 12), new(wide * 2, foot - 14), 9, 5),
                 new(wide * 2, foot + 50), new(-wide * 2, foot + 50)]), dark);
        if (tuft == 0)
        {
            foreach (var (x, y, half) in (ReadOnlySpan<(float, float, float)>)[
                (-26, foot - 2, 9), (-18, foot + 12, 12), (24, foot - 6, 8), (20, foot + 10, 12), (2, foot + 20, 10),
                (-30, foot + 24, 8), (32, foot + 24, 7),
            ])
                layers.Cut(Curves.Open(new(x - half, y), new(x, y + 4), new(x + half, y - 1)), 0.7f, coat.Mix(Dusk, 0.42f));
        }
        else
        {
            foreach (float low in (ReadOnlySpan<float>)[foot, foot + depth])
                Fur.Lay(layers, beast.Seed + 1, 46, 9, chance =>
                    (new SKPoint((chance.NextSingle() * 2.8f - 1.4f) * wide, low - chance.NextSingle() * 40), 90));
        }

        // The shoulders bulge beside the chest.
        foreach (float side in Sides)
            layers.Dent(Curves.Closed(
                new(side * wide * 0.8f, foot - 24), new(side * wide * 0.92f, foot - 20), new(side * wide * 0.78f, foot - 4),
                new(side * wide * 0.86f, foot + depth), new(side * wide * 0.62f, foot + depth)), 0.55f);
        if (skull.HasRuff)
        {
            layers.Add(Curves.Closed(
            [
                new(-wide * 0.6f, chest - 18), new(wide * 0.6f, chest - 18), new(wide * 0.95f, chest - 8),
                .. Fur.Tufts(new(wide * 0.98f, chest), new(wide * 0.06f, chest + 27), 4, 6),
                .. Fur.Tufts(new(-wide * 1.04f, chest), new(wide * 0.02f, chest + 27), 4, -6).Reverse(), new(-wide, chest - 8),
            ]), pale, 0.35f);
            Fur.Lay(layers, beast.Seed + 2, 40, 9, chance =>
            {
                var from = new SKPoint((chance.NextSingle() * 1.8f - 0.9f) * wide, chest + chance.NextSingle() * 18);
                return (from, 90 - from.X * 1.5f);
            });
        }

        Errand?.AddOnChest?.Invoke(layers, Coat);
        AddHeadShadow(layers, skull.HasRuff ? pale : coat);
    }

    /// <summary>It has the shape of the jaw, and falls down and to the right on what was added last.</summary>
    private void AddHeadShadow(Layers layers, SKColor ground)
    {
        var s = skull;
        float jaw = MathF.Max(s.Chin, s.Muzzle) + 2, low = MathF.Max(s.Low, s.MuzzleAt + 11) + 3;
        layers.Tint(Curves.Closed(
            P(-s.Cheek, -8), P(s.Cheek, -8), P(s.Cheek + 1, s.Low * 0.4f), P(jaw + 3, low - 9), P(jaw * 0.8f, low + 2),
            P(-jaw * 0.8f, low + 2), P(-jaw - 3, low - 9), P(-s.Cheek - 1, s.Low * 0.4f)), ground.Mix(CoatShadow, 0.5f).Fade(0.85f));

        SKPoint P(float x, float y) => On(x, y, y > s.Low * 0.5f ? s.Reach * 0.7f : 0) + new SKPoint(3, 5);
    }

    private void AddTail(Layers layers)
    {
        if (skull.Tail == 0)
            return;
        float t = skull.Tail, foot = skull.Foot;
        layers.Add(Tail.Along(
            (new(12, foot), t * 0.8f), (new(36, foot - 6), t), (new(47, foot - 20), t * 1.1f),
            (new(48, foot - 34), t), (new(42, foot - 46), t * 0.7f), (new(38, foot - 53), t * 0.25f)), coat);
        layers.Tint(Curves.Closed(
            new(70, foot - 38), new(50, foot - 32), new(44, foot - 38), new(38, foot - 33),
            new(20, foot - 40), new(20, foot - 70), new(70, foot - 70)), beast.Has("stripes") ? dark : pale);
        Fur.Lay(layers, beast.Seed + 3, 14, 8, chance =>
            (new SKPoint(48 + (chance.NextSingle() * 2 - 1) * t, foot - 10 - chance.NextSingle() * 34), 260));
    }
}
