using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts;

/// <summary>Somebody small, from the belt up, who is glad to be there. The number says who it is: no two neighbours look alike.</summary>
internal sealed class Guest(Layers layers, SKPoint belt, float size, int number)
{
    private readonly SKColor
        skin = SKColor.Parse(((string[])["E8A47C", "8A5030", "F2BC94", "B87848"])[number * 3 % 4]),
        hair = SKColor.Parse(((string[])["B8562A", "2E2440", "E8B850", "5A3424", "D8783A"])[number * 2 % 5]),
        shirt = SKColor.Parse(((string[])["4A90D8", "F0C04A", "D2506A", "5FAF6A", "9A6AC8", "F08A3C"])[number % 6]);

    private readonly float side = number % 2 == 0 ? 1 : -1;

    /// <param name="hat">The colour of a paper hat, for a party.</param>
    /// <param name="isLost">They don't know how they came to be there.</param>
    public void Add(SKColor? hat = null, bool isLost = false, bool hasHelmet = false)
    {
        using var moved = layers.Move(belt);
        using var turned = layers.Transform(SKMatrix.CreateScale(size * side, size).PreConcat(SKMatrix.CreateRotationDegrees(number % 3 * 5 - 4)));
        AddHairBehind();
        if (number % 4 != 3)
            AddArm(new(10, -12), new(12, -22));
        if (number % 4 == 1)
            AddArm(new(-10, -12), new(-12, -22));
        layers.Add(Curves.Closed(new(-7, 3), new(-7, 3), new(-6, -11), new(0, -13), new(6, -11), new(7, 3), new(7, 3)), shirt, 0.8f);
        if (number % 3 == 0)
            layers.Tint(Polygon.Of([new(-9, -7), new(9, -7), new(9, -3.6f), new(-9, -3.6f)]), Linen);
        layers.Add(Curves.Oval(0, -19, 8.6f, 8.4f), skin, 0.9f);
        AddFringe();
        if (isLost)
            AddLostFace();
        else
            AddFace();
        // Whoever shouts has a hand at the mouth.
        if (number % 4 == 3)
            AddArm(new(11, -6), new(7.6f, -14));
        if (hat is { } paper)
            layers.Add(Polygon.Of([new(-5.4f, -25), new(5.4f, -25), new(2, -38)]), paper, 0.8f);
        if (hasHelmet)
            layers.Add(Curves.Closed(new(-13, -21), new(-9, -31), new(0, -35), new(9, -31), new(13, -21), new(0, -23)), Steel, 0.9f);
    }

    /// <summary>Before the rest, for those who are seen down to their shoes.</summary>
    public void AddLegs()
    {
        SKPoint At(float x, float y) => new(belt.X + x * size, belt.Y + y * size);
        foreach (float way in (ReadOnlySpan<float>)[-1, 1])
        {
            layers.Add(Limb.Along((belt, 2.9f * size), (At(way * 4, 7), 2.5f * size), (At(way * 5.6f + 1, 13), 2.1f * size)),
                SKColor.Parse("3E4260"), 0.8f);
            layers.Add(Curves.Oval(At(way * 6.6f + 1, 15), 3.3f * size, 2.2f * size), Leather, 0.8f);
        }
    }

    private void AddArm(SKPoint elbow, SKPoint hand)
    {
        layers.Add(Limb.Along((new(MathF.Sign(elbow.X) * 4, -8), 2.2f), (elbow, 1.9f), (hand, 1.7f)), shirt, 0.8f);
        layers.Add(Curves.Oval(hand.X, hand.Y - 1.6f, 2.5f, 2.5f), skin, 0.8f);
    }

    /// <summary>Plaits, a mane, curls, a tuft, or nothing that could be seen.</summary>
    private void AddHairBehind()
    {
        switch (number % 5)
        {
            case 0:
                // Low ones, for beside the eyes they would look like ears.
                foreach (float way in (ReadOnlySpan<float>)[-1, 1])
                    layers.Add(Limb.Along((new(way * 7, -17), 2.4f), (new(way * 10.4f, -11), 2.8f), (new(way * 11, -4), 1.2f)), hair, 0.8f);
                break;
            case 1:
                layers.Add(Curves.Closed(new(-12, -9), new(-11, -24), new(0, -30), new(11, -24), new(12, -9), new(0, -7)), hair, 0.8f);
                break;
            case 3 when number % 2 == 1:
                // Their skin is dark, and a dark tuft that stands on end would make a caricature of them.
                layers.Add(Curves.Closed([.. Enumerable.Range(0, 18).Select(i => Limb.From(new(0, -20), i * 20, i % 2 == 0 ? 13 : 10.6f))]),
                    hair, 0.8f);
                break;
            case 3:
                layers.Add(Light.Star(new(0, -21), 12.4f, 8.6f, 11), hair, 0.8f);
                break;
        }
    }

    private void AddFringe() => layers.Tint(number % 5 == 2
        ? Curves.Closed(new(-10, -22), new(-4, -25), new(4, -25), new(10, -22), new(12, -32), new(-12, -32))
        : Curves.Closed(new(-10, -16), new(-7, -23), new(3, -25), new(7, -22), new(10, -16), new(12, -32), new(-12, -32)), hair);

    /// <summary>Some stare, and some only raise their brows.</summary>
    private void AddLostFace()
    {
        foreach (float x in (ReadOnlySpan<float>)[-3, 3])
        {
            if (number % 3 == 0)
                layers.Cut(Curves.Open(new(x - 2, -21.6f), new(x, -23.4f), new(x + 2, -21.6f)), 0.9f);
            else
                layers.Tint(Curves.Oval(x, -18, 2.7f, 3.3f), SKColors.White);
            layers.Tint(Curves.Oval(x, -18, 1.1f, 1.5f), Ink);
        }

        if (number % 2 == 0)
        {
            layers.Cut(Curves.Open(new(-2.6f, -12), new(0, -14), new(2.6f, -12)), 1.1f);
            return;
        }

        layers.Tint(Curves.Oval(0, -12.6f, 1.7f, 2.1f), Ink);
        // With a tongue, or the mouth is lost on dark skin.
        layers.Tint(Curves.Oval(0, -11.7f, 1.1f, 0.9f), SKColor.Parse("E0606C"));
    }

    /// <summary>Some laugh with their eyes closed, some wear glasses, and some have lost a tooth.</summary>
    private void AddFace()
    {
        foreach (float x in (ReadOnlySpan<float>)[-3.2f, 3.2f])
        {
            if (number % 4 == 1)
                layers.Cut(Curves.Open(new(x - 1.7f, -17.4f), new(x, -20), new(x + 1.7f, -17.4f)), 1);
            else
                layers.Tint(Curves.Oval(x, -18, 1.1f, 1.6f), Ink);
        }

        if (number % 7 == 2)
        {
            foreach (float x in (ReadOnlySpan<float>)[-3.4f, 3.4f])
                layers.Cut(Curves.Oval(x, -18, 2.8f, 2.8f), 0.7f);
        }

        layers.Tint(
            Curves.Closed(new(-3.6f, -15.4f), new(-3.6f, -15.4f), new(0, -14.6f), new(3.6f, -15.4f), new(3.6f, -15.4f), new(0, -10.2f)),
            SKColor.Parse("8A2434"));
        if (number % 3 == 1)
            layers.Tint(Curves.Oval(0.9f, -14.5f, 0.9f, 0.8f), SKColors.White);
    }
}
