using Artwork.Pictures.Beasts;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.People.Surroundings;

/// <summary>What <see cref="Mantle"/> and <see cref="Foreground"/> have for those who are followed, besieged or looked at.</summary>
internal static class Entourage
{
    private static readonly SKColor Blue = SKColor.Parse("3F78C4");

    /// <summary>An open drawer, out of which a small cloud weeps once more.</summary>
    /// <param name="lip">Of its drawer.</param>
    private static void AddGrief(Layers layers, SKPoint lip)
    {
        SKPoint At(float x, float y) => lip + new SKPoint(x, y);
        var cloud = SKColor.Parse("8AA0D0");
        layers.Add(Polygon.Of(SKRect.Create(lip.X - 18, lip.Y - 8, 36, 10)), Dusk, 0.8f);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-11, -11, 9), (11, -11, 9), (0, -18, 12)])
            layers.Add(Curves.Oval(At(x, y), size, size * 0.9f), cloud, 0.8f);
        layers.Add(Curves.Oval(lip.X, At(0, -11).Y, 15, 9), cloud, 0);
        layers.Tint([Curves.Oval(At(-5, -18), 2.2f, 3), Curves.Oval(At(5, -18), 2.2f, 3)], Ink);
        foreach (float x in (ReadOnlySpan<float>)[-6, 6])
            layers.Add(Curves.Closed(At(x, -14), At(x, -14), At(x - 2.6f, -7), At(x, -4), At(x + 2.6f, -7)), SKColor.Parse("C8F0FF"), 0.6f);
        layers.Add(Polygon.Of(SKRect.Create(lip.X - 20, lip.Y - 2, 40, 24)), Wood);
        layers.Tint(Polygon.Of(SKRect.Create(lip.X - 10, lip.Y + 2, 20, 8)), Linen);
        layers.Add(Curves.Oval(lip.X, lip.Y + 16, 3.4f, 3), Gold, 0.8f);
    }

    /// <summary>Small people before a counter, each with something to complain about.</summary>
    public static void AddQueue(Layers layers)
    {
        foreach (var (x, number) in (ReadOnlySpan<(float, int)>)[(-70, 1), (-26, 2), (62, 3)])
            Callers.AddComplainer(layers, new(x, 190), 1.3f, number);
        AddGrief(layers, new(18, 146));
        layers.Add(Polygon.Of([new(-140, 164), new(180, 164), new(180, Legs.Foot), new(-140, Legs.Foot)]), Wood);
        layers.Trim(Curves.Open(new(-140, 167), new(180, 167)), 5, Gold);
    }

    /// <summary>A striped one across a road. It stays down until the second question.</summary>
    public static void AddBarrier(Layers layers)
    {
        layers.Add(Polygon.Of([new(-92, 128), new(-62, 128), new(-62, Legs.Foot), new(-92, Legs.Foot)]), Wood);
        layers.Add(Polygon.Of([new(-150, 138), new(200, 146), new(200, 162), new(-150, 154)]), Linen.Mix(SKColors.White, 0.5f));
        for (int i = 0; i < 9; i++)
        {
            float x = -140 + i * 40;
            layers.Tint(Polygon.Of([new(x, 130), new(x + 20, 130), new(x + 10, 170), new(x - 10, 170)]), Red);
        }
    }

    /// <summary>A cloak, as wide as she can hold it, and under it those who come after her.</summary>
    public static void AddShelter(Layers layers, SKColor cloth)
    {
        const float Hem = Legs.Foot - 16;
        if (layers.IsFramed)
            AddPennants(layers, cloth);
        layers.Add(Curves.Closed(
            new(-20, 30), new(-44, 34), new(-75, 6), new(-75, 6), new(-92, 80), new(-104, 170), new(-112, Hem), new(-112, Hem),
            new(-40, Hem + 6), new(30, Hem), new(112, Hem + 4), new(112, Hem + 4), new(106, 170), new(96, 90), new(72, 44), new(46, 36),
            new(20, 30)), cloth.Mix(Dusk, 0.3f));
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            layers.Fold(
                (new(side * 50, 44), new(side * 62, 110), new(side * 66, 240), 8), (new(side * 70, 50), new(side * 86, 130), new(side * 94, 240), 8));
        if (layers.IsFramed)
        {
            layers.IsLoose = false;
            foreach (var (x, y, number) in (ReadOnlySpan<(float, float, int)>)[(-66, 74, 0), (68, 84, 1)])
                AddFollower(layers, new(x, y), 1.3f, number);
            layers.IsLoose = true;
            foreach (var (x, y, number) in (ReadOnlySpan<(float, float, int)>)[(-86, 122, 2), (-50, 130, 3), (81, 128, 4), (52, 136, 5)])
                AddFollower(layers, new(x, y), 1.3f, number);
        }

        layers.Add(Tail.Along(
            (new(-75, 6), 3), (new(-83, 43), 3.2f), (new(-98, 125), 3.6f), (new(-108, 203), 3.6f), (new(-112, Hem), 3.6f)), Gold, 0.9f);
        layers.Add(Tail.Along(
            (new(72, 46), 3), (new(84, 67), 3.2f), (new(101, 130), 3.6f), (new(109, 213), 3.6f), (new(112, Hem), 3.6f)), Gold, 0.9f);
    }

    /// <summary>On the spears of those whom nobody sees otherwise.</summary>
    private static void AddPennants(Layers layers, SKColor cloth)
    {
        foreach (var (x, top, lean) in (ReadOnlySpan<(float, float, float)>)[(-64, -44, 10), (52, -48, 4)])
        {
            SKPoint At(float across, float down) => new(x + across, top + down);
            layers.Add(Limb.Along((new(x - lean, 60), 1.9f), (At(0, 0), 1.7f)), Wood.Mix(Dusk, 0.2f), 0.9f);
            layers.Add(Polygon.Of([At(-4.4f, 0), At(0, -15), At(4.4f, 0)]), Steel, 0.9f);
            layers.Add(Curves.Closed(
                At(0, 4), At(0, 4), At(-11, 8), At(-21, 3), At(-21, 3), At(-17, 12), At(-21, 20), At(-21, 20), At(-9, 21), At(0, 18), At(0, 18)),
                cloth, 0.9f);
            layers.Tint(Light.Star(At(-9, 11.6f), 5, 2.2f, 5), Gold);
        }
    }

    /// <summary>A knight, though not yet a brave one.</summary>
    private static void AddFollower(Layers layers, SKPoint head, float size, int number)
    {
        SKPoint At(float x, float y) => head + new SKPoint(x * size, y * size);
        layers.Add(Curves.Closed(At(-14, 16), At(0, 9), At(14, 16), At(17, 40), At(16, 90), At(16, 90), At(-16, 90), At(-16, 90), At(-17, 40)),
            Steel);
        layers.Polish(0.6f);
        Villagers.AddHead(layers, head, size, null, new(1, -1));
        Villagers.AddHelmet(layers, head, size);
        layers.Add(Curves.Closed(
            At(-16, 14), At(-16, 14), At(0, 11), At(16, 14), At(16, 14), At(17, 34), At(0, 54), At(-17, 34)),
            ((SKColor[])[Red, Blue, SKColor.Parse("4E8A48")])[number % 3]);
        layers.Trim(Curves.Open(At(-18, 15), At(0, 12), At(18, 15)), 3, Gold);
        layers.Add(Light.Star(At(0, 31), 8 * size, 3.6f * size, 5), Gold, 0.8f);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            for (int i = 0; i < 3; i++)
                layers.Add(Limb.Along((At(side * (6 + i * 3.3f), 10.4f), 1.8f * size), (At(side * (6 + i * 3.3f), 16), 1.8f * size)), Iron, 0.7f);
        }
    }

    /// <summary>The spears of two armies, and somebody between them.</summary>
    public static void AddMelee(Layers layers)
    {
        if (!layers.IsFramed)
            return;
        foreach (var (y, reach, tilt) in (ReadOnlySpan<(float, float, float)>)[(-70, 50, 16), (-6, 62, 0)])
        {
            foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            {
                SKPoint tip = new(side * reach, y + (side > 0 ? 9 : 0)), butt = new(side * 180, y - tilt * 2 + (side > 0 ? 9 : 0));
                float way = Limb.Direction(butt, tip);
                SKPoint At(float along, float across) => Limb.From(Limb.From(tip, way, along), way + 90, across);
                layers.Add(Limb.Along((butt, 2.2f), (At(-16, 0), 2.2f)), Wood, 0.9f);
                layers.Add(Polygon.Of([At(0, 0), At(-15, 5.4f), At(-19, 0), At(-15, -5.4f)]), Steel, 0.9f);
                layers.Add(Polygon.Of([At(-21, 2), At(-21, side * -16), At(-40, side * -9), At(-40, 2)]), side > 0 ? Red : Blue, 0.8f);
            }
        }
    }

    /// <summary>Soldiers of both armies. They have the text, to know what they do next.</summary>
    public static void AddRanks(Layers layers)
    {
        foreach (var (x, cloth) in (ReadOnlySpan<(float, SKColor)>)[(-66, Blue), (-28, Blue), (28, Red), (66, Red)])
        {
            var head = new SKPoint(x, 142 + MathF.Abs(x) * 0.1f);
            SKPoint At(float across, float down) => head + new SKPoint(across, down);
            layers.Add(Curves.Closed(At(-16, 18), At(0, 10), At(16, 18), At(20, 100), At(20, 100), At(-20, 100), At(-20, 100)), cloth);
            Villagers.AddHead(layers, head, 1.3f, null, new(x < 0 ? 0.6f : -0.6f, 1.6f));
            Villagers.AddHelmet(layers, head, 1.3f);
            layers.Add(Polygon.Of([At(-16, 17), At(15, 15), At(16, 46), At(-15, 48)]), Linen.Mix(SKColors.White, 0.4f), 0.9f);
            foreach (float y in (ReadOnlySpan<float>)[24, 31, 38])
                layers.Cut(Curves.Open(At(-11, y), At(11, y - 1.4f)), 1, Wood);
            foreach (float side in (ReadOnlySpan<float>)[-1, 1])
                layers.Add(Curves.Oval(At(side * 16, 30), 4.4f, 5), Iron, 0.8f);
        }
    }

    /// <summary>A skeleton, beside whoever has woken it.</summary>
    public static void AddRevived(Layers layers)
    {
        if (!layers.IsFramed)
            return;
        layers.IsLoose = false;
        Studies.AddPatient(layers, new(84, 52));
    }

    /// <summary>A mirror as large as the frame, out of which she has come.</summary>
    public static void AddLookingGlass(Layers layers)
    {
        var middle = new SKPoint(-2, 40);
        SKColor frame = Gold.Mix(Wood, 0.3f), glass = SKColor.Parse("9FC4EC");
        SKPath Ring(float size) => Curves.Oval(middle, 82 * size, 104 * size);
        for (int i = 0; i < 40; i++)
        {
            float way = i * MathF.PI / 20;
            layers.Add(Curves.Oval(middle.X + MathF.Cos(way) * 87, middle.Y + MathF.Sin(way) * 110, 7, 7), frame.Mix(SKColors.White, i % 2 * 0.16f),
                0.8f);
        }

        layers.Add(Ring(1.06f), frame);
        layers.Polish(0.6f);
        layers.Trim(Ring(0.98f), 2.4f, Gold.Mix(SKColors.White, 0.35f));
        layers.Add(Ring(0.92f), glass);
        foreach (var (x, wide) in (ReadOnlySpan<(float, float)>)[(-60, 16), (-34, 7), (40, 12)])
            layers.Tint(Polygon.Of([new(x + 50, -90), new(x + 50 + wide, -90), new(x - 40 + wide, 170), new(x - 40, 170)]),
                SKColors.White.Fade(0.4f));
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-56, -6, 1.1f), (-46, -34, 0.8f), (20, -64, 0.8f), (-66, 26, 0.8f)])
            layers.Add(Callers.Heart(new(x, y), size), SKColor.Parse("F0587A"), 0.9f);
    }
}
