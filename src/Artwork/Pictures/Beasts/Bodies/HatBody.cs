using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A wizard's hat with nobody under it. The wand still smokes, and it has a picture of whom to ask.</summary>
internal sealed class HatBody(Beast beast, SKColor felt) : IBeastBody
{
    private static readonly SKColor Dark = SKColor.Parse("160C2C"), Glove = SKColor.Parse("F4EEE8"), Smoke = SKColor.Parse("8FE0C8");

    public float Foot => 108;

    public (float Left, float Right) Core => (-72, 72);

    public void Add(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-33, 10), new(35, 10), new(41, 32), new(36, 58), new(26, 84), new(32, 110), new(52, 130), new(52, 150), new(-50, 150), new(-50, 130),
            new(-26, 110), new(-20, 84), new(-30, 58), new(-37, 32)), Dark);
        AddHat(layers);
        AddWand(layers);
        AddPoster(layers);
        if (layers.IsFramed)
            AddFrogs(layers);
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

    /// <summary>In a glove that belongs to nobody either.</summary>
    private void AddWand(Layers layers)
    {
        layers.Add(Tail.Along((new(70, 34), 1), (new(76, 24), 3), (new(66, 12), 4.4f), (new(78, -2), 5), (new(68, -18), 4), (new(76, -32), 1)),
            Smoke, 0.8f);
        if (beast.Held is { } wand)
            layers.AddFigure(wand, SKRect.Create(36, 38, 42, 52), -8, Tone.Find("gold")!);
        Fist.Add(layers, new(56, 84), new(50, 74), -52, -120, 1.5f, Glove);
        layers.AddGlow(new(70, 42), 22, Smoke);
    }

    /// <summary>The mayor, his wife and the watch.</summary>
    private static void AddFrogs(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-110, 122), new(-60, 116), new(0, 120), new(60, 114), new(110, 122), new(110, 160), new(110, 160), new(-110, 160), new(-110, 160)),
            SKColor.Parse("4A6A3A"));
        AddFrog(layers, new(-48, 126), 1);
        foreach (float side in Sides)
            layers.Add(Polygon.Of([new(-48, 99), new(-48 + side * 8, 94), new(-48 + side * 8, 104)]), SKColor.Parse("E87AA0"), 0.8f);
        AddFrog(layers, new(2, 130), 1.15f);
        for (int i = -3; i <= 3; i++)
            layers.Add(Curves.Oval(2 + i * 4.6f, 129 - i * i * 0.6f, 2.8f, 2.8f), Gold, 0.7f);
        AddFrog(layers, new(50, 124), 0.95f);
        Villagers.AddHelmet(layers, new(50, 106), 0.7f);
    }

    private static void AddFrog(Layers layers, SKPoint foot, float size)
    {
        var skin = SKColor.Parse("7CC04A");
        SKPoint At(float x, float y) => new(foot.X + x * size, foot.Y + y * size);
        layers.Add(Curves.Closed(At(-15, 0), At(-17, -12), At(-9, -20), At(9, -20), At(17, -12), At(15, 0)), skin);
        foreach (float side in Sides)
        {
            layers.Add(Curves.Oval(At(side * 8, 0).X, At(0, -21).Y, 5 * size, 5 * size), skin, 0.9f);
            layers.Add(Curves.Oval(At(side * 8, 0).X, At(0, -21.6f).Y, 3 * size, 3 * size), SKColors.White, 0.6f);
            layers.Tint(Curves.Oval(At(side * 8, 0).X, At(0, -21).Y, 1.5f * size, 1.7f * size), Ink);
            layers.Add(Limb.Along((At(side * 10, -3), 3.4f * size), (At(side * 17, 1), 2.4f * size)), skin.Mix(Dusk, 0.1f), 0.8f);
        }

        layers.Cut(Curves.Open(At(-9, -9), At(0, -13), At(9, -9)), 1.4f);
    }

    /// <summary>A bald old man, wanted for all that it did.</summary>
    private static void AddPoster(Layers layers)
    {
        var place = layers.Place;
        layers.Place = place.PreConcat(SKMatrix.CreateTranslation(-45, 56)).PreConcat(SKMatrix.CreateRotationDegrees(-7))
            .PreConcat(SKMatrix.CreateScale(1.25f, 1.25f));
        layers.Add(Polygon.Of([new(-25, -32), new(24, -33), new(26, 0), new(24, 34), new(-26, 33), new(-24, 2)]), Straw.Mix(Linen, 0.6f));
        layers.Cut(Curves.Open(new(-17, -26), new(16, -26.6f)), 5, Red);
        Villagers.AddHead(layers, new(0, -4), 1.15f, null);
        layers.Add(Curves.Closed(new(-12, 3), new(-4, 5), new(4, 5), new(12, 3), new(10, 16), new(0, 25), new(-10, 16)),
            Linen.Mix(SKColors.White, 0.5f), 0.9f);
        foreach (float x in (ReadOnlySpan<float>)[-8, 0, 8])
            layers.Add(Curves.Oval(x, 29, 3, 3), Gold, 0.7f);
        layers.Place = place;
        Fist.Add(layers, new(-78, 84), new(-72, 74), -90, -60, 1.4f, Glove);
    }
}
