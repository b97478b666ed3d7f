using Artwork.Pictures.Beasts.Errands;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

// Pads, a trunk or nostrils, and the mouth below them.
internal partial class FurredHead
{
    private void AddPads(Layers layers)
    {
        float wide = skull.Muzzle;
        var colour = pale.Mix(SKColors.White, 0.16f);
        layers.Dent(Curves.Closed(
            Nose(-wide - 2.5f, -1), Nose(-wide * 0.6f, -7), Nose(wide * 0.6f, -7),
            Nose(wide + 2.5f, -1), Nose(wide, 10), Nose(0, 14), Nose(-wide, 10)), 0.55f);
        float gape = Gape;
        layers.Add(Curves.Closed(
            Nose(-wide * 0.5f, 4), Nose(wide * 0.5f, 4), Nose(wide * 0.62f, 10 + gape),
            Nose(0, 12.5f + gape * 1.15f), Nose(-wide * 0.62f, 10 + gape)), colour.Mix(Dusk, 0.08f), gape > 0 ? 0.8f : 0);
        layers.Tint(Curves.Closed(Nose(-wide, 2), Nose(wide, 2), Nose(wide, 7.5f), Nose(0, 8.5f), Nose(-wide, 7.5f)), Dusk.Fade(0.3f));
        foreach (float side in Sides)
            layers.Add(Curves.Closed(
                Nose(0, -5), Nose(side * wide * 0.7f, -5), Nose(side * (wide + 1), 1),
                Nose(side * wide * 0.8f, 7.4f), Nose(side * 0.4f, 6)), colour, 0);
        layers.Dent(Curves.Closed(Nose(-0.8f, -4), Nose(0.8f, -4), Nose(0.8f, 7), Nose(-0.8f, 7)), 0.7f);
    }

    private void AddTrunk(Layers layers)
    {
        float wide = skull.Muzzle, top = skull.MuzzleAt;
        foreach (float side in Sides)
        {
            SKPoint P(float x, float y) => On(side * x, top + y, 3);
            layers.Add(beast.Has("tusks")
                ? Curves.Closed(
                    P(6, 4), P(14, 6), P(24, 20), P(40, 20), P(46, 2), P(38, -14), P(38, -14), P(54, -2), P(54, 22), P(40, 36), P(18, 34), P(6, 16))
                : Curves.Closed(
                    P(7, 5), P(13, 4), P(17, 18), P(26, 24), P(36, 18), P(36, 18), P(30, 32), P(18, 33), P(9, 20)), SKColor.Parse("F2E6CC"));
        }

        var colour = coat.Mix(SKColors.White, 0.08f);
        layers.Add(Curves.Closed(
            On(-8, -10), On(8, -10), Nose(wide, 0), Nose(wide * 0.86f, 14), Nose(wide * 0.7f, 28), Nose(wide * 1.1f, 36),
            Nose(wide * 2f, 33), Nose(wide * 2.4f, 27), Nose(wide * 3, 32), Nose(wide * 2.6f, 42), Nose(wide * 1.2f, 48), Nose(-wide * 0.2f, 44),
            Nose(-wide * 0.74f, 30), Nose(-wide * 0.9f, 14), Nose(-wide, 0)), colour, 0.9f);
        for (int i = 0; i < 7; i++)
        {
            float y = -4 + i * 5.4f, half = wide * (0.84f - i * 0.03f);
            layers.Cut(Curves.Open(
                Nose(-half, y), Nose(0, y + 3.4f), Nose(half * (i % 2 == 0 ? 0.5f : 0.85f), y + 1)), 0.6f, colour.Mix(Dusk, 0.5f));
        }
    }

    private void AddNostrils(Layers layers)
    {
        float wide = skull.Muzzle;
        layers.Add(Curves.Closed(
            Nose(-wide * 0.5f, 4), Nose(wide * 0.5f, 4), Nose(wide * 0.6f, 12), Nose(0, 14), Nose(-wide * 0.6f, 12)), pale.Mix(Dusk, 0.2f), 0.6f);
        layers.Add(Curves.Closed(
            Nose(-wide * 0.6f, -9), Nose(wide * 0.6f, -9), Nose(wide * 1.05f, 0),
            Nose(wide * 0.9f, 7), Nose(0, 8.5f), Nose(-wide * 0.9f, 7), Nose(-wide * 1.05f, 0)), pale, 0.6f);
        foreach (float side in Sides)
            layers.Dent(Curves.Closed(
                Nose(side * wide * 0.2f, 1), Nose(side * wide * 0.7f, -6), Nose(side * wide * 0.95f, 0), Nose(side * wide * 0.5f, 4)), 0.5f);
    }

    private void DrawNostrils(SKCanvas canvas)
    {
        float wide = skull.Muzzle;
        using var hole = Brush.Solid(Ink);
        foreach (float side in Sides)
        {
            using (var nostril = Curves.Closed(
                Nose(side * wide * 0.32f, 0), Nose(side * wide * 0.62f, -4.4f), Nose(side * wide * 0.86f, -1),
                Nose(side * wide * 0.62f, 0.4f), Nose(side * wide * 0.44f, 2.4f)))
                canvas.DrawPath(nostril, hole);
        }

        if (beast.Has("tusks"))
            DrawTusks(canvas);
        if (Errand is { Snorts: true })
            DrawSteam(canvas);
        if (!beast.Has("ring"))
            return;
        using var edge = Brush.Solid(SKColor.Parse("5A3410")).Line(3);
        using var gold = Brush.Solid(SKColor.Parse("F5C84C")).Line(1.7f);
        var middle = Nose(0, 5.5f);
        foreach (var line in new[] { edge, gold })
            canvas.DrawArc(new SKRect(middle.X - 5, middle.Y - 5, middle.X + 5, middle.Y + 6), -40, 260, false, line);
    }

    /// <summary>Hot breath, snorted in puffs to both sides. Joined they would look like a moustache from afar.</summary>
    private void DrawSteam(SKCanvas canvas)
    {
        foreach (float side in Sides)
        {
            var from = Nose(side * skull.Muzzle * 0.78f, 0);
            foreach (var (x, y, size, strength) in (ReadOnlySpan<(float, float, float, float)>)[
                (6, 4, 1.6f, 0.8f), (14, 8, 3, 0.6f), (25, 10, 4.4f, 0.4f),
            ])
            {
                using var puffs = new SKPathBuilder();
                foreach (var (aside, down, share) in (ReadOnlySpan<(float, float, float)>)[
                    (-0.8f, 0.2f, 0.6f), (0, -0.5f, 0.8f), (0.8f, 0, 0.75f), (0.1f, 0.4f, 0.75f), (1.4f, 0.5f, 0.4f),
                ])
                    puffs.AddCircle(from.X + side * (x + aside * size), from.Y + y + down * size, share * size);
                using var steam = puffs.Detach();
                using var white = Brush.Down(
                    from.Y + y - size, from.Y + y + size * 1.2f, SKColors.White.Fade(strength), SKColor.Parse("E8C8D4").Fade(strength * 0.75f));
                canvas.DrawPath(steam, white);
            }
        }
    }

    private void DrawTusks(SKCanvas canvas)
    {
        float wide = skull.Muzzle;
        using var edge = Brush.Solid(Ink).Line(2);
        using var bone = Brush.Down(skull.MuzzleAt - 10, skull.MuzzleAt + 8, SKColor.Parse("FFF8E4"), SKColor.Parse("CDB58A"));
        foreach (float side in Sides)
        {
            using (var tusk = Curves.Closed(
                Nose(side * wide * 0.7f, 8), Nose(side * wide * 1.3f, 8), Nose(side * wide * 1.75f, -1), Nose(side * wide * 1.6f, -11),
                Nose(side * wide * 1.6f, -11), Nose(side * wide * 1.25f, -1), Nose(side * wide * 0.75f, 4)))
            {
                canvas.DrawPath(tusk, edge);
                canvas.DrawPath(tusk, bone);
            }
        }
    }

    private void DrawNose(SKCanvas canvas)
    {
        float n = skull.Nose, high = skull.NoseHeight, wide = skull.Muzzle;
        using var line = Brush.Solid(Ink).Line(1.1f);
        if (Gape > 0)
        {
            DrawJaws(canvas);
        }
        else
        {
            using (var mouth = Curves.Open(
                Nose(-wide * 0.85f, 5.6f), Nose(-wide * 0.42f, 9), Nose(0, 4.6f), Nose(wide * 0.42f, 9), Nose(wide * 0.85f, 5.6f)))
                canvas.DrawPath(mouth, line);
        }

        canvas.DrawLine(Nose(0, -3), Nose(0, 6.2f), line);
        using var nose = Curves.Closed(
            Nose(-n, -high), Nose(0, -high - 1.4f), Nose(n, -high), Nose(n * 0.95f, -3.4f), Nose(0, 0), Nose(-n * 0.95f, -3.4f));
        var colour = beast.ColourOf("nose", SKColor.Parse("3A2834"));
        using (var skin = Brush.Down(skull.MuzzleAt - high - 1, skull.MuzzleAt - 1, colour.Mix(SKColors.White, 0.12f), colour.Mix(Ink, 0.6f)))
            canvas.DrawPath(nose, skin);
        canvas.DrawPath(nose, line);
        using var gleam = Brush.Solid(SKColors.White.Fade(0.6f));
        var spot = Nose(-n * 0.3f, 1 - high);
        canvas.DrawOval(spot.X, spot.Y, n * 0.38f, 0.8f, gleam);
        if (skull.Tuft == 0 || Gape > 0)
            return;
        using var whisker = Brush.Solid(SKColors.White.Fade(0.6f)).Line(0.4f);
        using var root = Brush.Solid(Ink.Fade(0.5f));
        foreach (float side in Sides)
        {
            for (int i = 0; i < 3; i++)
            {
                var from = Nose(side * wide * 0.6f, i * 1.7f);
                canvas.DrawCircle(from, 0.45f, root);
                using var hair = Curves.Open(from, Nose(side * (wide + 8), -3 + i * 3), Nose(side * (wide + 16), -1 + i * 5));
                canvas.DrawPath(hair, whisker);
            }
        }
    }

    private void DrawJaws(SKCanvas canvas)
    {
        float wide = skull.Muzzle, low = 8.5f + Gape;
        using var mouth = Curves.Closed(
            Nose(-wide * 0.95f, 5), Nose(-wide * 0.95f, 5), Nose(-wide * 0.4f, 8), Nose(0, 4.6f), Nose(wide * 0.4f, 8),
            Nose(wide * 0.95f, 5), Nose(wide * 0.95f, 5), Nose(wide * 0.6f, low - 1), Nose(0, low + 1), Nose(-wide * 0.6f, low - 1));
        using (var dark = Brush.Solid(SKColor.Parse("3A0A18")))
            canvas.DrawPath(mouth, dark);
        canvas.Save();
        canvas.ClipPath(mouth, antialias: true);
        var middle = Nose(0, low + 1);
        using (var tongue = Brush.Solid(SKColor.Parse("C8504E")))
            canvas.DrawOval(middle.X, middle.Y, wide * 0.42f, Gape * 0.55f, tongue);
        canvas.Restore();
        using var teeth = new SKPathBuilder();
        foreach (float side in Sides)
        {
            Add(0.62f, 6.2f, 1.5f, Gape * 0.75f);
            Add(0.34f, 6.6f, 0.9f, Gape * 0.3f);
            Add(0.12f, 5.4f, 0.9f, Gape * 0.28f);
            Add(0.46f, low - 0.4f, 1.2f, -Gape * 0.5f);
            Add(0.2f, low + 0.2f, 0.9f, -Gape * 0.2f);

            void Add(float x, float y, float half, float length)
            {
                teeth.MoveTo(Nose(side * wide * x - half, y));
                teeth.LineTo(Nose(side * wide * x + half, y));
                teeth.LineTo(Nose(side * wide * (x - 0.03f), y + length));
                teeth.Close();
            }
        }

        using (var path = teeth.Detach())
        using (var white = Brush.Solid(SKColor.Parse("FFF6E0")))
            canvas.DrawPath(path, white);
        using var rim = Brush.Solid(Ink).Line(1);
        canvas.DrawPath(mouth, rim);
    }
}
