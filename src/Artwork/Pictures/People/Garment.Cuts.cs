using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.People;

/// <summary>Robes and coats of different cuts.</summary>
internal partial class Garment
{
    private void AddRobe()
    {
        AddTorso(cloth);
        AddFolds();
        switch (Array.Find(["bridal", "chequered"], person.Has) ?? person.Cut)
        {
            case "bridal":
                AddLace();
                break;
            case "toga":
                AddToga();
                break;
            case "stole":
                AddStole();
                break;
            case "necklace":
                AddNecklace();
                break;
            case "chequered":
                AddChequers();
                break;
            default:
                AddLapels();
                break;
        }
    }

    /// <summary>An inner robe, and over it two wide lapels that cross.</summary>
    private void AddLapels()
    {
        layers.Add(Curves.Closed(new(-neck - 1, 34), new(neck + 1, 34), new(neck + 4, 38), new(front, 66), new(-neck - 4, 38)), Linen, 0.8f);
        AddLapel(new(neck + 1, 31), new(neck + 10, 35), new(front + 6, 66), new(-9, low), new(-21, low), new(front - 5, 58));
        AddLapel(new(-neck - 1, 31), new(-neck - 10, 35), new(front - 8, 62), new(13, low), new(26, low), new(front + 5, 56));

        void AddLapel(params ReadOnlySpan<SKPoint> edge)
        {
            layers.Add(Curves.Closed(edge), second);
            layers.Weave(trim.Fade(0.5f), 7);
            layers.Trim(Curves.Open(edge[1], edge[2], edge[3]), 2.6f, trim);
        }
    }

    /// <summary>A cloth that is thrown over the nearer shoulder, and a brooch that holds it.</summary>
    private void AddToga()
    {
        layers.Add(Curves.Closed(
            new(-neck - 5, 31), new(-neck + 1, 40), new(front + 4, 58), new(wide * 0.56f, 82), new(waist + 5, 96), new(waist + 5, 96),
            new(waist + 4, 112), new(waist + 4, 112),
            new(front, 108), new(-wide * 0.5f, 88), new(-wide * 0.9f - near, 70), new(-wide * 0.98f - near, 52), new(-wide * 0.74f - near, 38)),
            second);
        layers.Fold(
            (new(-neck - 8, 38), new(-6, 70), new(wide * 0.6f, 98), 5), (new(-wide * 0.5f, 40), new(-wide * 0.4f, 72), new(wide * 0.3f, 104), 5),
            (new(-wide * 0.66f, 42), new(-wide * 0.7f, 66), new(-wide * 0.24f, 94), 4.4f),
            (new(-neck - 3, 36), new(8, 62), new(wide * 0.7f, 88), 3.6f));
        layers.Trim(Curves.Open(new(-neck - 3, 32), new(-neck + 2, 41), new(front + 4, 59), new(wide * 0.56f, 83), new(waist + 8, 98)), 3.4f, trim);
        layers.Add(Curves.Oval(-wide * 0.52f, 42, 6, 6), Gold, 0.9f);
        layers.Add(Curves.Oval(-wide * 0.52f, 42, 2.6f, 2.6f), cloth, 0.7f);
    }

    /// <summary>A low neck with a border of lace, and pearls.</summary>
    private void AddLace()
    {
        SKPoint[] edge =
        [
            new(-neck - 12, 35), new(-neck - 10, 52), new(front - 10, 66), new(front, 58), new(front + 10, 66), new(neck + 11, 52),
            new(neck + 12, 35),
        ];
        layers.Weave(second.Mix(Dusk, 0.2f), 8);
        layers.Add(Curves.Closed([new(-neck, 30), .. edge, new(neck, 30)]), person.Skin, 0.8f);
        for (int i = -5; i <= 5; i++)
            layers.Add(Curves.Oval(front * 0.5f + i * 2.6f, 46 - i * i * 0.45f, 1.9f, 1.9f), Linen.Mix(SKColors.White, 0.6f), 0.6f);
        layers.Cut(Curves.Open(edge), 5.4f);
        layers.Cut(Curves.Open(edge), 3.6f, Linen.Mix(SKColors.White, 0.6f));
    }

    /// <summary>Two long bands with signs on them, below a round collar.</summary>
    private void AddStole()
    {
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            float x = front + side * 12;
            layers.Add(Curves.Closed(
                new(side * (neck + 2), 33), new(side * (neck + 13), 36), new(x + side * 8, 60), new(x + side * 8, low), new(x + side * 8, low),
                new(x - side * 6, low), new(x - side * 6, low), new(x - side * 6, 58)), second);
            layers.Trim(Curves.Open(new(side * (neck + 12), 36), new(x + side * 7, 60), new(x + side * 7, low)), 2, trim);
            layers.Trim(Curves.Open(new(side * (neck + 1), 36), new(x - side * 5, 58), new(x - side * 5, low)), 2, trim);
            foreach (float y in (ReadOnlySpan<float>)[62, 84])
                layers.Add(Light.Star(new(x + side, y), 5.4f, 2.2f, 4), trim, 0.7f);
        }

        layers.Add(Curves.Closed(new(-neck - 2, 29), new(0, 38), new(neck + 2, 29), new(neck + 6, 39), new(0, 50), new(-neck - 6, 39)), Linen);
        layers.Fold((new(-neck - 3, 36), new(-4, 43), new(4, 45), 2.4f));
    }

    /// <summary>A broad collar like a chessboard.</summary>
    private void AddChequers()
    {
        const int Rows = 3, Fields = 12;
        for (int row = 0; row < Rows; row++)
        {
            for (int field = 0; field < Fields; field++)
                layers.Add(Polygon.Of([At(field, row), At(field + 1, row), At(field + 1, row + 1), At(field, row + 1)]),
                    (field + row) % 2 == 0 ? Linen : Dusk, 0.5f);
        }

        SKPoint At(int field, int row)
        {
            var (down, across) = MathF.SinCos(MathF.PI * field / Fields);
            return new(front * 0.5f + across * (neck + 3 + row * 8), 33 + down * (8 + row * 9));
        }
    }

    /// <summary>A broad one of many rows, with drops on the last.</summary>
    private void AddNecklace()
    {
        (float, SKColor)[] rows = [(27, Gold), (22, second), (16, Gold), (11, cloth.Mix(SKColors.White, 0.45f)), (5, Gold)];
        foreach (var (reach, colour) in rows)
            layers.Add(Curves.Closed(
                new(-neck - 2, 30), new(0, 38), new(neck + 2, 30), new(neck + 4 + reach * 0.8f, 36),
                new(neck + 2 + reach * 0.55f, 42 + reach * 0.62f), new(front * 0.6f, 45 + reach), new(-neck - 2 - reach * 0.55f, 42 + reach * 0.62f),
                new(-neck - 4 - reach * 0.8f, 36)), colour, 0.8f);
        for (int i = -3; i <= 3; i++)
            layers.Add(Curves.Oval(front * 0.6f + i * 7.6f, 68.5f - i * i * 1.9f, 2.2f, 3), Gold, 0.7f);
    }

    /// <summary>A closed coat with rows of braid, a standing collar and epaulettes.</summary>
    private void AddUniform()
    {
        AddTorso(cloth);
        AddFolds();
        layers.Cut(Curves.Open(new(front + 1, 46), new(front + 2, 80), new(front, low)));
        SKPoint Braid(int row, float side) => new(front + side * (21 - row * 1.8f), 58 + row * 10.5f - MathF.Abs(side) * 4);
        for (int row = 0; row < 5; row++)
            layers.Trim(Curves.Open(Braid(row, -1), Braid(row, 0), Braid(row, 1)), 2.8f, trim);
        for (int row = 0; row < 5; row++)
        {
            foreach (float side in (ReadOnlySpan<float>)[-1, 0, 1])
                layers.Add(Curves.Oval(Braid(row, side), 2.3f, 2.3f), trim, 0.7f);
        }

        layers.Add(Curves.Closed(new(-neck - 3, 24), new(0, 33), new(neck + 3, 24), new(neck + 6, 38), new(front * 0.6f, 50), new(-neck - 6, 38)),
            second);
        layers.Trim(Curves.Open(new(-neck - 3, 25.6f), new(0, 34.4f), new(neck + 3, 25.6f)), 2, trim);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            float x = side * wide * 0.68f - (side < 0 ? near : 0);
            layers.Add(Curves.Closed(new(x - 13, 44), new(x - 8, 35), new(x + 8, 35), new(x + 13, 44), new(x + 11, 52), new(x - 11, 52)), Gold);
            layers.Polish(0.6f);
            foreach (float fringe in (ReadOnlySpan<float>)[-7, -2.4f, 2.4f, 7])
                layers.Cut(Curves.Open(new(x + fringe, 45), new(x + fringe * 1.15f, 51)), 0.8f);
        }
    }
}
