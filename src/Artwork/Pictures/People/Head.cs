using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;
using static Artwork.Pictures.People.FaceColours;

namespace Artwork.Pictures.People;

/// <summary>A head that turns. It is drawn from the front around its middle, 20 to each side, from -33 at the top to 27 at the chin.</summary>
internal sealed partial class Head(Person person)
{
    private const float Radius = 23;

    private readonly float turn = person.Turn;
    private readonly SKColor skin = person.Skin;

    /// <summary>Of a head that is seen from its side.</summary>
    private readonly Profile? profile = person.Has("profile") ? new(person) : null;

    /// <summary>Where a place on the face lies once the head is turned.</summary>
    public SKPoint On(float x, float y)
    {
        float way = profile == null ? turn * 0.28f : 1.05f;
        return new(Radius * MathF.Sin(MathF.Asin(Math.Clamp(x / Radius, -1, 1)) + way), y);
    }

    public void AddFace(Layers layers)
    {
        if (profile != null)
        {
            profile.AddFace(layers);
            return;
        }

        var (cheek, wider, longer) = person.Face switch
        {
            "round" => (1.4f, 2.6f, -2.2f),
            "narrow" => (-1.4f, -1f, 2f),
            "square" => (0f, 3.6f, 0.4f),
            "heart" => (1.2f, -2.6f, 0.2f),
            _ => (0, 0, 0f),
        };
        float jaw = (person.IsWoman ? 14.5f : 17.5f) + (person.Stature.Flesh - 1) * 1.6f + (person.Age == 0 ? 2.4f : 0) + wider;
        float chin = (person.IsWoman ? 5.5f : 9.5f) + (person.Stature.Flesh == 2 ? 2 : 0) + wider * 0.8f,
            low = (person.Age == 0 ? 26 : person.IsWoman ? 28.5f : 31) + longer + person.Quirk * 0.8f;
        float top = person.Style == "bald" ? -33 : -28;
        AddEars(layers);
        layers.Add(Curves.Closed(
            new(-13 + turn, top), new(13 + turn, top), new(21, -18),
            new(20.3f - turn * 1.6f, -5), new(20.3f + cheek + turn * 0.6f, 5), new(jaw + turn * 2, 17),
            new(chin + turn * 6.5f, low), new(-chin + turn * 7.5f, low),
            new(-jaw + turn * 3.5f, 18), new(-20.3f - cheek + turn, 5), new(-20.5f, -7), new(-21, -18)), skin);
        bool isStrange = StrangeFace.Has(person);
        AddShades(layers, isStrange);
        AddCares(layers);
        if (isStrange)
            StrangeFace.Add(layers, person, this);
    }

    private void AddEars(Layers layers)
    {
        var ear = skin.Mix(Ears, 0.16f);
        if (person.Has("pointed"))
        {
            layers.Add(Curves.Closed(new(18, 6), new(26, 2), new(40, -18), new(40, -18), new(24, -12), new(18, -6)), ear);
            layers.Add(Curves.Closed(new(-18, 7), new(-28, 4), new(-47, -17), new(-47, -17), new(-28, -13), new(-18, -7)), ear);
            layers.Cut(Curves.Open(new(-22, 1), new(-30, -4), new(-39, -12)));
        }
        else
        {
            if (turn < 0.3f)
                layers.Add(Curves.Oval(20.5f, 2, 3.4f, 5.8f), ear);
            layers.Add(Curves.Oval(-20.5f + turn * 0.6f, 2, 3.8f, 6.2f), ear);
        }
    }

    /// <summary>The shadow of hair and hats, hollows around the eyes and below the cheeks, red cheeks, and what a razor leaves.</summary>
    private void AddShades(Layers layers, bool isStrange)
    {
        // Hair and hats throw a shadow, down and to the right as all do.
        if (person.Style != "bald" || person.Hat != null)
            layers.Tint(Curves.Closed(
                new(-24, -30), new(24, -30), new(24, 0), On(17, -8), On(8, person.Hat == null ? -16 : -12),
                On(-2, person.Hat == null ? -19 : -11), On(-11, -15), On(-16.5f, -4), new(-24, 4)), skin.Mix(Shade, 0.17f));
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            SKPoint socket = On(side * Apart, Level - 1), apple = On(side * 13.4f, 10), hollow = On(side * 14.5f, 17);
            layers.Bloom(socket, 9.5f, 8.5f, skin.Mix(Shade, 0.3f).Fade(0.55f));
            if (isStrange || person.Has("marble"))
                continue;
            bool isRosy = person.IsWoman || person.Age is 0 or 3 || person.Stature.Flesh == 2 || person.Mood == "merry";
            layers.Bloom(apple, 7.5f, 5.6f, skin.Mix(Cheeks, 0.42f).Fade(isRosy ? 0.62f : 0.3f));
            if (!person.IsWoman && person.Age > 0 || person.Age == 3 || person.Face == "narrow")
                layers.Bloom(hollow, 5, 9, skin.Mix(Shade, 0.4f).Fade(0.5f));
        }

        if (!isStrange)
            layers.Bloom(On(turn, 23.6f), 6.5f, 2.6f, skin.Mix(Shade, 0.4f).Fade(0.75f));
        if (!person.IsWoman && person.Age > 0 && person.Beard is "shaven" or "moustache")
            layers.Bloom(On(0, 24), 19, 12, skin.Mix(person.Hair, 0.4f).Fade(0.6f));
    }

    /// <summary>What thoughts leave on a forehead, below hair and hats.</summary>
    private void AddCares(Layers layers)
    {
        var line = skin.Mix(Shade, 0.42f);
        if (person.Mood == "stern" && person.Age > (person.IsWoman ? 2 : 1))
        {
            foreach (float side in (ReadOnlySpan<float>)[-1, 1])
                layers.Cut(Curves.Open(On(side * 1.5f, -3.4f), On(side * 1.2f, -6.4f), On(side * 2.1f, -9.6f)), 0.9f, line);
        }

        int lines = person.Age == 3 ? 3 : person.Mood == "worried" && person.Age > 0 ? 2 : 0;
        for (int i = 0; i < lines; i++)
            layers.Cut(Curves.Open(
                On(-9 + i, -15.4f - i * 3.4f), On(-4, -17.2f - i * 3.4f),
                On(2, -15.8f - i * 3.4f), On(9 - i * 1.5f, -16.6f - i * 3.4f)), 0.75f, line);
    }

    /// <summary>What keeps its colours in any light: eyes, brows and mouth.</summary>
    /// <param name="uncoverHat">Wipes away what was drawn over a hat: brows lie below it.</param>
    public void DrawFeatures(SKCanvas canvas, Action<SKCanvas> uncoverHat)
    {
        if (Headgear.HidesFace(person.Hat))
            return;
        if (profile != null)
        {
            profile.DrawFeatures(canvas, uncoverHat);
            return;
        }

        if (StrangeFace.Has(person))
        {
            StrangeFace.DrawFeatures(canvas, person, this);
            return;
        }

        if (person.Has("mask"))
            DrawMask(canvas);
        DrawScar(canvas);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            DrawEye(canvas, side);
        if (!person.Has("mask"))
        {
            canvas.SaveLayer(new SKRect(-30, -30, 30, 10), null);
            foreach (float side in (ReadOnlySpan<float>)[-1, 1])
                DrawBrow(canvas, side);
            uncoverHat(canvas);
            canvas.Restore();
        }

        DrawNose(canvas);
        DrawMouth(canvas);
        DrawYears(canvas);
        DrawGlasses(canvas);
        DrawEarring(canvas);
    }

    private void DrawScar(SKCanvas canvas)
    {
        if (!person.Has("scar"))
            return;
        using var scar = Curves.Open(On(-13, -15), On(-10, -6), On(-11, 2), On(-8, 10));
        using (var dark = Brush.Solid(skin.Mix(Shade, 0.45f)).Line(1.8f))
            canvas.DrawPath(scar, dark);
        using var light = Brush.Solid(skin.Mix(SKColors.White, 0.35f)).Line(0.8f);
        canvas.DrawPath(scar, light);
    }

    private void DrawGlasses(SKCanvas canvas)
    {
        if (!person.Has("glasses"))
            return;
        using var wire = Brush.Solid(SKColor.Parse("6A4418")).Line(1.9f);
        using var gold = Brush.Solid(SKColor.Parse("F0C050")).Line(1);
        using var glass = Brush.Solid(SKColors.White.Fade(0.05f));
        SKPoint left = On(-8.8f, 0.4f), right = On(8.8f, 0.4f);
        foreach (var line in new[] { wire, gold })
        {
            foreach (var (middle, wide) in (ReadOnlySpan<(SKPoint, float)>)[(left, 6.6f), (right, 6.6f - turn * 0.9f)])
            {
                canvas.DrawOval(middle.X, middle.Y, wide, 6, glass);
                canvas.DrawOval(middle.X, middle.Y, wide, 6, line);
            }

            canvas.DrawLine(left.X + 6.6f, -0.6f, right.X - 6.6f + turn * 0.9f, -0.6f, line);
            canvas.DrawLine(left.X - 6.6f, -0.6f, -20.5f + turn, -2.4f, line);
        }
    }

    private void DrawEarring(SKCanvas canvas)
    {
        if (!person.Has("earrings"))
            return;
        using var edge = Brush.Solid(SKColor.Parse("5A3410")).Line(2.4f);
        using var gold = Brush.Solid(Earring).Line(1.3f);
        foreach (var line in new[] { edge, gold })
            canvas.DrawCircle(-20.6f + turn * 0.6f, 11.4f, 3.2f, line);
    }

    private void DrawMask(SKCanvas canvas)
    {
        using var mask = Curves.Closed(
            On(-20.5f, -7), On(-12, -10), On(-3, -6.5f), On(3, -6.5f), On(12, -10), new(20 - turn * 1.4f, -9),
            new(20.4f - turn * 0.4f, 2), On(12, 6.5f), On(4, 4), On(0, 1), On(-4, 4), On(-12, 6.5f), On(-20.5f, 1));
        using (var cloth = Brush.Linear(On(-18, -8), On(18, 4), SKColor.Parse("5A4A70"), SKColor.Parse("2E2440"), SKColor.Parse("1C1428")))
            canvas.DrawPath(mask, cloth);
        using var rim = Brush.Solid(Lashes).Line(0.9f);
        canvas.DrawPath(mask, rim);
    }

    /// <summary>Lines that years draw, and freckles that they take away.</summary>
    private void DrawYears(SKCanvas canvas)
    {
        using var line = Brush.Solid(skin.Mix(Shade, 0.55f)).Line(0.75f);
        if (person.Age >= (person.IsWoman ? 3 : 2))
        {
            foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            {
                using var fold = Curves.Open(On(side * 5.6f, 10), On(side * 9.4f, 13), On(side * 9, 18));
                if (person.Beard is "shaven" or "goatee")
                    canvas.DrawPath(fold, line);
                if (person.Age < 3)
                    continue;
                using var bag = Curves.Open(On(side * 5, 4), On(side * 9, 6.4f), On(side * 13, 3.6f));
                canvas.DrawPath(bag, line);
                canvas.DrawLine(On(side * 15, -1), On(side * 17.6f, -2.6f), line);
                canvas.DrawLine(On(side * 15, 0.6f), On(side * 17.6f, 1.2f), line);
            }
        }

        if (!person.Has("freckles"))
            return;
        using var dot = Brush.Solid(skin.Mix(SKColor.Parse("8A3A1A"), 0.6f));
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            for (int i = 0; i < 5; i++)
                canvas.DrawCircle(On(side * (6.5f + i * 1.9f), 7 + i % 2 * 2.1f), 0.6f, dot);
        }
    }
}
