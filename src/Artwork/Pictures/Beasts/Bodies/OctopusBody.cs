using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>An octopus, or a squid with its pointed mantle, amid its arms.</summary>
internal sealed class OctopusBody(Beast beast, string kind, SKColor skin) : IBeastBody
{
    /// <summary>From back to front, as places along the right ones.</summary>
    private static readonly (float X, float Y, float Radius)[][] Arms =
    [
        [(14, 22, 8), (38, 16, 7.4f), (58, -4, 6), (60, -28, 4.6f), (46, -38, 3.2f), (38, -28, 2), (45, -22, 0.8f)],
        [(16, 28, 8.4f), (42, 34, 7.6f), (66, 24, 5.8f), (78, 4, 4), (70, -8, 2.6f), (63, 0, 1)],
        [(14, 32, 9), (34, 50, 8), (58, 54, 6), (76, 44, 4), (78, 32, 2.4f), (70, 31, 1)],
        [(8, 34, 9), (16, 54, 8), (32, 68, 6.4f), (46, 70, 4)],
    ];

    private readonly SKColor pale = beast.ColourOf("pale", skin.Mix(SKColor.Parse("FFE0D0"), 0.6f));

    public float Foot => 64;

    public void Add(Layers layers)
    {
        foreach (var arm in Arms)
            foreach (float side in Sides)
            {
                layers.Add(Tail.Along(
                    [.. arm.Select(joint => (new SKPoint(side * joint.X, joint.Y), joint.Radius))]), skin.Mix(Dusk, side > 0 ? 0.16f : 0.06f));
                AddSuckers(layers, side, arm);
            }

        if (kind == "squid")
        {
            foreach (float side in Sides)
                layers.Add(Curves.Closed(
                    new(side * 8, -62), new(side * 34, -46), new(side * 40, -30), new(side * 24, -24), new(side * 12, -28)), skin.Mix(Dusk, 0.1f));
            layers.Add(Curves.Closed(
                new(0, -82), new(0, -82), new(14, -60), new(24, -30), new(24, -4), new(-24, -4), new(-24, -30), new(-14, -60)), skin);
        }
        else
            layers.Add(Curves.Closed(
                new(-12, -66), new(14, -66), new(36, -50), new(40, -26), new(28, -2), new(-28, -2), new(-40, -26), new(-35, -50)), skin);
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
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in Sides)
            BeastEye.Draw(
                canvas, (x, y) => new(side * (15.5f + x), 1 + y), 7.6f, 2, 5.6f,
                beast.Eyes, 0.26f, beast.Glows);
        using var line = Brush.Solid(Ink).Line(1.3f);
        using var mouth = Curves.Open(new(-7, 18), new(0, 13.5f), new(7, 18));
        canvas.DrawPath(mouth, line);
    }

    private void AddSuckers(Layers layers, float side, (float X, float Y, float Radius)[] arm)
    {
        using var suckers = new SKPathBuilder();
        for (int i = 1; i < arm.Length - 1; i++)
            for (float part = 0; part < 1; part += 0.34f)
            {
                var (from, to) = (arm[i], arm[i + 1]);
                float radius = float.Lerp(from.Radius, to.Radius, part), way = Limb.Direction(new(side * from.X, from.Y), new(side * to.X, to.Y));
                var centre = Limb.From(Limb.Towards(new(side * from.X, from.Y), new(side * to.X, to.Y), part), way - side * 90, radius * 0.62f);
                suckers.AddCircle(centre.X, centre.Y, radius * 0.34f);
            }

        layers.Tint(suckers.Detach(), pale);
    }
}
