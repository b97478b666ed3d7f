using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>An elephant with a note for everything, and a picture of your grandfather.</summary>
internal static class Creditor
{
    public static readonly Errand Errand = new(92, AddBody, AddBefore) { Core = (-66, 68) };

    private const float Low = 150;

    private static readonly SKColor Dress = SKColor.Parse("5A3A7A");

    private static void AddBody(Layers layers, Coat coat)
    {
        layers.Add(Curves.Closed(
            new(-20, 0), new(24, 0), new(48, 22), new(58, 60), new(60, Low), new(60, Low), new(-58, Low), new(-58, Low), new(-56, 60), new(-44, 22)),
            Dress);
        layers.Weave(Dress.Mix(SKColors.White, 0.35f), 12);
        coat.AddHeadShadow(layers, Dress);
        AddPortrait(layers, new(43, 55));
    }

    private static void AddBefore(Layers layers, Coat coat)
    {
        foreach (var (x, y, turn, paper) in (ReadOnlySpan<(float, float, float, string)>)[
            (-44, -22, -8, "FFE070"), (-52, -2, 6, "F8A0B4"), (-38, 4, -4, "A8DCF4"), (46, -24, 8, "A8DCF4"), (54, -4, -6, "FFE070"),
            (40, 2, 5, "B8E49A"),
        ])
            AddNote(layers, new(x, y), turn, SKColor.Parse(paper), coat.Seed + (int)x);
        if (layers.IsFramed)
            AddDesk(layers);
    }

    /// <summary>All that was ever lent, from A to Z.</summary>
    private static void AddDesk(Layers layers)
    {
        layers.Add(Polygon.Of([new(-120, 88), new(120, 88), new(120, Low + 10), new(-120, Low + 10)]), Wood);
        layers.Trim(Curves.Open(new(-120, 91), new(120, 91)), 6, Wood.Mix(SKColors.White, 0.25f));
        foreach (float y in (ReadOnlySpan<float>)[100, 124])
        {
            foreach (float x in (ReadOnlySpan<float>)[-66, -32, 2, 36])
            {
                layers.Add(Polygon.Of([new(x, y), new(x + 30, y), new(x + 30, y + 20), new(x, y + 20)]), Wood.Mix(SKColors.White, 0.12f));
                layers.Add(Polygon.Of([new(x + 8, y + 3), new(x + 22, y + 3), new(x + 22, y + 9), new(x + 8, y + 9)]), Linen, 0.8f);
                layers.Add(Curves.Oval(x + 15, y + 14, 2.6f, 2.4f), Gold, 0.8f);
            }
        }

        Belongings.AddBook(layers, -64, -22, 72, SKColor.Parse("3F6AA8"));
        Belongings.AddBook(layers, -60, -26, 56, Red);
    }

    private static void AddNote(Layers layers, SKPoint middle, float turn, SKColor paper, int seed)
    {
        using var moved = layers.Move(middle, turn);
        layers.Add(Polygon.Of([new(-7, -7.4f), new(7, -7.4f), new(7.4f, 7), new(-6.6f, 7.6f)]), paper, 0.9f);
        var chance = new Random(seed);
        foreach (float y in (ReadOnlySpan<float>)[-3, 0.6f, 4])
            layers.Cut(Curves.Open(new(-4.4f, y), new(1 + 3.4f * chance.NextSingle(), y)), 1, Leather);
    }

    private static void AddPortrait(Layers layers, SKPoint middle)
    {
        SKPoint At(float x, float y) => middle + new SKPoint(x, y);
        layers.Add(Polygon.Of([At(-19, -22), At(19, -22), At(19, 26), At(-19, 26)]), Gold);
        layers.Add(Polygon.Of([At(-15, -18), At(15, -18), At(15, 22), At(-15, 22)]), SKColor.Parse("A8C8B8"), 0.9f);
        layers.Add(Curves.Closed(At(-14, 22), At(-14, 22), At(-12, 14), At(0, 10), At(12, 14), At(14, 22), At(14, 22)), SKColor.Parse("4A5A7A"),
            0.8f);
        Villagers.AddHead(layers, At(0, 0), 0.9f, SKColor.Parse("E8E4EC"), new(-0.9f, 0.4f));
        layers.Add(Curves.Closed(At(-9, 4), At(0, 7), At(9, 4), At(8, 13), At(0, 19), At(-8, 13)), SKColor.Parse("F0ECF4"), 0.8f);
    }
}
