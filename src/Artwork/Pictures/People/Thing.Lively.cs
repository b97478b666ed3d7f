using Artwork.Pictures.Beasts;
using Artwork.Pictures.People.Surroundings;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.People;

/// <summary>What has a will of its own, or somebody in it who has.</summary>
internal static partial class Thing
{
    /// <summary>How far it is below the hand that holds the needle.</summary>
    private const float NeedleEye = 20;

    /// <summary>The nine hundred and first, and the goat that it is for.</summary>
    private static void AddFinalWarning(Layers layers)
    {
        var goat = new SKPoint(66, -4);
        Farmyard.AddGoat(layers, goat, 1);
        layers.Add(Polygon.Of([new(-6, -26), new(24, -25), new(58, -4), new(55, 3), new(59, 8), new(54, 13), new(58, 18), new(30, 26), new(-10, 30)]),
            Linen.Mix(SKColors.White, 0.4f));
        layers.Fold((new(57, 6), new(44, -4), new(30, -12), 4), (new(57, 12), new(44, 14), new(34, 20), 4));
        layers.Tint(Polygon.Of([new(18, -18), new(27, -17), new(25, 6), new(20, 6)]), Red);
        layers.Tint(Curves.Oval(22, 13, 3.6f, 3.6f), Red);
        Farmyard.AddMuzzle(layers, goat, 1);
    }

    /// <summary>A sheep in a lifebelt, from a meadow, where it was never in danger.</summary>
    private static void AddCastaway(Layers layers)
    {
        using var moved = layers.Transform(SKMatrix.CreateTranslation(10, 12).PreConcat(SKMatrix.CreateScale(-1, 1)));
        Farmyard.AddRescued(layers, new(0, 0), 1.7f);
    }

    /// <summary>A hill with a tunnel, which has been sewn up. Somebody was still inside.</summary>
    /// <param name="needle">Where the thread ends.</param>
    private static void AddSewnTunnel(Layers layers, SKPoint needle)
    {
        var thread = SKColor.Parse("F04860");
        AddHill(layers, thread);
        var eye = needle + new SKPoint(0, NeedleEye);
        layers.AddThread(Curves.Open(new(-16, -12), new(-36, 12), Limb.Towards(default, eye, 0.6f) + new SKPoint(0, 20), eye), 1.1f, thread);
    }

    /// <summary>It came with its roots, and lies on the hand.</summary>
    private static void AddHill(Layers layers, SKColor thread)
    {
        var meadow = SKColor.Parse("6AA84A");
        using var moved = layers.Move(new(1, -9));
        layers.Add(Curves.Closed(
            new(-41, -6), new(-41, -6), new(42, -6), new(42, -6), new(26, 12), new(8, 14), new(2, 22), new(-8, 13), new(-26, 12)),
            Wood.Mix(Dusk, 0.2f));
        Countryside.AddPine(layers, new(-24, -34), 24);
        Countryside.AddPine(layers, new(24, -38), 20);
        layers.Add(Curves.Closed(
            new(-42, -2), new(-42, -2), new(-40, -24), new(-26, -46), new(0, -58), new(26, -48), new(42, -24), new(44, -2), new(44, -2), new(0, 4)),
            meadow);
        layers.Add(Arch(24, -45), SKColor.Parse("A8A0B8"));
        for (int i = 1; i < 8; i++)
            layers.Cut(Curves.Open(Limb.From(new(0, -20), 180 + i * 22.5f, 15), Limb.From(new(0, -20), 180 + i * 22.5f, 28)), 0.9f);
        layers.Add(Arch(17, -37), SKColor.Parse("1E1636"));
        foreach (float x in (ReadOnlySpan<float>)[-5, 5])
        {
            layers.Tint(Curves.Oval(x, -18, 4, 4.6f), SKColor.Parse("FFE890"));
            layers.Tint(Curves.Oval(x, -17, 1.7f, 2.2f), Ink);
        }

        foreach (float y in (ReadOnlySpan<float>)[-29, -8])
        {
            foreach (float side in (ReadOnlySpan<float>)[-1, 1])
                layers.Add(Limb.Along((new(side * -20, y - 5), 1.5f), (new(side * 20, y + 5), 1.5f)), thread, 0.8f);
        }

        static SKPath Arch(float half, float top) => Curves.Closed(
            new(-half, 0), new(-half, 0), new(-half, top * 0.5f), new(-half * 0.8f, top), new(half * 0.8f, top), new(half, top * 0.5f), new(half, 0),
            new(half, 0));
    }

    /// <summary>For coarse work.</summary>
    private static void AddNeedle(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-3, NeedleEye + 10), new(3, NeedleEye + 10), new(5, NeedleEye), new(2.6f, -14), new(0, -46), new(0, -46), new(-2.6f, -14),
            new(-5, NeedleEye)), Steel);
        layers.Polish(0.6f);
        layers.Tint(Curves.Oval(0, NeedleEye, 1.5f, 4.4f), Dusk);
    }

    /// <summary>With a voice that carries.</summary>
    private static void AddSingingHammer(Layers layers)
    {
        layers.Add(Limb.Along((new(0, 24), 3.4f), (new(0, -30), 3)), Wood);
        using var moved = layers.Move(new(1, 6), size: 0.88f);
        layers.Add(Curves.Closed(
            new(-28, -66), new(-28, -66), new(0, -64), new(28, -66), new(28, -66), new(30, -48), new(28, -32), new(28, -32), new(0, -34),
            new(-28, -32), new(-28, -32), new(-30, -48)), Steel);
        layers.Polish(0.5f);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            layers.Pen((new(side * 16, -53), new(side * 11, -60), new(side * 5, -53), 2.4f));
            layers.Bloom(new(side * 17, -46), 5, 4, Red.Fade(0.6f));
        }

        layers.Add(Curves.Oval(0, -43, 6, 7), SKColor.Parse("6A1828"), 0.9f);
        layers.Tint(Curves.Oval(0, -37, 4.4f, 3.4f), SKColor.Parse("E87078"));
        layers.IsLoose = true;
        AddNote(layers, new(-32, -78), 1, -12);
        layers.IsLoose = false;
    }

    /// <summary>By an arrow that belongs to the next verse.</summary>
    private static void AddStruckLyre(Layers layers)
    {
        AddLyre(layers);
        using (layers.Move(new(28, -26), -24))
        {
            layers.Add(Limb.Along((new(-4, 0), 1.6f), (new(38, 0), 1.6f)), Wood, 0.9f);
            foreach (float side in (ReadOnlySpan<float>)[-1, 1])
                layers.Add(Polygon.Of([new(26, 0), new(32, side * 7), new(44, side * 7), new(38, 0)]), Linen.Mix(SKColors.White, 0.5f), 0.8f);
        }

        layers.IsLoose = true;
        AddNote(layers, new(4, -88), 1, 12);
        AddNote(layers, new(26, -106), 0.8f, 24);
        layers.IsLoose = false;
    }

    private static void AddLyre(Layers layers)
    {
        using var moved = layers.Move(default, 17, 0.94f);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            layers.Add(Tail.Along(
                (new(side * 4, 2), 4.4f), (new(side * 21, -8), 4.6f), (new(side * 20, -32), 3.8f), (new(side * 14, -50), 3.4f),
                (new(side * 24, -66), 3.2f), (new(side * 31, -60), 2.6f)), Gold);
        layers.Add(Limb.Along((new(-21, -52), 2.8f), (new(21, -52), 2.8f)), Gold);
        layers.Add(Curves.Closed(new(-17, -6), new(0, -12), new(17, -6), new(12, 8), new(0, 12), new(-12, 8)), Wood);
        foreach (float x in (ReadOnlySpan<float>)[-9, -3, 3, 9])
            layers.Add(Limb.Along((new(x, -52), 0.7f), (new(x * 0.8f, -6), 0.7f)), Linen, 0.6f);
    }

    /// <summary>Turned to the one she means.</summary>
    private static void AddFanMirror(Layers layers)
    {
        layers.Add(Limb.Along((new(0, 20), 3.6f), (new(0, -12), 3)), Gold);
        layers.Add(Callers.Heart(new(0, -36), 3.5f), Gold);
        layers.Polish(0.5f);
        layers.Add(Callers.Heart(new(0, -36), 2.7f), SKColor.Parse("D8F0FF"), 0.9f);
        layers.Tint(Polygon.Of([new(-8, -62), new(0, -62), new(-14, -18), new(-20, -18)]), SKColors.White);
    }

    /// <summary>Of music.</summary>
    public static void AddNote(Layers layers, SKPoint head, float size, float turn)
    {
        using var moved = layers.Move(head, turn, size);
        var gold = SKColor.Parse("FFD860");
        layers.Add(Curves.Closed(
            new(4, -22), new(4, -22), new(8, -17), new(14, -13), new(11, -5), new(11, -5), new(10, -11), new(4, -14)), gold, 0.8f);
        layers.Add(Limb.Along((new(4, 0), 1.5f), (new(4, -21), 1.5f)), gold, 0.8f);
        layers.Add(Curves.Oval(0, 0, 5.4f, 4.4f), gold, 0.8f);
    }
}
