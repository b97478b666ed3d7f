using Artwork.Pictures.Beasts.Errands;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A frog as tall as a house: a prince, or what becomes of others in a swamp.</summary>
internal sealed class FrogBody(Beast beast, SKColor coat) : IBeastBody
{
    private readonly SKColor pale = beast.ColourOf("pale", SKColor.Parse("EFE6B0"));
    private readonly SKColor dark = beast.ColourOf("dark", coat.Mix(Dusk, 0.45f));

    private readonly bool isPrince = beast.Has("crown");

    public Errand Errand => isPrince ? Suitor.Errand : Creeper.Errand;

    public float Foot => Errand.Foot;

    private Coat Coat => new(coat, pale, dark, beast.Seed);

    public void Add(Layers layers)
    {
        Errand.AddBody!(layers, Coat);
        AddHead(layers);
        if (isPrince)
            Belongings.AddCrown(layers, new(1, -32), 1.08f);
        Errand.AddBefore?.Invoke(layers, Coat);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in Sides)
            BeastEye.Draw(
                canvas, (x, y) => P(side, 23 + x, -32 + y), 7.6f, 2.4f, 5,
                beast.ColourOf("eyes", SKColor.Parse("F0B030")), beast.Glows ? 0.24f : 0.5f, beast.Glows);
        using var ink = Brush.Solid(Ink);
        foreach (float side in Sides)
            canvas.DrawOval(P(side, 4.6f, -18), new SKSize(1.3f, 0.9f), ink);
        if (isPrince)
            Suitor.DrawMood(canvas, coat);
        else
            DrawTeeth(canvas);
    }

    private void AddHead(Layers layers)
    {
        foreach (float side in Sides)
            layers.Add(Curves.Oval(P(side, 23, -32), 13.5f, 13), coat.Mix(SKColors.White, 0.08f));
        layers.Add(Curves.Closed([.. Mirror((8, -30), (30, -30), (44, -14), (40, 4), (22, 14))]), coat.Mix(SKColors.White, 0.05f));
        layers.Tint(Curves.Closed(P(-1, 50, -10), P(-1, 28, -4), P(1, 0, -6), P(1, 28, -4), P(1, 50, -10), P(1, 40, 24), P(-1, 40, 24)), pale);
        var chance = new Random(beast.Seed);
        for (int i = 0; i < 14; i++)
        {
            float size = 1.2f + 2.2f * chance.NextSingle();
            layers.Tint(Curves.Oval(chance.NextSingle() * 70 - 34, -29 + chance.NextSingle() * 16, size * 1.3f, size), dark.Fade(0.8f));
        }

        foreach (float side in Sides)
        {
            layers.Add(Curves.Oval(P(side, 23, -33), 11.5f, 11), coat.Mix(SKColors.White, 0.14f), 0);
            layers.Dent(Curves.Oval(P(side, 23, -32), 9.4f, 8.8f), 0.7f);
        }
    }

    private static void DrawTeeth(SKCanvas canvas)
    {
        using var mouth = Curves.Closed(
            P(-1, 38, -14), P(-1, 38, -14), P(-1, 26, -7), P(1, 0, -8), P(1, 26, -7),
            P(1, 38, -14), P(1, 38, -14), P(1, 28, 8), P(1, 0, 13), P(-1, 28, 8));
        using (var hole = Brush.Solid(SKColor.Parse("3A0A18")))
            canvas.DrawPath(mouth, hole);
        canvas.Save();
        canvas.ClipPath(mouth, antialias: true);
        using var teeth = new SKPathBuilder();
        for (int i = -5; i <= 5; i++)
        {
            teeth.AddPoly([new(i * 6.4f - 2.4f, -14), new(i * 6.4f + 4, -14), new(i * 6.4f + 1, 1 - MathF.Abs(i) * 0.7f)], true);
            teeth.AddPoly([new(i * 6.4f - 5.6f, 16), new(i * 6.4f + 0.8f, 16), new(i * 6.4f - 2.4f, 2.6f - MathF.Abs(i) * 0.6f)], true);
        }

        using (var path = teeth.Detach())
        using (var white = Brush.Solid(SKColor.Parse("FFF6E0")))
            canvas.DrawPath(path, white);
        canvas.Restore();
        using var rim = Brush.Solid(Ink).Line(1.4f);
        canvas.DrawPath(mouth, rim);
    }
}
