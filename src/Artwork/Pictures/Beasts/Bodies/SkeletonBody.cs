using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>Bones that a master has put together, with a prize on them. None of the parts agrees with another.</summary>
internal sealed class SkeletonBody(Beast beast, SKColor coat) : IBeastBody
{
    private static readonly SKMatrix Head = SKMatrix.CreateTranslation(0, -36).PreConcat(SKMatrix.CreateScale(0.64f, 0.64f));

    private readonly SkullBody skull = new(beast, coat);

    public float Foot => 78;

    public void Add(Layers layers)
    {
        Bones.AddChest(layers, new(1, 6), 2.1f);
        AddArms(layers);
        using (layers.Transform(Head))
            skull.Add(layers);
        Bones.AddSkull(layers, new(-42, 6), 1.15f, beast.Eyes, new(1.4f, 0), 4);
        Bones.AddSkull(layers, new(44, 6), 1.15f, beast.Eyes, new(-1.4f, 0), 1);
        AddPrize(layers, new(14, 50));
        if (layers.IsFramed)
            AddBench(layers);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        canvas.Concat(in Head);
        skull.DrawFeatures(canvas);
    }

    /// <summary>Halt, no, that way and the other way.</summary>
    private static void AddArms(Layers layers)
    {
        Bones.AddArm(layers, new(-40, 14), new(-68, 22), new(-64, -14), 2.2f);
        Bones.AddHand(layers, new(-64, -14), -100, 2.2f, side: -1);
        Bones.AddArm(layers, new(42, 14), new(70, 22), new(66, -14), 2.2f);
        Bones.AddHand(layers, new(66, -14), -60, 2.2f, 1, -1);
        Bones.AddArm(layers, new(-38, 26), new(-60, 62), new(-74, 44), 2.2f);
        Bones.AddHand(layers, new(-74, 44), -150, 2.2f, 1);
        Bones.AddArm(layers, new(40, 26), new(58, 60), new(72, 44), 2.2f);
        Bones.AddHand(layers, new(72, 44), 36, 2.2f, 0, -1);
    }

    /// <summary>Where it was made, with the plan, the hammer and a piece that was left over.</summary>
    private static void AddBench(Layers layers)
    {
        using var moved = layers.Move(new(0, -12));
        layers.Add(Polygon.Of([new(-96, 104), new(98, 104), new(104, 180), new(-102, 180)]), Wood);
        layers.Trim(Curves.Open(new(-100, 108), new(102, 108)), 8, Wood.Mix(SKColors.White, 0.25f));
        foreach (float x in (ReadOnlySpan<float>)[-52, 44])
            layers.Cut(Curves.Open(new(x, 113), new(x, 180)));
        layers.Add(Polygon.Of([new(-64, 98), new(-16, 102), new(-20, 136), new(-72, 132)]), SKColor.Parse("3F78C4"));
        Bones.AddSkull(layers, new(-43, 110), 0.5f, Linen);
        layers.Cut(Curves.Open(new(-43, 119), new(-44, 129)), 1.2f, Linen);
        layers.Cut(Curves.Open(new(-54, 121), new(-33, 123)), 1.2f, Linen);
        layers.Add(Limb.Along((new(52, 120), 2.6f), (new(80, 106), 2.4f)), Leather);
        layers.Add(Polygon.Of([new(40, 116), new(50, 110), new(60, 128), new(50, 134)]), Steel);
        Bones.AddArm(layers, new(2, 118), new(16, 120), new(30, 124), 1.5f);
    }

    private static void AddPrize(Layers layers, SKPoint middle)
    {
        SKPoint At(float x, float y) => middle + new SKPoint(x, y);
        foreach (float side in Sides)
            layers.Add(Polygon.Of([At(0, 4), At(side * 8, 4), At(side * 13, 28), At(side * 7, 24), At(side * 3, 29)]), Red.Mix(Dusk, 0.15f));
        layers.Add(Light.Star(middle, 13.6f, 11, 14), Red);
        layers.Add(Curves.Oval(middle, 8.4f, 8.4f), Gold, 0.9f);
        layers.Add(Light.Star(middle, 5.6f, 2.6f, 5), Linen, 0.7f);
    }
}
