using Artwork.Pictures.Beasts.Bodies;
using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>What a demon needs to go through all that somebody has ever done: a lens, files, and what was found in them.</summary>
internal static class Audit
{
    public static readonly Errand Errand = new(84, null, AddBefore) { Core = (-64, 68), Lean = 7, AddBehind = AddBehind };

    /// <summary>The middle of the lens, before the eye.</summary>
    public static readonly SKPoint Lens = new(2, -13);

    private static readonly SKColor Paper = SKColor.Parse("F3E6C6"), Felt = SKColor.Parse("3A3450");

    private static void AddBehind(Layers layers, Coat coat) => layers.AddPlace(_ =>
    {
        AddFiles(layers, -1, 84, 9);
        AddFiles(layers, 1, 84, 13);
    });

    /// <summary>Under the hat of those who always work.</summary>
    public static void AddLens(Layers layers, SKColor skin)
    {
        layers.Add(Curves.Closed(
            new(-27, -34), new(-27, -34), new(-27, -62), new(-10, -72), new(14, -72), new(31, -62), new(31, -34), new(31, -34)), Felt);
        layers.Trim(Curves.Open(new(-30, -38), new(2, -42), new(34, -38)), 6, Red);
        layers.Add(Tail.Along((new(-42, -38), 2.6f), (new(-24, -33), 4), (new(2, -36), 4), (new(28, -33), 4), (new(46, -38), 2.6f)), Felt);
        layers.Add(Limb.Along((new(14, 6), 3), (new(48, 44), 3.6f)), Wood);
        layers.Add(Curves.Oval(Lens, 24, 24), Gold);
        layers.Polish(0.6f);
        layers.Add(Curves.Oval(Lens, 20, 20), skin.Mix(SKColors.White, 0.35f));
    }

    private static void AddBefore(Layers layers, Coat coat)
    {
        if (layers.IsFramed)
            AddDesk(layers);
        Regalia.AddSleeve(layers, coat.Dark, new(44, 50), new(64, 84), new(50, 62), Linen);
        Fist.Add(layers, new(50, 62), new(44, 51), -130, Limb.Direction(new(50, 62), new(44, 51)), 1.3f, coat.Own);
        Regalia.AddSleeve(layers, coat.Dark, new(-42, 50), new(-66, 82), new(-56, 56), Linen);
        // It stands on the palm.
        new PaintedHand(layers, new(-58, 56), new(-58, 46), -4, 1.5f, coat.Own, null).Add(Hand.Flat, -80);
        AddCake(layers, new(-49, 33));
    }

    /// <summary>A small sweet one, with a cherry that nobody has touched for years.</summary>
    private static void AddCake(Layers layers, SKPoint foot)
    {
        SKPoint At(float x, float y) => new(foot.X + x, foot.Y + y);
        layers.Add(Polygon.Of([At(-11, -12), At(11, -12), At(8, 6), At(-8, 6)]), Red);
        foreach (float x in (ReadOnlySpan<float>)[-5, 0, 5])
            layers.Cut(Curves.Open(At(x * 1.3f, -11), At(x, 5)), 1);
        layers.Add(Curves.Closed(At(-16, -14), At(-14, -24), At(-6, -28), At(0, -36), At(8, -28), At(14, -24), At(16, -14), At(0, -9)),
            SKColor.Parse("F8C8D8"));
        layers.Fold((At(-12, -19), At(0, -14), At(13, -20), 2.4f), (At(-8, -27), At(0, -23), At(9, -27), 2));
        layers.Add(Curves.Oval(foot.X, foot.Y - 37, 5.4f, 5.4f), Red);
        layers.AddGlow(At(0, -20), 30, SKColor.Parse("FFE08A").Fade(0.7f));
    }

    /// <summary>A pile that nobody has ever straightened.</summary>
    private static void AddFiles(Layers layers, float side, float foot, int count)
    {
        // On a card they go on beyond the frame.
        float half = layers.IsFramed ? 32 : 22, x = side * (40 + half);
        using SKPathBuilder pile = new(), covers = new();
        for (int i = 0; i < count; i++)
        {
            var file = SKRect.Create(x - half + i * 5 % 7 - 3, foot - i * 8, half * 2, 8);
            pile.AddRect(file);
            if (i % 3 == 1)
                covers.AddRect(file);
        }

        layers.Add(pile.Detach(), Paper);
        layers.Tint(covers.Detach(), Red.Mix(Dusk, 0.2f));
        layers.Cut(Enumerable.Range(0, count).Select(i => Curves.Open(new(x - half - 2, foot - i * 8), new(x + half + 2, foot - i * 8))), 1);
    }

    private static void AddDesk(Layers layers)
    {
        layers.Add(Polygon.Of([new(-100, 96), new(100, 96), new(100, 160), new(-100, 160)]), Wood.Mix(Dusk, 0.2f));
        layers.Trim(Curves.Open(new(-100, 100), new(100, 100)), 4, Gold);
        foreach (float side in Halves.Sides)
        {
            layers.Add(Polygon.Of([new(1, 116), new(side * 40, 110), new(side * 54, 142), new(1, 150)]), Paper);
            layers.Cut(Enumerable.Range(0, 5).Select(row => Row(side, row)), 1.4f, Wood);
        }

        layers.Cut(Row(1, 2), 1.8f, Red);
        layers.AddFigure("abacus", SKRect.Create(-50, 76, 42, 28), 0, Tone.Find("gold")!);

        static SKPath Row(float side, int row) =>
            Curves.Open(new(side * (7 + row * 0.4f), 120 + row * 5), new(side * (35 + row * 2.4f), 115.6f + row * 5));
    }
}
