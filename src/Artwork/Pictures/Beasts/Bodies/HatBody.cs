using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A wizard's hat with nobody under it. It has the wand, which still glows, and knows whom to blame.</summary>
internal sealed class HatBody(Beast beast, SKColor felt) : IBeastBody
{
    private static readonly SKColor Dark = SKColor.Parse("160C2C"), Glove = SKColor.Parse("F4EEE8"), Spell = SKColor.Parse("8FE0C8");

    public float Foot => 125;

    public (float Left, float Right) Core => (-72, 72);

    public void Add(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-33, 10), new(35, 10), new(41, 32), new(36, 58), new(26, 84), new(32, 110), new(52, 130), new(52, 150), new(-50, 150), new(-50, 130),
            new(-26, 110), new(-20, 84), new(-30, 58), new(-37, 32)), Dark);
        AddHat(layers);
        AddGloves(layers);
        if (layers.IsFramed)
            AddPillory(layers);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        var colour = beast.ColourOf("eyes", SKColor.Parse("40C8F8"));
        foreach (float side in Sides)
            BeastEye.Draw(canvas, (x, y) => new(12 + side * (13 + x), 40 + y), 7.4f, 1.8f, 4.4f, colour, 0.24f, beast.Glows);
    }

    private void AddHat(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-33, 12), new(-30, -20), new(-20, -48), new(-2, -72), new(26, -86), new(54, -80),
            new(54, -80), new(38, -70), new(34, -50), new(38, -20), new(36, 12)), felt);
        foreach (var (from, bend, to) in (ReadOnlySpan<(SKPoint, SKPoint, SKPoint)>)[
            (new(-22, -42), new(-4, -38), new(10, -46)), (new(34, -52), new(20, -44), new(12, -32)),
            (new(-26, -24), new(-14, -18), new(-4, -22)), (new(2, -70), new(16, -66), new(28, -72)),
        ])
            layers.Cut(Curves.Open(from, bend, to), 1.2f, felt.Mix(Dusk, 0.55f));
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-8, -30, 6), (18, -56, 5), (20, -24, 7), (-18, -8, 4)])
            layers.Tint(Light.Star(new(x, y), size, size * 0.42f, 5), Gold);
        layers.Add(Curves.Closed(new(-34, -4), new(0, 4), new(37, -4), new(38, 9), new(0, 17), new(-36, 9)), Gold);
        layers.Add(Polygon.Of([new(-9, -1), new(11, -1), new(11, 16), new(-9, 16)]), Gold.Mix(SKColors.White, 0.25f));
        layers.Add(Polygon.Of([new(-4, 4), new(6, 4), new(6, 11), new(-4, 11)]), felt.Mix(Dusk, 0.2f), 0.8f);
        layers.Add(Curves.Closed(
            new(-74, 22), new(-74, 22), new(-56, 6), new(-34, 4), new(0, 14), new(36, 4), new(60, 4), new(78, 16),
            new(78, 16), new(60, 24), new(34, 22), new(0, 27), new(-36, 23), new(-58, 26)), felt.Mix(SKColors.White, 0.08f));
    }

    /// <summary>They belong to nobody either.</summary>
    private void AddGloves(Layers layers)
    {
        SKPoint palm = new(60, 68);
        if (beast.Held is { } wand)
        {
            using var moved = layers.Move(palm, size: 0.64f);
            Thing.Add(layers, wand, default, -70, default, Tone.Find("gold")!);
        }

        Fist.Add(layers, new(66, 78), palm, -70, -130, 1.4f, Glove);
        layers.AddGlow(new(73, 32), 22, Spell);
        // That was him.
        Fist.AddPointing(layers, new(-60, 63), 40, 1.4f, Glove);
        foreach (var (from, to) in (ReadOnlySpan<(SKPoint, SKPoint)>)[(new(-78, 56), new(-69, 47)), (new(60, 84), new(74, 80))])
            layers.Add(Limb.Along((from, 3.6f), (to, 3.6f)), Glove);
    }

    /// <summary>An old man without a hat, and the king, who is a frog now.</summary>
    private static void AddPillory(Layers layers)
    {
        layers.Add(Curves.Closed(new(-120, 146), new(-40, 138), new(50, 142), new(120, 146), new(120, 180), new(-120, 180)), SKColor.Parse("4A6A3A"));
        foreach (float x in (ReadOnlySpan<float>)[-66, 66])
            layers.Add(Polygon.Of([new(x - 7, 108), new(x + 7, 108), new(x + 7, 150), new(x - 7, 150)]), Wood.Mix(Dusk, 0.3f));
        layers.Add(Polygon.Of([new(-82, 104), new(82, 104), new(82, 134), new(-82, 134)]), Wood);
        layers.Cut(Curves.Open(new(-82, 119), new(82, 119)), 1.6f);
        foreach (float side in Sides)
        {
            layers.Add(Curves.Oval(side * 42, 119, 9, 9), Ink, 0);
            new PaintedHand(layers, new(side * 42, 122), new(side * 42, 118), 90 - side * 14, 1, Villagers.SkinOf(layers), null).Add(Hand.Open, 90);
        }

        Villagers.AddHead(layers, new(0, 97), 1.7f, null, new(-0.8f, -1.4f));
        layers.Add(Curves.Closed(new(-18, 106), new(-7, 109), new(7, 109), new(18, 106), new(16, 126), new(2, 148), new(2, 148), new(-14, 126)),
            Linen.Mix(SKColors.White, 0.5f), 0.9f);
        AddFrog(layers, new(64, 106), 0.75f);
    }

    private static void AddFrog(Layers layers, SKPoint foot, float size)
    {
        var skin = SKColor.Parse("7CC04A");
        SKPoint At(float x, float y) => new(foot.X + x * size, foot.Y + y * size);
        layers.Add(Polygon.Of([At(-7, -16), At(-9, -29), At(-4, -24), At(0, -32), At(4, -24), At(9, -29), At(7, -16)]), Gold, 0.9f);
        layers.Add(Curves.Closed(At(-15, 0), At(-17, -12), At(-9, -20), At(9, -20), At(17, -12), At(15, 0)), skin);
        foreach (float side in Sides)
        {
            layers.Add(Curves.Oval(At(side * 9, -20), 5 * size, 5 * size), skin, 0.9f);
            layers.Add(Curves.Oval(At(side * 9, -20.6f), 3 * size, 3 * size), SKColors.White, 0.6f);
            layers.Tint(Curves.Oval(At(side * 9, -20), 1.5f * size, 1.7f * size), Ink);
            layers.Add(Limb.Along((At(side * 10, -3), 3.4f * size), (At(side * 17, 1), 2.4f * size)), skin.Mix(Dusk, 0.1f), 0.8f);
        }

        layers.Cut(Curves.Open(At(-9, -9), At(0, -13), At(9, -9)), 1.4f);
    }
}
