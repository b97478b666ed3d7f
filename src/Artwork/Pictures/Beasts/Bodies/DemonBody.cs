using Artwork.Pictures.Beasts.Errands;
using Artwork.Pictures.People;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A fiend with a bare face, heavy brows and far too many teeth. Ogres are all jaw.</summary>
internal sealed class DemonBody(Beast beast, string kind, SKColor skin) : IBeastBody
{
    /// <summary>Where its body ends.</summary>
    public const float Waist = 140;

    /// <summary>Of its chin.</summary>
    private const float Low = 32;

    private static readonly SKColor Tooth = SKColor.Parse("FFF4DC");

    private readonly SKColor pale = beast.ColourOf("pale", Horn);
    private readonly SKColor dark = beast.ColourOf("dark", SKColor.Parse("4A3040"));

    private readonly float brow = kind == "ogre" ? 21 : 23;
    private readonly float cheek = kind == "ogre" ? 27 : 23;
    private readonly float jaw = kind == "ogre" ? 25 : 17;

    public Errand? Errand => beast.Errand;

    public float Foot => Errand?.Foot ?? 62;

    /// <summary>It looks at whoever is to sign or to step in, or at what it has found.</summary>
    private SKMatrix Nod => SKMatrix.CreateRotationDegrees(Errand?.Lean ?? 0, 0, 34);

    private SKColor Sleeve =>
        beast.Has("lord") ? Regalia.Night : beast.Has("uniform") ? Regalia.Red : beast.Has("suit") ? dark : skin.Mix(Dusk, 0.05f);

    private Coat Coat => new(skin, pale, Sleeve, beast.Seed);

    public void Add(Layers layers)
    {
        Errand?.AddBehind?.Invoke(layers, Coat);
        if (beast.Has("wings"))
            Wings.Add(layers, new(0, 60), beast.Has("lift") ? 0.72f : 0.9f, skin, skin.Mix(Dusk, 0.45f));
        if (beast.Has("lord"))
            Regalia.AddCollar(layers);
        if (Errand?.AddBody is { } addBody)
            addBody(layers, Coat);
        else
            AddShoulders(layers);
        // Whoever is up to something needs them for it.
        if (Errand == null)
            AddArms(layers);
        using (layers.Transform(Nod))
        {
            foreach (float side in Sides)
            {
                if (beast.Has("fins"))
                {
                    AddFin(layers, side);
                    continue;
                }

                float far = kind == "ogre" ? 40 : 48;
                layers.Add(Curves.Closed(
                    P(side, 18, -10), P(side, 34, -16), P(side, far, -26), P(side, far, -26),
                    P(side, far * 0.84f, -6), P(side, 32, 8), P(side, 18, 10)), skin);
                layers.Tint(Curves.Closed(
                    P(side, 24, -6), P(side, 34, -11), P(side, far - 5, -21), P(side, far - 5, -21),
                    P(side, far * 0.75f, -5), P(side, 28, 4)), skin.Mix(SKColor.Parse("8A2038"), 0.35f).Mix(Dusk, 0.2f));
            }

            AddHead(layers);
            if (beast.Has("audit"))
                Audit.AddLens(layers, skin);
        }

        Errand?.AddBefore?.Invoke(layers, Coat);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        canvas.Concat(Nod);
        if (beast.Has("audit"))
        {
            BeastEye.Draw(canvas, (x, y) => Audit.Lens + new SKPoint(x, y), 16, 0, 13, beast.Eyes, 0.36f, beast.Glows);
        }
        else
        {
            foreach (float side in Sides)
                DrawEye(canvas, side);
        }

        using var hole = Brush.Solid(Ink);
        foreach (float side in beast.Has("audit") ? [] : Sides)
            canvas.DrawOval(P(side, 5.4f, 8.6f) + new SKPoint(2, 0), new SKSize(1.7f, 1.1f), hole);
        if (beast.Has("grin"))
            DrawGrin(canvas);
        else if (beast.Has("smile"))
            DrawSmile(canvas);
        else
            DrawTusks(canvas);
    }

    private void DrawEye(SKCanvas canvas, float side)
    {
        if (beast.Mood != "asleep")
        {
            BeastEye.Draw(canvas, (x, y) => P(side, 10.6f + x, -6 + y), 5, 2, beast.Mood == "sleepy" ? 1.8f : 3.2f,
                beast.Eyes, beast.Glows ? 0.2f : 0.34f, beast.Glows);
            return;
        }

        using var lash = Brush.Solid(Ink).Line(2);
        using var lid = Curves.Open(P(side, 5, -6), P(side, 10.6f, -2.6f), P(side, 16, -7));
        canvas.DrawPath(lid, lash);
    }

    private void AddShoulders(Layers layers)
    {
        layers.Add(Curves.Closed(
            new(-12, 10), new(12, 10), new(20, 28), new(42, 34), new(52, 50), new(42, 84), new(42, Waist), new(42, Waist),
            new(-44, Waist), new(-44, Waist), new(-44, 84), new(-54, 50), new(-44, 34), new(-22, 28)), skin.Mix(Dusk, 0.1f));
        layers.Dent(Curves.Closed(new(-2, 44), new(2, 44), new(3, 84), new(-3, 84)), 0.6f);
        foreach (float side in Sides)
            layers.Fold((new(side * 4, 78), new(side * 16, 82), new(side * 34, 66), 4));
        layers.Tint(Curves.Closed(new(-34, 20), new(36, 20), new(30, 44), new(4, 50), new(-26, 44)), Dusk.Fade(0.42f));
        if (beast.Has("shaggy"))
            AddPelt(layers);
        layers.Add(Curves.Closed(
            new(-44, 112), new(-44, 112), new(0, 117), new(42, 112), new(42, 112),
            new(42, 125), new(42, 125), new(0, 130), new(-44, 125), new(-44, 125)), SKColor.Parse("6A4430"));
        layers.Add(Curves.Oval(-1, 123, 9, 9), Gold);
        if (beast.Has("lord"))
            Regalia.AddRobe(layers);
        if (beast.Has("uniform"))
            Regalia.AddUniform(layers);
        if (beast.Has("suit"))
            Regalia.AddSuit(layers, dark);
    }

    /// <summary>A skin with its fur, worn over one shoulder.</summary>
    private void AddPelt(Layers layers)
    {
        layers.Add(Curves.Closed(
        [
            new(12, 20), new(30, 28), new(50, 38), new(54, 60), new(42, 84), new(42, 120), new(42, 120), new(-44, 120), new(-44, 120),
            new(-46, 92), .. Fur.Tufts(new(-42, 80), new(12, 34), 6, 6),
        ]), dark);
        Fur.Lay(layers, beast.Seed, 110, 10, chance =>
        {
            float x = chance.NextSingle() * 96 - 46;
            return (new SKPoint(x, 30 + chance.NextSingle() * 84), 100);
        }, 1.6f);
    }

    /// <summary>They hang down.</summary>
    private void AddArms(Layers layers)
    {
        foreach (float side in Sides)
            layers.Add(Limb.Arm(P(side, 44, 52), P(side, 48, 92), P(side, 47, Waist), 14, 13.5f, 11.5f, 11, 8), Sleeve, joint: P(side, 36, 44));
    }

    private void AddHead(Layers layers)
    {
        if (beast.Has("fins"))
        {
            AddCrest(layers);
        }

        layers.Add(Curves.Closed([.. Mirror((8, -38), (brow - 3, -33), (brow, -16), (cheek, 0), (cheek, 12), (jaw, 26), (jaw * 0.5f, Low))]), skin);
        foreach (float side in Sides)
        {
            // Hollow eyes and cheeks.
            layers.Tint(Curves.Closed(P(side, 3, -8), P(side, 11, -13), P(side, 19, -9), P(side, 15, 1), P(side, 6, 1)), skin.Mix(Dusk, 0.42f));
            layers.Dent(Curves.Closed(P(side, 3, -8), P(side, 11, -13), P(side, 19, -9), P(side, 15, 1), P(side, 6, 1)), 0.8f);
            layers.Dent(Curves.Closed(P(side, 9, 6), P(side, 14, 7), P(side, 17, 18), P(side, 12, 18)), 0.55f);
            layers.Cut(Curves.Open(P(side, 7, 7), P(side, 13, 10), P(side, 14.5f, 18)), 0.6f, skin.Mix(Dusk, 0.5f));
        }

        AddNose(layers);
        foreach (float side in Sides)
            layers.Add(Curves.Closed(
                P(side, 1.5f, -5), P(side, 1.5f, -5), P(side, 3, -13), P(side, 12, -20), P(side, brow + 3, -20),
                P(side, brow + 3, -20), P(side, 18, -12), P(side, 9, -10)), skin.Mix(SKColors.White, 0.1f), 0.9f);
        foreach (float y in (ReadOnlySpan<float>)[-23, -28])
            layers.Cut(Curves.Open(P(-1, 10, y), P(1, 0, y + 4), P(1, 10, y)), 0.6f, skin.Mix(Dusk, 0.45f));
        if (beast.Horns != null)
        {
            foreach (float side in Sides)
                Horns.Add(layers, beast.Horns, (x, y) => P(side, 9 + x * 0.9f, -29 + y * 0.9f));
        }

        if (beast.Has("lord"))
            Belongings.AddCrown(layers, new(2, -33), 1.18f);
        if (beast.Has("uniform"))
            Regalia.AddCap(layers);
        if (beast.Has("fins"))
        {
            Scales.Lay(layers, new SKRect(-30, -40, 30, -22), 5.4f);
            for (int i = -3; i <= 3; i++)
                layers.Add(Tail.Along(
                    (P(1, i * 4.6f, Low - 6), 4), (P(1, i * 7, Low + 8), 3.6f),
                    (P(1, i * 6 + 3, Low + 19), 2.6f), (P(1, i * 8, Low + 29 - MathF.Abs(i) * 3), 0.8f)), skin.Mix(dark, 0.3f), 0.9f);
        }
        else if (beast.Has("beard"))
        {
            layers.Add(Curves.Closed(
                [P(1, -7, Low - 5), P(1, 7, Low - 5), P(1, 8, Low + 4), P(1, 1, Low + 20), P(1, 1, Low + 20), P(1, -7, Low + 4)]), dark, 0.8f);
        }
    }

    /// <summary>Of a fish.</summary>
    private void AddCrest(Layers layers)
    {
        layers.Add(Curves.Closed(
            P(-1, 16, -30), P(-1, 18, -46), P(-1, 13, -54), P(-1, 13, -54), P(-1, 6, -47), P(1, 1, -62),
            P(1, 1, -62), P(1, 8, -47), P(1, 17, -54), P(1, 17, -54), P(1, 20, -45), P(1, 17, -30)), pale);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-12, -51), (1, -58), (15, -51)])
            layers.Cut(Curves.Open(P(1, x * 0.4f, -34), P(1, x, y)), 1.1f, pale.Mix(Dusk, 0.5f));
    }

    private void AddNose(Layers layers)
    {
        layers.Add(Curves.Closed(
            P(1, -3, -10), P(1, 4, -10), P(1, 5, 0), P(1, 10, 6), P(1, 9, 11), P(1, 2, 12),
            P(1, -6, 11), P(1, -7, 6), P(1, -3, 0)), skin.Mix(SKColors.White, 0.08f), 0.8f);
    }

    /// <summary>In place of an ear.</summary>
    private void AddFin(Layers layers, float side)
    {
        layers.Add(Curves.Closed(
            P(side, 16, -20), P(side, 30, -37), P(side, 47, -42), P(side, 47, -42), P(side, 40, -27), P(side, 53, -16),
            P(side, 53, -16), P(side, 41, -6), P(side, 47, 8), P(side, 47, 8), P(side, 34, 10), P(side, 16, 14)), pale);
        foreach (var tip in (ReadOnlySpan<SKPoint>)[new(44, -38), new(49, -16), new(43, 6)])
            layers.Cut(Curves.Open(P(side, 18, -4), P(side, tip.X, tip.Y)), 1.1f, pale.Mix(Dusk, 0.5f));
    }

    private void DrawGrin(SKCanvas canvas)
    {
        float wide = jaw * 0.5f + 8, y = 17;
        using var mouth = Curves.Closed(
            P(-1, wide, y - 5), P(-1, wide, y - 5), P(-1, wide * 0.5f, y + 1.5f), P(1, 0, y + 2), P(1, wide * 0.5f, y + 1.5f),
            P(1, wide, y - 5), P(1, wide, y - 5), P(1, wide * 0.66f, y + 7), P(1, 0, y + 10.5f), P(-1, wide * 0.66f, y + 7));
        using (var dark1 = Brush.Solid(SKColor.Parse("3A0A18")))
            canvas.DrawPath(mouth, dark1);
        canvas.Save();
        canvas.ClipPath(mouth, antialias: true);
        using (var path = Row())
        using (var white = Brush.Solid(Tooth))
            canvas.DrawPath(path, white);
        canvas.Restore();
        using var rim = Brush.Solid(Ink).Line(1.3f);
        canvas.DrawPath(mouth, rim);

        SKPath Row()
        {
            using var teeth = new SKPathBuilder();
            for (int i = -5; i < 5; i++)
            {
                float x = i * wide / 5, step = wide / 5;
                teeth.MoveTo(P(1, x + 0.2f, y - 8));
                teeth.LineTo(P(1, x + step - 0.2f, y - 8));
                teeth.LineTo(P(1, x + step - 0.2f, y + 2));
                teeth.LineTo(P(1, x + step / 2, y + 6.4f));
                teeth.LineTo(P(1, x + 0.2f, y + 2));
                teeth.Close();
                teeth.MoveTo(P(1, x + step / 2 + 0.2f, y + 14));
                teeth.LineTo(P(1, x + step, y + 5.6f));
                teeth.LineTo(P(1, x + step * 1.5f - 0.2f, y + 14));
                teeth.Close();
            }

            return teeth.Detach();
        }
    }

    /// <summary>With closed lips, which leave out two of the teeth.</summary>
    private void DrawSmile(SKCanvas canvas)
    {
        float wide = jaw * 0.5f + 5, y = 19;
        using SKPaint line = Brush.Solid(Ink).Line(1.8f), edge = Brush.Solid(Ink).Line(1.6f), white = Brush.Solid(Tooth);
        foreach (float side in Sides)
        {
            using var fang = Curves.Closed(
                P(side, wide * 0.3f, y + 2), P(side, wide * 0.3f, y + 2), P(side, wide * 0.66f, y + 1), P(side, wide * 0.66f, y + 1),
                P(side, wide * 0.5f, y + 7), P(side, wide * 0.5f, y + 7));
            canvas.DrawPath(fang, edge);
            canvas.DrawPath(fang, white);
        }

        using var lips = Curves.Open(
            P(-1, wide + 1, y - 5), P(-1, wide, y - 3), P(-1, wide * 0.5f, y + 1.6f), P(1, 0, y + 2.6f), P(1, wide * 0.5f, y + 1.6f),
            P(1, wide, y - 3), P(1, wide + 1, y - 5));
        canvas.DrawPath(lips, line);
    }

    private void DrawTusks(SKCanvas canvas)
    {
        float wide = jaw * 0.66f, y = 20;
        using var line = Brush.Solid(Ink).Line(1.7f);
        using (var mouth = Curves.Open(
            P(-1, wide + 2, y + 3.4f), P(-1, wide * 0.5f, y - 1), P(1, 0, y + 0.6f), P(1, wide * 0.5f, y - 1), P(1, wide + 2, y + 3.4f)))
            canvas.DrawPath(mouth, line);
        using var edge = Brush.Solid(Ink).Line(2);
        using var white = Brush.Down(y - 12, y + 3, Tooth, SKColor.Parse("D8C090"));
        foreach (float side in Sides)
        {
            using var tusk = Curves.Closed(
                P(side, wide * 0.42f, y + 2.6f), P(side, wide * 0.42f, y + 2.6f), P(side, wide * 0.56f, y - 4), P(side, wide * 0.9f, y - 11),
                P(side, wide * 0.9f, y - 11), P(side, wide * 0.96f, y - 2), P(side, wide * 0.86f, y + 3), P(side, wide * 0.86f, y + 3));
            canvas.DrawPath(tusk, edge);
            canvas.DrawPath(tusk, white);
        }

        using var lip = Brush.Solid(skin.Mix(Dusk, 0.5f)).Line(0.9f);
        canvas.DrawLine(P(-1, 5, y + 6.5f), P(1, 5, y + 6.5f), lip);
    }

    /// <summary>It is turned a little to the right.</summary>
    private static SKPoint P(float side, float x, float y) => new(side * x * (side > 0 ? 0.94f : 1.02f) + 1.6f, y);

    /// <summary>Points down the right side and up the left one.</summary>
    private static IEnumerable<SKPoint> Mirror(params (float X, float Y)[] right) =>
        right.Select(p => P(1, p.X, p.Y)).Concat(right.Reverse().Select(p => P(-1, p.X, p.Y)));
}
