using Artwork.Pictures.Beasts.Bodies;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Errands;

/// <summary>A stag who has just lost an antler, and is above such things.</summary>
internal static class Ascetic
{
    public static readonly Errand Errand = new(86, AddBody, AddBefore) { Core = (-74, 68), HasOneHorn = true };

    private const float Low = 180;

    private static readonly SKColor Robe = SKColor.Parse("8A4A2C"), Hoof = SKColor.Parse("4A3440");

    private static readonly string[] Autumn = ["E8862C", "F2B83C", "C8442C", "D86A2C", "E8A84A"];

    private static void AddBody(Layers layers, Coat coat)
    {
        layers.Add(Curves.Closed(new(-14, 10), new(18, 10), new(22, 40), new(18, 60), new(-16, 60), new(-20, 40)), coat.Own.Mix(Dusk, 0.1f));
        coat.AddHeadShadow(layers, coat.Own);
        layers.Add(Curves.Closed(
            new(-16, 34), new(0, 54), new(18, 34), new(36, 40), new(52, 70), new(62, Low), new(62, Low), new(-62, Low), new(-62, Low), new(-50, 70),
            new(-34, 40)),
            Robe);
        layers.Fold((new(-14, 44), new(-4, 70), new(20, 96), 5), (new(-30, 50), new(-22, 76), new(-4, 104), 5),
            (new(26, 48), new(20, 70), new(6, 92), 5));
        layers.Trim(Curves.Open(new(-18, 33), new(0, 56), new(0, 56), new(20, 33)), 5, Robe.Mix(SKColor.Parse("F2B83C"), 0.6f));
        for (int i = 0; i <= 8; i++)
        {
            var bead = Limb.From(new(1, 40), 10 + i * 20, 25);
            layers.Add(Curves.Oval(bead, 3.4f, 3.4f), Wood.Mix(Ink, 0.3f), 0.8f);
        }
    }

    private static void AddBefore(Layers layers, Coat coat)
    {
        // He keeps it, for now.
        Horns.Add(layers, "antlers", (x, y) => new(-52 - x * 0.6f, 42 + y * 1.05f));
        AddSleeve(layers, coat, new(-32, 56), new(-56, 70), new(-56, 44));
        AddSleeve(layers, coat, new(36, 54), new(56, 82), new(24, 72));
        foreach (var (x, y, turn) in (ReadOnlySpan<(float, float, float)>)[(62, -34, 30), (60, 8, 110), (-28, -44, 70), (56, 34, 200)])
            AddLeaf(layers, new(x, y), turn, 7, (int)(x + y));
        if (!layers.IsFramed)
            return;
        Countryside.AddHill(layers, 104, Low + 20, SKColor.Parse("A8582C"));
        layers.IsLoose = true;
        var chance = new Random(coat.Seed);
        for (int i = 0; i < 112; i++)
        {
            float x = i % 16 * 13 - 98 + chance.NextSingle() * 10;
            AddLeaf(layers, new(x, 107 + x * x * 0.002f + i / 16 * 11 + chance.NextSingle() * 6), chance.NextSingle() * 360,
                8 + chance.NextSingle() * 3, chance.Next(5));
        }

        layers.IsLoose = false;
    }

    private static void AddSleeve(Layers layers, Coat coat, SKPoint shoulder, SKPoint elbow, SKPoint wrist)
    {
        float way = Limb.Direction(elbow, wrist);
        SKPoint At(float along, float aside) => Limb.From(Limb.From(wrist, way, along), way + 90, aside);
        layers.Add(Limb.Along((wrist, 6), (Limb.From(wrist, way, 6), 5.4f)), coat.Own);
        foreach (float side in Halves.Sides)
            layers.Add(Curves.Closed(At(5, side * 0.6f), At(5, side * 7), At(12, side * 7.4f), At(18, side * 4), At(18, side * 1)), Hoof, 0.9f);
        layers.Add(Limb.Arm(shoulder, elbow, wrist, 14, 13, 12, 12, 10, drop: 7), Robe.Mix(SKColors.White, 0.06f), joint: shoulder);
        layers.Fold((Limb.Towards(shoulder, elbow, 0.4f), Limb.Towards(shoulder, elbow, 0.8f), Limb.Towards(elbow, wrist, 0.3f), 4));
    }

    private static void AddLeaf(Layers layers, SKPoint middle, float turn, float size, int colour)
    {
        SKPoint At(float along, float aside) => Limb.From(Limb.From(middle, turn, along * size), turn + 90, aside * size);
        layers.Add(Curves.Closed(At(-1, 0), At(-1, 0), At(-0.3f, 0.75f), At(0.5f, 0.55f), At(1.2f, 0), At(1.2f, 0), At(0.5f, -0.55f),
            At(-0.3f, -0.75f)),
            SKColor.Parse(Autumn[Math.Abs(colour) % Autumn.Length]), 0.8f);
        layers.Cut(Curves.Open(At(-1.4f, 0.1f), At(0, 0), At(0.8f, 0)), 0.7f, Leather);
    }
}
