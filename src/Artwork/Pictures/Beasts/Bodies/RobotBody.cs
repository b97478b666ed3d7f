using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A steward of brass, who has been wound up once too often.</summary>
internal sealed class RobotBody(Beast beast, SKColor brass) : IBeastBody
{
    private static readonly SKColor Copper = SKColor.Parse("B4643C");

    private readonly SKColor light = beast.ColourOf("eyes", SKColor.Parse("40C8F8"));

    public float Foot => 68;

    public void Add(Layers layers)
    {
        // The key in its back, which still turns.
        layers.Add(Limb.Along((new(22, -8), 3.4f), (new(50, -46), 3.4f)), Steel);
        foreach (float side in Sides)
            layers.Add(Curves.Oval(56 + side * 9, -53 + side * 8, 10, 9), Steel);
        foreach (float side in Sides)
            layers.Add(Curves.Oval(56 + side * 9, -53 + side * 8, 4.4f, 4), Steel.Mix(Dusk, 0.75f), 0.8f);
        foreach (float side in Sides)
        {
            layers.Add(Limb.Along((P(side, 16, 46), 8), (P(side, 20, 60), 7)), Steel.Mix(Dusk, 0.25f));
            layers.Add(Curves.Closed(
                P(side, 8, 58), P(side, 20, 54), P(side, 34, 60), P(side, 37, 70), P(side, 37, 72), P(side, 6, 72)), brass.Mix(Dusk, 0.1f));
            AddArm(layers, side);
        }

        layers.Add(Curves.Closed([.. Mirror((16, -12), (38, -8), (44, 12), (36, 38), (24, 54))]), brass);
        layers.Cut(Curves.Open(P(-1, 41, 20), P(1, 0, 29), P(1, 41, 20)), 1);
        AddRivets(layers, [(33, -2), (37, 10), (33, 32), (25, 45)]);
        // A gauge, far in the red.
        layers.Add(Curves.Oval(1, 12, 19, 19), Copper);
        layers.Add(Curves.Oval(1, 12, 14.6f, 14.6f), SKColor.Parse("F6EBD2"), 0.9f);
        layers.Tint(Curves.Closed(new(1, 12), new(1, 12), new(14, -2), new(20, 8), new(17, 20), new(17, 20)), SKColor.Parse("E05040"));
        layers.Add(Curves.Closed(
            P(-1, 9, 34), P(1, 0, 37), P(1, 9, 34), P(1, 9, 34), P(1, 9, 46), P(1, 9, 46),
            P(1, 0, 42), P(-1, 9, 46), P(-1, 9, 46), P(-1, 9, 34)), Red, 0.9f);
        layers.Add(Limb.Along((new(1, -12), 11), (new(1, -18), 11)), Steel.Mix(Dusk, 0.3f));
        AddHead(layers);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        using var ink = Brush.Solid(Ink);
        foreach (float side in Sides)
        {
            var at = P(side, 11, -40);
            Light.Glow(canvas, at, 22, light.Fade(0.8f));
            using var eye = Brush.Radial(at.X, at.Y, 8, SKColors.White, light.Mix(SKColors.White, 0.4f), light, light.Mix(Ink, 0.5f));
            canvas.DrawCircle(at, 7.4f, ink);
            canvas.DrawCircle(at, 6.2f, eye);
            canvas.DrawCircle(at, 1.7f, ink);
        }

        using (var needle = Brush.Solid(SKColor.Parse("C02828")).Line(1.8f))
            canvas.DrawLine(1, 12, 13, 10, needle);
        canvas.DrawCircle(1, 12, 2.4f, ink);
        using var mark = Brush.Solid(Ink).Line(0.9f);
        for (int i = 0; i < 9; i++)
            canvas.DrawLine(Limb.From(new(1, 12), 150 + i * 30, 10.6f), Limb.From(new(1, 12), 150 + i * 30, 13.4f), mark);
        // Behind the grille it glows.
        using var mouth = Curves.Closed(P(-1, 13, -26), P(1, 13, -26), P(1, 11, -18), P(-1, 11, -18));
        canvas.DrawPath(mouth, ink);
        using (var fire = Brush.Solid(SKColor.Parse("FF9A30")))
            for (int i = -2; i <= 2; i++)
                canvas.DrawRoundRect(i * 4.4f - 0.4f, -25, 2.8f, 5.6f, 1, 1, fire);
    }

    private void AddArm(Layers layers, float side)
    {
        SKPoint shoulder = P(side, 46, 0), elbow = P(side, 62, 22), wrist = P(side, 58, 44);
        layers.Add(Limb.Along((shoulder, 7), (elbow, 6)), Steel.Mix(Dusk, side > 0 ? 0.35f : 0.2f));
        for (int i = 1; i < 4; i++)
            layers.Cut(Curves.Open(Limb.From(Limb.Towards(shoulder, elbow, i * 0.28f), side > 0 ? -35 : 215, 8), Limb.From(
                Limb.Towards(shoulder, elbow, i * 0.28f), side > 0 ? 145 : 35, 8)), 1);
        layers.Add(Limb.Along((elbow, 9), (wrist, 11)), brass.Mix(Dusk, side > 0 ? 0.12f : 0));
        layers.Add(Curves.Oval(elbow.X, elbow.Y, 6, 6), Copper);
        foreach (float finger in (ReadOnlySpan<float>)[-1, 1])
            layers.Add(Curves.Closed(
                wrist + new SKPoint(finger * 3, 4), wrist + new SKPoint(finger * 13, 6), wrist + new SKPoint(finger * 14, 18),
                wrist + new SKPoint(finger * 3, 25), wrist + new SKPoint(finger * 3, 25), wrist + new SKPoint(finger * 6, 14)), Steel);
        layers.Add(Curves.Closed(
            P(side, 32, -14), P(side, 46, -20), P(side, 60, -10), P(side, 62, 8), P(side, 46, 12), P(side, 34, 4)), brass.Mix(SKColors.White, 0.1f));
        layers.Add(Curves.Oval(P(side, 48, 0).X, -4, 3, 3), Copper, 0.8f);
    }

    private void AddHead(Layers layers)
    {
        foreach (float side in Sides)
            layers.Add(Curves.Oval(P(side, 27, 0).X, -36, 6, 9), Copper);
        layers.Add(Curves.Closed([.. Mirror((10, -66), (24, -58), (28, -42), (26, -22), (16, -12))]), brass.Mix(SKColors.White, 0.06f));
        layers.Add(Curves.Closed(
            P(-1, 27, -52), P(1, 0, -57), P(1, 27, -52), P(1, 27, -52), P(1, 28, -46),
            P(1, 28, -46), P(1, 0, -51), P(-1, 28, -46), P(-1, 28, -46), P(-1, 27, -52)), Copper, 0.9f);
        AddRivets(layers, [(16, -51), (8, -53), (22, -24)]);
        foreach (float side in Sides)
            layers.Add(Curves.Oval(P(side, 11, 0).X, -40, 10, 10), Steel, 0.9f);
        // A moustache of steel, as befits a steward, and a cap that lets off steam.
        foreach (float side in Sides)
            layers.Add(Curves.Closed(
                P(side, 0, -30), P(side, 10, -32), P(side, 23, -26), P(side, 30, -33), P(side, 30, -33),
                P(side, 26, -20), P(side, 12, -23), P(side, 0, -26)), Steel.Mix(Dusk, 0.35f), 0.9f);
        layers.Add(Curves.Closed(P(-1, 7, -62), P(-1, 8, -72), P(1, 8, -72), P(1, 7, -62)), Copper);
    }

    private void AddRivets(Layers layers, ReadOnlySpan<(float X, float Y)> places)
    {
        foreach (var (x, y) in places)
            foreach (float side in Sides)
                layers.Add(Curves.Oval(P(side, x, 0).X, y, 1.9f, 1.9f), brass.Mix(SKColors.White, 0.35f), 0.7f);
    }
}
