using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>What is worn by demons who have made something of themselves: the robe of a lord, or the uniform of his staff.</summary>
internal static class Regalia
{
    public static readonly SKColor Red = SKColor.Parse("B02838"), Night = SKColor.Parse("2E2248");

    /// <summary>Where coats end below, out of sight.</summary>
    private const float Low = DemonBody.Waist;

    /// <summary>Behind a lord's head.</summary>
    public static void AddCollar(Layers layers)
    {
        foreach (float side in Sides)
        {
            layers.Add(Curves.Closed(
                P(side, 4, 66), P(side, 16, 40), P(side, 34, 16), P(side, 60, -22), P(side, 60, -22), P(side, 62, 18), P(side, 52, 58)), Gold);
            layers.Add(Curves.Closed(
                P(side, 6, 66), P(side, 18, 42), P(side, 36, 20), P(side, 56, -10), P(side, 56, -10), P(side, 57, 18), P(side, 48, 56)), Red, 0.7f);
        }
    }

    public static void AddRobe(Layers layers)
    {
        foreach (float side in Sides)
        {
            layers.Add(Curves.Closed(P(side, 10, Low), P(side, 12, 56), P(side, 22, 36), P(side, 44, 34), P(side, 54, 50), P(side, 44, Low)), Night);
            layers.Cut(Curves.Open(P(side, 12, Low), P(side, 13, 58), P(side, 23, 37)), 3.6f, Gold);
        }

        SKPoint[] chain = [P(-1, 26, 40), P(-1, 16, 58), P(1, 0, 62), P(1, 16, 58), P(1, 26, 40)];
        layers.Cut(Curves.Open(chain), 4.4f);
        layers.Cut(Curves.Open(chain), 2.6f, Gold);
        layers.Add(Polygon.Of([new(1, 54), new(9, 62), new(1, 72), new(-7, 62)]), Gold);
        layers.Add(Polygon.Of([new(1, 57.5f), new(5.6f, 62), new(1, 68), new(-3.6f, 62)]), Red.Mix(SKColors.White, 0.2f), 0.7f);
    }

    /// <summary>A wide one, with a golden hem.</summary>
    public static void AddSleeve(Layers layers, SKColor cloth, SKPoint shoulder, SKPoint elbow, SKPoint wrist)
    {
        float ahead = Limb.Direction(elbow, wrist);
        layers.Add(Limb.Arm(shoulder, elbow, wrist, 15, 14, 13, 14, 13, drop: 12), cloth.Mix(SKColors.White, 0.06f), joint: shoulder);
        layers.Fold((Limb.Towards(shoulder, elbow, 0.3f), Limb.Towards(shoulder, elbow, 0.7f), elbow, 5));
        layers.Trim(Curves.Open(Limb.From(wrist, ahead + 90, 24), Limb.From(wrist, ahead - 90, 24)), 5, Gold);
    }

    /// <summary>A narrow one, with a cuff.</summary>
    public static void AddSleeve(Layers layers, SKColor cloth, SKPoint shoulder, SKPoint elbow, SKPoint wrist, SKColor cuff)
    {
        float across = Limb.Direction(elbow, wrist) + 90;
        layers.Add(Limb.Arm(shoulder, elbow, wrist, 15, 14, 12, 11, 9), cloth, joint: Limb.Towards(shoulder, new(1, 44), 0.2f));
        layers.Add(Limb.Along((Limb.From(wrist, across, 7.4f), 3.6f), (Limb.From(wrist, across, -7.4f), 3.6f)), cuff);
    }

    public static void AddUniform(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-20, 32), new(-44, 34), new(-54, 50), new(-42, Low), new(42, Low),
            new(54, 50), new(42, 34), new(20, 32), new(13, 45), new(-12, 45)), Red);
        foreach (float y in (ReadOnlySpan<float>)[56, 66, 76, 86, 96])
            layers.Trim(Curves.Open(P(-1, 28, y - 3), P(-1, 12, y), P(1, 12, y), P(1, 28, y - 3)), 1.6f, Gold);
        layers.Add(Curves.Closed(new(-17, 31), new(0, 41), new(18, 31), new(21, 41), new(1, 53), new(-20, 41)), Red.Mix(SKColors.White, 0.12f));
        layers.Cut(Curves.Open(new(-19, 39), new(1, 50), new(20, 39)), 1.8f, Gold);
        foreach (float side in Sides)
        {
            foreach (float y in (ReadOnlySpan<float>)[56, 66, 76, 86, 96])
                layers.Add(Curves.Oval(P(side, 12, y), 2.8f, 2.8f), Gold, 0.8f);
            for (int i = 0; i < 6; i++)
                layers.Add(Limb.Along((P(side, 34 + i * 4, 39 + i * 0.8f), 1.8f), (P(side, 35 + i * 4.4f, 50 + i), 1.5f)), Gold, 0.7f);
            layers.Add(Curves.Closed(P(side, 30, 36), P(side, 42, 30), P(side, 56, 36), P(side, 58, 43), P(side, 42, 44), P(side, 30, 42)), Gold);
        }
    }

    /// <summary>What one wears for contracts.</summary>
    public static void AddSuit(Layers layers, SKColor cloth)
    {
        layers.Add(Polygon.Of([new(-16, 34), new(18, 34), new(14, Low), new(-12, Low)]), SKColor.Parse("F2ECE6"));
        layers.Add(Polygon.Of([new(-5, 41), new(7, 41), new(4, 48), new(9, 76), new(1, 84), new(-7, 76), new(-2, 48)]), Red, 0.9f);
        foreach (float side in Sides)
        {
            layers.Add(Curves.Closed(P(side, 2, Low), P(side, 3, 80), P(side, 17, 36), P(side, 42, 34), P(side, 54, 50), P(side, 42, Low)), cloth);
            layers.Add(Polygon.Of(
                [P(side, 17, 36), P(side, 32, 44), P(side, 26, 50), P(side, 30, 55), P(side, 6, 72)]), cloth.Mix(SKColors.White, 0.16f));
            layers.Add(Polygon.Of([P(side, 0, 42), P(side, 13, 31), P(side, 17, 39), P(side, 7, 50)]), SKColor.Parse("F2ECE6"), 0.9f);
        }
    }

    /// <summary>A bellboy's: low and flat, with a strap below the chin.</summary>
    public static void AddCap(Layers layers)
    {
        layers.Add(Tail.Along((new(-22, -30), 1.5f), (new(-23, 4), 1.5f), (new(-16, 27), 1.5f), (new(2, 34), 1.5f), (new(19, 27), 1.5f),
            (new(25, 4), 1.5f), (new(25, -30), 1.5f)), Night, 0.7f);
        layers.Add(Curves.Closed(
            new(-25, -27), new(-25, -27), new(-27, -43), new(-27, -43), new(29, -43), new(29, -43), new(27, -27), new(27, -27), new(1, -22)), Red);
        foreach (float y in (ReadOnlySpan<float>)[-27, -39])
            layers.Trim(Curves.Open(new(-28, y), new(1, y + 5), new(30, y)), 2.4f, Gold);
        layers.Add(Curves.Oval(1, -43, 28, 5.4f), Red.Mix(SKColors.White, 0.18f));
        layers.Add(Curves.Oval(1, -45, 3, 2.4f), Gold, 0.8f);
    }
}
