using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A very old tortoise who fishes where the lake was. Something has bitten.</summary>
internal sealed class FisherBody(Beast beast, SKColor shell) : IBeastBody
{
    private static readonly SKColor White = SKColor.Parse("F4F0EA"), Belly = SKColor.Parse("E8D09A"), Boot = SKColor.Parse("4A6A4A"),
        Grass = SKColor.Parse("5A7A3C");

    private readonly SKColor skin = beast.ColourOf("pale", SKColor.Parse("8FA85A"));
    private readonly SKColor dark = beast.ColourOf("dark", shell.Mix(Dusk, 0.45f));

    public float Foot => 96;

    public void Add(Layers layers)
    {
        if (layers.IsFramed)
            layers.AddPlace(AddField);
        AddShell(layers);
        foreach (float side in Sides)
        {
            layers.Add(Tail.Along((P(side, 14, 58), 12), (P(side, 30, 66), 12), (P(side, 33, 80), 11)), skin, joint: P(side, 14, 58));
            layers.Add(Curves.Closed(
                P(side, 20, 74), P(side, 20, 74), P(side, 46, 74), P(side, 46, 74), P(side, 46, 88), P(side, 52, 97), P(side, 32, 98),
                P(side, 18, 96)),
                Boot);
            layers.Trim(Curves.Open(P(side, 18, 77), P(side, 48, 77)), 3.4f, Boot.Mix(SKColors.White, 0.3f));
        }

        layers.Add(Curves.Closed([.. Mirror((22, 4), (32, 26), (30, 52), (16, 72))]), Belly);
        foreach (float y in (ReadOnlySpan<float>)[36, 53])
            layers.Cut(Curves.Open(new(-32, y - 2), new(1, y + 2), new(34, y - 2)), 1, Belly.Mix(Dusk, 0.45f));
        layers.Cut(Curves.Open(new(1, 20), new(1, 74)), 1, Belly.Mix(Dusk, 0.45f));
        AddRod(layers);
        layers.Add(Tail.Along((new(30, 18), 10), (new(50, 36), 10), (new(34, 50), 8), (new(18, 48), 8)), skin, joint: new(30, 18));
        foreach (float y in (ReadOnlySpan<float>)[43, 48.5f, 54])
            layers.Add(Limb.Along((new(22, y), 3.6f), (new(13, y - 1), 3.2f)), skin.Mix(SKColors.White, 0.1f), 0.9f);
        AddHead(layers);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in Sides)
            BeastEye.Draw(canvas, (x, y) => P(side, 11 + x, -34 + y), 5, -0.6f, 3.2f, beast.ColourOf("eyes", SKColor.Parse("8A5426")), 0.48f,
                beast.Glows);
        using var hole = Brush.Solid(Ink);
        foreach (float side in Sides)
            canvas.DrawOval(P(side, 2.6f, -25), new SKSize(1, 1.3f), hole);
    }

    private void AddShell(Layers layers)
    {
        layers.Add(Curves.Closed([.. Mirror((20, -28), (48, -14), (62, 22), (56, 58), (30, 76))]), shell.Mix(SKColors.White, 0.16f));
        for (int i = 0; i < 12; i++)
        {
            float way = -200 + i * 20;
            layers.Cut(Curves.Open(Limb.From(new(1, 24), way, 38), Limb.From(new(1, 24), way, 66)), 0.9f);
        }

        layers.Add(Curves.Closed([.. Mirror((16, -18), (40, -6), (51, 24), (46, 52), (24, 66))]), shell);
        foreach (float side in Sides)
        {
            foreach (float y in (ReadOnlySpan<float>)[-4, 24])
                layers.Add(Polygon.Of([P(side, 26, y), P(side, 37, y - 2), P(side, 47, y + 14), P(side, 45, y + 25), P(side, 26, y + 26)]), dark);
        }
    }

    private void AddHead(Layers layers)
    {
        layers.Add(Tail.Along((new(1, 20), 16), (new(1, -4), 13), (new(1, -20), 13)), skin.Mix(Dusk, 0.12f));
        layers.Add(Curves.Closed([.. Mirror((10, -56), (24, -48), (27, -30), (22, -14), (10, -6))]), skin);
        foreach (float side in Sides)
            layers.Dent(Curves.Oval(P(side, 11, -34), 8, 7), 0.6f);
        layers.Cut(Curves.Open(new(-19, -17), new(-8, -13), new(1, -18), new(10, -13), new(21, -17)), 1.4f);
        // It has grown since there were fish.
        layers.Add(Curves.Closed([
            new(-18, -13), new(1, -9), new(20, -13), new(24, 0), .. Fur.Tufts(new(22, 8), new(4, 50), 4, 5),
            .. Fur.Tufts(new(-20, 8), new(-2, 50), 4, -5).Reverse(), new(-22, 0),
        ]), White);
        Fur.Lay(layers, beast.Seed, 40, 12, chance => (new SKPoint(-18 + chance.NextSingle() * 38, -8 + chance.NextSingle() * 44), 90), 1.2f);
        foreach (float side in Sides)
            layers.Add(Curves.Closed(P(side, 2, -41), P(side, 12, -47), P(side, 25, -42), P(side, 31, -33), P(side, 31, -33), P(side, 20, -39),
                P(side, 10, -39)),
                White, 0.9f);
        layers.Add(Curves.Closed(new(-19, -48), new(-15, -66), new(2, -71), new(18, -66), new(21, -48)), Straw);
        layers.Trim(Curves.Open(new(-20, -54), new(1, -57), new(22, -54)), 4.6f, Red);
        layers.Add(Curves.Closed(new(-38, -40), new(-26, -50), new(1, -54), new(28, -50), new(40, -40), new(26, -43), new(1, -47), new(-24, -43)),
            Straw);
        layers.Add(Curves.Closed(new(12, -56), new(16, -72), new(26, -78), new(26, -78), new(24, -64), new(16, -54)), SKColor.Parse("3F88D8"), 0.9f);
    }

    private void AddRod(Layers layers)
    {
        SKPoint tip = new(-84, -50), hook = new(-80, 22);
        layers.Add(Limb.Along((new(-22, 62), 2.6f), (new(-50, 6), 2), (tip, 1)), Wood);
        layers.AddThread(Curves.Open(tip, new(-82, -20), new(hook.X, hook.Y - 6)), 0.8f, Linen);
        AddCatch(layers, hook);
        layers.Add(Tail.Along((new(-28, 18), 10), (new(-50, 36), 10), (new(-36, 46), 8), (new(-32, 42), 8)), skin, joint: new(-28, 18));
        foreach (float along in (ReadOnlySpan<float>)[0, 6, 12])
            layers.Add(Limb.Along((new(-38 + along * 0.5f, 36 + along), 3.6f), (new(-26 + along * 0.5f, 40 + along), 3.4f)),
                skin.Mix(SKColors.White, 0.1f), 0.9f);
    }

    /// <summary>Still wet inside.</summary>
    private static void AddCatch(Layers layers, SKPoint hook)
    {
        SKPoint At(float x, float y) => hook + new SKPoint(x, y);
        layers.Add(Curves.Closed(At(0, -2), At(10, -14), At(22, -8), At(24, 4), At(24, 4), At(14, 0), At(4, 4)), Red);
        layers.Add(Curves.Closed(At(-16, 26), At(-16, 26), At(-17, 8), At(0, -5), At(17, 8), At(16, 26), At(16, 26), At(0, 22)), Steel);
        layers.Polish(0.6f);
        layers.Add(Polygon.Of([At(-12, 11), At(12, 11), At(12, 16), At(-12, 16)]), Ink, 0.8f);
        layers.Add(Limb.Along((At(0, -2), 1.8f), (At(0, 22), 1.6f)), Gold, 0.8f);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-9, 33), (3, 38), (11, 32)])
            layers.Add(Curves.Closed(At(x, y - 5), At(x, y - 5), At(x + 2.8f, y + 1), At(x, y + 3.4f), At(x - 2.8f, y + 1)), SKColor.Parse("8CD0F0"),
                0.8f);
    }

    private static void AddField(Layers layers)
    {
        Countryside.AddHill(layers, 89, 210, Grass);
        layers.IsLoose = true;
        foreach (var (x, y, lean) in (ReadOnlySpan<(float, float, float)>)[(-62, 108, -5), (62, 104, 6), (84, 112, 3), (-96, 116, -4)])
            AddSword(layers, new(x, y), lean);
        layers.IsLoose = false;
    }

    /// <summary>In the ground, where nobody came back for it.</summary>
    private static void AddSword(Layers layers, SKPoint at, float lean)
    {
        SKPoint At(float up, float aside = 0) => new(at.X + aside + lean * up / 30, at.Y - up);
        layers.Add(Polygon.Of([At(0, -3.4f), At(28, -3.4f), At(28, 3.4f), At(0, 3.4f)]), Steel);
        layers.Add(Limb.Along((At(28, -10), 2.2f), (At(29, 10), 2.2f)), Gold);
        layers.Add(Limb.Along((At(31), 2.2f), (At(40), 2.2f)), Leather);
        layers.Add(Curves.Oval(At(43), 3.4f, 3.4f), Gold, 0.9f);
        layers.Add(Curves.Closed([new(at.X - 12, at.Y + 4), .. Fur.Tufts(new(at.X - 10, at.Y + 1), new(at.X + 10, at.Y + 1), 4, 6),
            new(at.X + 12, at.Y + 4)]),
            SKColor.Parse("8AB850"), 0.9f);
    }
}
