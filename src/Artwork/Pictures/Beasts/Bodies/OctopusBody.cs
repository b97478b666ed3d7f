using Artwork.Pictures.Beasts.Errands;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>An octopus, or a squid with its pointed mantle, whose errand says what its arms do.</summary>
internal sealed class OctopusBody(Beast beast, string kind, SKColor skin) : IBeastBody
{
    /// <summary>Where a squid holds a lens before one of its eyes.</summary>
    public static readonly SKPoint Lens = new(17, 2);

    private readonly SKColor pale = beast.ColourOf("pale", skin.Mix(SKColor.Parse("FFE0D0"), 0.6f));

    public Errand? Errand => beast.Errand;

    public float Foot => Errand?.Foot ?? 40;

    private Coat Coat => new(skin, pale, skin.Mix(Dusk, 0.5f), beast.Seed);

    public void Add(Layers layers)
    {
        Errand?.AddBody?.Invoke(layers, Coat);
        if (kind == "squid")
        {
            foreach (float side in Sides)
                layers.Add(Curves.Closed(
                    new(side * 4, -134), new(side * 44, -100), new(side * 50, -80), new(side * 30, -72), new(side * 12, -74)), skin.Mix(Dusk, 0.1f));
            layers.Add(Curves.Closed(
                new(0, -138), new(0, -138), new(18, -104), new(33, -50), new(26, -4), new(-26, -4), new(-33, -50), new(-18, -104)), skin);
        }
        else
        {
            layers.Add(Curves.Closed(
                new(-12, -66), new(14, -66), new(36, -50), new(40, -26), new(28, -2), new(-28, -2), new(-40, -26), new(-35, -50)), skin);
        }

        var chance = new Random(beast.Seed);
        for (int i = 0; i < 12; i++)
        {
            float size = 1.4f + 2.6f * chance.NextSingle();
            layers.Tint(Curves.Oval(chance.NextSingle() * 50 - 25, -58 + chance.NextSingle() * 32, size * 1.2f, size), skin.Mix(Dusk, 0.34f));
        }

        layers.Add(Curves.Closed(new(-20, -22), new(20, -22), new(31, -6), new(28, 14), new(18, 34), new(-18, 34), new(-28, 14), new(-31, -6)),
            skin.Mix(SKColors.White, 0.05f), 0.6f);
        foreach (float side in Sides)
            layers.Dent(Curves.Oval(side * 16, 0, 10, 10), 0.7f);
        foreach (float side in Sides)
            layers.Add(Curves.Closed(
                new(side * 3, -4), new(side * 3, -4), new(side * 12, -14), new(side * 27, -17),
                new(side * 30, -10), new(side * 16, -8)), skin.Mix(SKColors.White, 0.14f), 0.8f);
        Errand?.AddBefore?.Invoke(layers, Coat);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        bool isSquid = kind == "squid";
        foreach (float side in Sides)
        {
            if (isSquid && side > 0)
                BeastEye.Draw(canvas, (x, y) => new(Lens.X + x, Lens.Y + y), 14, 2, 11, beast.Eyes, 0.26f, beast.Glows);
            else
                BeastEye.Draw(canvas, (x, y) => new(side * (15.5f + x), 1 + y), 7.6f, 2, 5.6f, beast.Eyes, 0.26f, beast.Glows);
        }

        using var line = Brush.Solid(Ink).Line(1.3f);
        // She means well.
        using var mouth = isSquid ? Curves.Open(new(-10, 19), new(-3, 15), new(4, 19)) : Curves.Open(new(-11, 13), new(0, 24), new(11, 13));
        canvas.DrawPath(mouth, line);
    }
}
