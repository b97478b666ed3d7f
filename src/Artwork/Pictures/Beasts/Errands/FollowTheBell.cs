using Artwork.Pictures.Beasts.Bodies;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>A ram whom everybody follows. The bell on his neck had lost its clapper, and has found one with boots.</summary>
internal static class FollowTheBell
{
    public static readonly Errand Errand = new(Foot, AddBody, AddBefore)
    {
        Belt = 112, Bust = 70, Core = (-74, 74), Head = SKMatrix.CreateScale(1.28f, 1.28f, 0, 6), Snorts = true,
    };

    private const float Foot = 168;

    private static readonly SKColor Hoof = SKColor.Parse("3E3244"), Brass = SKColor.Parse("E0A63A");

    /// <summary>Below the head.</summary>
    private static void AddBody(Layers layers, Coat coat)
    {
        foreach (var (x, low, dusk) in (ReadOnlySpan<(float, float, float)>)[(-44, -12, 0.3f), (48, -12, 0.34f), (-58, 0, 0.08f), (62, 0, 0.14f)])
            AddLeg(layers, coat, x, Foot + low, dusk);
        AddWool(layers, coat, new(1, 64), 82, 54, 14, coat.Own.Mix(Dusk, 0.1f));
        AddWool(layers, coat, new(1, 24), 52, 42, 12, coat.Own);
        AddCollar(layers);
        foreach (float side in Halves.Sides)
            AddHorn(layers, side);
    }

    /// <summary>Its ends are behind the horns.</summary>
    private static void AddCollar(Layers layers)
    {
        layers.Add(Tail.Along(
            (new(-54, 0), 5), (new(-42, 36), 5.4f), (new(-22, 56), 5.6f), (new(1, 62), 5.8f), (new(24, 56), 5.6f), (new(44, 36), 5.4f),
            (new(56, 0), 5)), Red);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-44, 30), (-35, 46), (-20, 57), (22, 57), (37, 46), (46, 30)])
            layers.Add(Curves.Oval(x, y, 2.6f, 2.6f), Gold, 0.7f);
    }

    private static void AddLeg(Layers layers, Coat coat, float x, float foot, float dusk)
    {
        var skin = coat.Dark.Mix(Dusk, dusk);
        layers.Add(Limb.Along((new(x, 104), 13), (new(x * 1.04f, 134), 9), (new(x * 1.02f, foot - 14), 8.4f)), skin);
        foreach (float toe in Halves.Sides)
            layers.Add(Curves.Closed(
                new(x + toe * 0.6f, foot - 18), new(x + toe * 9, foot - 18), new(x + toe * 13, foot), new(x + toe * 13, foot), new(x + toe, foot),
                new(x + toe, foot)), Hoof);
    }

    /// <summary>A heap of curls, the upper ones behind those below.</summary>
    private static void AddWool(Layers layers, Coat coat, SKPoint middle, float across, float down, float curl, SKColor wool)
    {
        layers.Add(Curves.Oval(middle, across, down), wool);
        var chance = new Random(coat.Seed + (int)across);
        for (float y = -down; y <= down; y += curl)
        {
            float half = across * MathF.Sqrt(1 - y * y / (down * down));
            int count = Math.Max(1, (int)(half * 2 / (curl * 1.5f)));
            for (int i = 0; i <= count; i++)
            {
                var at = new SKPoint(
                    middle.X - half + half * 2 * i / count + chance.NextSingle() * 4 - 2, middle.Y + y + chance.NextSingle() * 4 - 2);
                float size = curl * (0.9f + chance.NextSingle() * 0.25f), turn = 40 + chance.NextSingle() * 60;
                layers.Add(Curves.Oval(at, size, size * 0.9f), wool.Mix(SKColors.White, chance.NextSingle() * 0.16f), 0.5f);
                layers.Cut(Curves.Open(
                    Limb.From(at, turn, size * 0.66f), Limb.From(at, turn + 90, size * 0.8f), Limb.From(at, turn + 180, size * 0.6f),
                    Limb.From(at, turn + 260, size * 0.4f)), 0.9f, wool.Mix(Dusk, 0.36f));
            }
        }
    }

    /// <summary>It goes round once, beside the ear.</summary>
    private static void AddHorn(Layers layers, float side)
    {
        SKPoint At(float x, float y) => new(side * x + 1, y);
        (SKPoint Place, float Radius)[] bend =
        [
            (At(14, -30), 10), (At(32, -46), 12), (At(56, -42), 12.4f), (At(70, -20), 11.4f), (At(64, 6), 9.6f), (At(46, 14), 7.4f),
            (At(36, 2), 5), (At(42, -10), 1.2f),
        ];
        layers.Add(Tail.Along(bend), Horn.Mix(Leather, 0.3f));
        var all = Tail.Bend(bend);
        for (int i = 3; i < all.Count - 4; i += 2)
        {
            float way = Limb.Direction(all[i - 1].Place, all[i + 1].Place), half = all[i].Radius * 0.92f;
            layers.Cut(Curves.Open(
                Limb.From(all[i].Place, way - 90, half), Limb.From(all[i].Place, way, half * 0.5f), Limb.From(all[i].Place, way + 90, half)), 1.1f,
                Leather.Mix(Dusk, 0.4f));
        }
    }

    /// <summary>Wool over the brow, and the bell.</summary>
    private static void AddBefore(Layers layers, Coat coat)
    {
        AddWool(layers, coat, new(3, -34), 19, 9, 7, coat.Own.Mix(SKColors.White, 0.1f));
        layers.Add(Curves.Oval(1, 70, 8, 7), Iron);
        AddClapper(layers);
        AddBell(layers);
    }

    private static void AddBell(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-10, 72), new(12, 72), new(24, 80), new(28, 102), new(38, 122), new(38, 122), new(1, 130), new(-36, 122), new(-36, 122),
            new(-26, 102), new(-22, 80)), Brass);
        layers.Polish(0.7f);
        layers.Trim(Curves.Open(new(-30, 108), new(1, 115), new(32, 108)), 2.6f, Brass.Mix(Dusk, 0.45f));
        layers.Trim(Curves.Open(new(-22, 84), new(1, 89), new(24, 84)), 2.2f, Brass.Mix(Dusk, 0.45f));
        layers.Add(Curves.Closed(
            new(-40, 118), new(-36, 116), new(1, 124), new(38, 116), new(42, 118), new(42, 125), new(1, 134), new(-40, 125)),
            Brass.Mix(SKColors.White, 0.16f));
    }

    /// <summary>A visitor, from the belt down. One boot is about to strike.</summary>
    private static void AddClapper(Layers layers)
    {
        SKColor cloth = SKColor.Parse("3F62A8"), boot = SKColor.Parse("8A4E2C");
        foreach (var (hip, knee, heel, way) in (ReadOnlySpan<(SKPoint, SKPoint, SKPoint, float)>)[
            (new(-6, 122), new(-14, 136), new(-10, 150), 196), (new(8, 122), new(18, 138), new(30, 144), 8),
        ])
        {
            layers.Add(Limb.Along((hip, 7), (knee, 6.4f), (heel, 5)), cloth);
            layers.Add(Limb.Along((Limb.Towards(knee, heel, 0.5f), 6.2f), (heel, 6)), boot);
            layers.Add(Limb.Along((heel, 5.6f), (Limb.From(heel, way, 11), 4.6f)), boot, 0.9f);
        }
    }
}
