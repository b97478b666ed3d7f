using Artwork.Pictures.Beasts;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.People.Surroundings;

/// <summary>What <see cref="Mantle"/> and <see cref="Foreground"/> have for those who can't be imagined without the place where they work.</summary>
internal static class Workplaces
{
    /// <summary>As far from the sea as can be.</summary>
    public static void AddLighthouse(Layers layers)
    {
        var lamp = SKColor.Parse("FFE490");
        SKPoint At(float x, float y) => new(-62 + x, y);
        layers.Add(Polygon.Of([At(-17, -34), At(17, -34), At(30, Legs.Foot), At(-30, Legs.Foot)]), Linen.Mix(SKColors.White, 0.4f));
        for (float y = -20; y < Legs.Foot; y += 56)
            layers.Tint(Polygon.Of([At(-40, y), At(40, y), At(40, y + 28), At(-40, y + 28)]), Red);
        layers.Add(Polygon.Of([At(-13, -38), At(13, -38), At(13, -62), At(-13, -62)]), lamp);
        layers.Cut(Curves.Open(At(0, -62), At(0, -38)), 1.4f);
        layers.Add(Polygon.Of([At(-23, -40), At(23, -40), At(23, -33), At(-23, -33)]), Iron);
        layers.Add(Curves.Closed(At(-18, -60), At(-18, -60), At(-12, -74), At(0, -82), At(12, -74), At(18, -60), At(18, -60)), Red);
        layers.AddGlow(At(0, -50), 46, lamp);
    }

    /// <summary>With sheep in lifebelts, who might have been wrecked.</summary>
    public static void AddPasture(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-140, 168), new(-80, 156), new(0, 162), new(70, 154), new(140, 164), new(150, Legs.Foot), new(150, Legs.Foot),
            new(-150, Legs.Foot), new(-150, Legs.Foot)), SKColor.Parse("5E9A4A"));
        Farmyard.AddRescued(layers, new(-44, 168), 1.3f);
        Farmyard.AddRescued(layers, new(58, 172), 1.5f);
    }

    /// <summary>For sermons about the right way, which is drawn on it.</summary>
    public static void AddBoard(Layers layers)
    {
        if (!layers.IsFramed)
            return;
        const float Cell = 28, Left = -98, Top = -86;
        SKColor light = SKColor.Parse("8878AE"), dark = SKColor.Parse("4A3C7C");
        layers.Add(Polygon.Of(SKRect.Create(Left - 6, Top - 6, 7 * Cell + 12, 8 * Cell + 12)), Wood);
        layers.Add(Polygon.Of(SKRect.Create(Left, Top, 7 * Cell, 8 * Cell)), light, 0.9f);
        layers.Tint(Enumerable.Range(0, 56).Where(i => (i % 7 + i / 7) % 2 == 0)
            .Select(i => Polygon.Of(SKRect.Create(Left + i % 7 * Cell, Top + i / 7 * Cell, Cell, Cell))), dark);
        for (int i = 0; i < 7; i++)
        {
            var at = new SKPoint(Left + (6.5f - i) * Cell, Top + (0.5f + i) * Cell);
            layers.Tint(Curves.Oval(at, 5, 5), Gold);
        }
    }

    /// <summary>As large as the frame. It waits for what he has to say.</summary>
    public static void AddDragon(Layers layers)
    {
        if (!layers.IsFramed)
            return;
        // Both its eyes are seen, whatever he does with his arms.
        using var moved = layers.Move(new(8, 0));
        SKColor coat = SKColor.Parse("3F8A62"), horn = Horn.Mix(Dusk, 0.15f);
        layers.Add(Curves.Closed(
            new(-60, -20), new(60, -20), new(84, 60), new(120, Legs.Foot), new(120, Legs.Foot), new(-120, Legs.Foot), new(-120, Legs.Foot),
            new(-84, 60)), coat.Mix(Dusk, 0.35f));
        Scales.Lay(layers, new(-120, 20, 120, 240), 11);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            SKPoint At(float x, float y) => new(side * x, y);
            layers.Add(Tail.Along((At(34, -74), 11), (At(52, -100), 9), (At(76, -112), 6), (At(96, -104), 1.4f)), horn);
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(70, 34), (72, 10), (76, -14)])
                layers.Add(Polygon.Of([At(x - 12, y - 9), At(x + 21, y - 13), At(x - 8, y + 13)]), coat.Mix(Dusk, 0.25f));
        }

        foreach (float x in (ReadOnlySpan<float>)[-20, 0, 20])
            layers.Add(Polygon.Of([new(x - 9, -84), new(x, -108 + MathF.Abs(x) * 0.3f), new(x + 9, -84)]), horn);

        layers.Add(Curves.Closed(
            new(-26, -92), new(26, -92), new(62, -80), new(80, -46), new(76, -14), new(70, 16), new(72, 44), new(48, 62), new(-48, 62), new(-72, 44),
            new(-70, 16), new(-76, -14), new(-80, -46), new(-62, -80)), coat);
        Scales.Lay(layers, new(-80, -92, 80, -30), 9);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            SKPoint At(float x, float y) => new(side * x, y);
            layers.Add(Curves.Oval(side * 50, -42, 18, 16), SKColor.Parse("FFD848"));
            layers.Tint(Curves.Closed(At(44, -58), At(50, -48), At(48, -26), At(42, -36)), Ink);
            layers.Tint(Curves.Oval(side * 50 - 6, -48, 3.4f, 3.4f), SKColors.White);
            layers.Add(
                Curves.Closed(At(26, -46), At(26, -46), At(44, -64), At(72, -62), At(72, -62), At(66, -52), At(46, -54)), coat.Mix(Dusk, 0.25f));
            layers.AddGlow(At(50, -42), 30, SKColor.Parse("FFD848").Fade(0.35f));
            layers.Add(Curves.Oval(side * 47, 8, 6, 4), Ink, 0.8f);
            // It grins behind his back.
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(36, 37), (48, 35), (59, 31)])
                layers.Add(Polygon.Of([At(x - 5, y - 1), At(x + 5, y - 2), At(x + 1, y + 11)]), Linen, 0.8f);
            layers.Pen((At(0, 40), At(44, 40), At(70, 24), 3));
        }
    }
}
