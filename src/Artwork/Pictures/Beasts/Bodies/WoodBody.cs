using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>Trees that creep up on tiptoe while nobody looks. The first of them tells the others how.</summary>
internal sealed class WoodBody(Beast beast, SKColor coat) : IBeastBody
{
    /// <summary>Where the others stand, in the shade, like all trees that nobody has looked at yet.</summary>
    private static readonly SKMatrix[] Followers =
    [
        SKMatrix.CreateTranslation(-50, 14).PreConcat(SKMatrix.CreateScale(0.6f, 0.6f)),
        SKMatrix.CreateTranslation(-74, 62).PreConcat(SKMatrix.CreateScale(0.4f, 0.4f)),
    ];

    private readonly SKColor bark = beast.ColourOf("dark", SKColor.Parse("B07A4E"));
    private readonly SKColor leaves = beast.ColourOf("pale", coat);

    public float Foot => 106;

    public void Add(Layers layers)
    {
        foreach (var follower in Followers)
        {
            using var moved = layers.Transform(follower);
            AddTree(layers, 0.4f);
        }

        // It whispers behind its hand.
        AddArm(layers, [new(22, 28), new(50, 42), new(47, 20)], [new(36, 9), new(41, -1), new(50, -2), new(58, 6)], 0.06f);
        AddTree(layers, 0);
        AddFace(layers);
        Countryside.AddBird(layers, new(30, -66), 0.8f, SKColor.Parse("E8603C"));
        // The others are to stay behind.
        AddArm(layers, [new(-10, 18), new(-28, 34), new(-40, 52)], [new(-51, 51), new(-51, 59), new(-45, 65), new(-36, 64)], 0);
        if (layers.IsFramed)
            Countryside.AddCottage(layers, new(74, 106), 1.2f);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        using var lips = Brush.Solid(Ink);
        foreach (var place in (ReadOnlySpan<SKMatrix>)[.. Followers, SKMatrix.Identity])
        {
            canvas.Save();
            canvas.Concat(in place);
            foreach (float x in (ReadOnlySpan<float>)[0, 22])
                BeastEye.Draw(canvas, (across, y) => new(x + across, -10 + y), 5.8f, 0, 5, beast.Eyes, 0.34f, beast.Glows);
            canvas.Restore();
        }

        canvas.DrawOval(11, 24, 3.4f, 3.8f, lips);
    }

    /// <summary>In the middle of a step, with all but its face.</summary>
    private void AddTree(Layers layers, float dim)
    {
        SKColor wood = bark.Mix(Dusk, dim), crown = leaves.Mix(Dusk, dim * 0.9f);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-18, -38, 20), (36, -42, 20), (10, -56, 23)])
            Foliage.AddClump(layers, beast.Seed, x, y, size, crown.Mix(Dusk, 0.2f));
        AddLeg(layers, [new(20, 46), new(39, 58), new(32, 80), new(39, 94)], wood.Mix(Dusk, 0.2f));
        AddLeg(layers, [new(-2, 46), new(-8, 68), new(-16, 88), new(-9, 103)], wood);
        layers.Add(Curves.Closed(
            new(-4, -50), new(26, -50), new(30, -20), new(27, 6), new(31, 32), new(26, 52), new(8, 57), new(-12, 50), new(-18, 30), new(-14, 4),
            new(-12, -24)), wood);
        Fur.Lay(layers, beast.Seed, 40, 20, chance => (new SKPoint(chance.NextSingle() * 54 - 18, chance.NextSingle() * 92 - 46), 88), 1.5f);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-6, -43, 13), (26, -45, 13), (10, -51, 13)])
            Foliage.AddClump(layers, beast.Seed, x, y, size, crown);
    }

    private void AddFace(Layers layers)
    {
        foreach (float x in (ReadOnlySpan<float>)[0, 22])
        {
            layers.Tint(Curves.Oval(x, -10, 9.4f, 9), bark.Mix(Dusk, 0.5f));
            layers.Dent(Curves.Oval(x, -10, 9.4f, 9), 0.8f);
        }

        foreach (var (x, lean) in (ReadOnlySpan<(float, float)>)[(0, -2), (22, 2)])
            layers.Add(Curves.Closed(
                new(x - 10, -19 - lean), new(x, -27), new(x + 10, -19 + lean), new(x + 10, -19 + lean), new(x, -21), new(x - 10, -17 - lean)),
                bark.Mix(SKColors.White, 0.16f), 0.8f);
        layers.Add(Curves.Oval(12, 5, 6.6f, 5.6f), bark.Mix(SKColors.White, 0.14f), 0.9f);
    }

    private void AddArm(Layers layers, ReadOnlySpan<SKPoint> joints, ReadOnlySpan<SKPoint> tips, float dim)
    {
        var wood = bark.Mix(Dusk, dim);
        layers.Add(Tail.Along((joints[0], 7), (joints[1], 5.4f), (joints[2], 4.2f)), wood, joint: joints[0]);
        foreach (var tip in tips)
            layers.Add(Tail.Along((joints[2], 3.6f), (Limb.Towards(joints[2], tip, 0.55f), 3), (tip, 1.8f)), wood.Mix(SKColors.White, 0.08f), 0.9f);
    }

    /// <summary>It ends in the tips of its roots.</summary>
    private static void AddLeg(Layers layers, ReadOnlySpan<SKPoint> joints, SKColor wood)
    {
        var (heel, tip) = (joints[2], joints[3]);
        foreach (float spread in (ReadOnlySpan<float>)[-7, 8, 1])
            layers.Add(Tail.Along(
                (heel, 4.4f), (new(tip.X + spread * 0.5f, tip.Y - 7), 3.4f), (new(tip.X + spread + 3, tip.Y + 2), 1.4f)), wood, 0.9f);
        layers.Add(Tail.Along((joints[0], 10), (joints[1], 8), (heel, 4.8f)), wood);
    }
}
