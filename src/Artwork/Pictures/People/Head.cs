using SkiaSharp;
using static Artwork.Pictures.People.Palette;

namespace Artwork.Pictures.People;

/// <summary>A head that turns. It is drawn as seen from ahead around its middle, 20 to each side, from -33 at the top to 27 at the chin.</summary>
internal sealed class Head(Person person)
{
    private const float Radius = 23;

    private static readonly SKColor Lashes = SKColor.Parse("24121F"), Ink = SKColor.Parse("3E0F20");

    private readonly float turn = person.Turn;
    private readonly SKColor skin = person.Skin;

    /// <summary>Where a place on the face lies once the head is turned.</summary>
    public SKPoint On(float x, float y) => new(Radius * MathF.Sin(MathF.Asin(Math.Clamp(x / Radius, -1, 1)) + turn * 0.33f), y);

    public void AddFace(Layers layers)
    {
        var (cheek, wider, longer) = person.Face switch
        {
            "round" => (0.8f, 1.8f, -1.8f),
            "narrow" => (-1.5f, -1.3f, 2.4f),
            "square" => (0.2f, 2.6f, 0.2f),
            "heart" => (1, -1.8f, 0.4f),
            _ => (0, 0, 0f),
        };
        float jaw = (person.IsWoman ? 14.5f : 17.5f) + (person.Build - 1) * 1.6f + (person.Age == 0 ? 2.4f : 0) + wider;
        float chin = (person.IsWoman ? 5.5f : 9.5f) + (person.Build == 2 ? 2 : 0) + wider * 0.8f, low = (person.Age == 0 ? 26 : person.IsWoman ? 28.5f : 31) + longer + person.Quirk * 0.8f;
        float top = person.Style == "bald" ? -33 : -28;
        var ear = skin.Mix(SKColor.Parse("C04838"), 0.16f);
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

        layers.Add(Curves.Closed(
            new(-13 + turn, top), new(13 + turn, top), new(21, -18), new(20.3f - turn * 1.6f, -5), new(20.3f + cheek + turn * 0.6f, 5), new(jaw + turn * 2, 17),
            new(chin + turn * 6.5f, low), new(-chin + turn * 7.5f, low), new(-jaw + turn * 3.5f, 18), new(-20.3f - cheek + turn, 5), new(-20.5f, -7), new(-21, -18)), skin);
        if (person.Has("shadow"))
            return;

        // Hair and hats throw a shadow, down and to the right as all do.
        if (person.Style != "bald" || person.Hat is not null)
            layers.Tint(Curves.Closed(new(-24, -30), new(24, -30), new(24, 0), On(16, -7), On(8, person.Hat is null ? -15 : -11), On(-2, person.Hat is null ? -18 : -10), On(-11, -14), On(-15.5f, -4), new(-24, 4)), skin.Mix(Shade, 0.2f));
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            layers.Tint(Curves.Closed(On(side * 3, -6), On(side * 13, -7), On(side * 14, 0), On(side * 9, 3.5f), On(side * 4, 1)), skin.Mix(Shade, 0.14f));
            if (!StrangeFace.Has(person) && (person.IsWoman || person.Age is 0 or 3 || person.Build == 2))
            {
                var blush = skin.Mix(SKColor.Parse("DC4A40"), 0.17f).Fade(0.5f);
                layers.Tint(Curves.Closed(On(side * 6.5f, 9), On(side * 12, 4.6f), On(side * 18, 6), On(side * 14, 14)), blush);
                layers.Tint(Curves.Closed(On(side * 9, 9), On(side * 13, 6.4f), On(side * 16, 7.6f), On(side * 13, 12)), blush);
            }
        }

        if (!person.IsWoman && person.Age > 0 && person.Beard is "shaven" or "moustache")
            layers.Tint(Curves.Closed(new(-21, 10), On(-9, 14), On(0, 11), On(9, 14), new(21, 10), new(20, 34), new(-20, 34)), skin.Mix(person.Hair, 0.17f));
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            layers.Dent(Curves.Closed(On(side * 3, -5), On(side * 14, -7), On(side * 15, 0), On(side * 9, 3), On(side * 4, 1)), 0.6f);
            layers.Dent(Curves.Closed(On(side * 4, 5), On(side * 6.5f, 8), On(side * 11, 17), On(side * 8, 19), On(side * 5, 13)), 0.4f);
        }

        AddCares(layers);
        layers.Dent(Curves.Closed(On(-6, 20), On(0, 21), On(6, 20), On(0, 23.5f)), 0.5f);
        if (StrangeFace.Has(person))
            StrangeFace.Add(layers, person, this);
        else
            AddNose(layers);
    }

    /// <summary>What thoughts leave on a forehead, below hair and hats.</summary>
    private void AddCares(Layers layers)
    {
        var line = skin.Mix(Shade, 0.42f);
        if (person.Mood == "stern")
            foreach (float side in (ReadOnlySpan<float>)[-1, 1])
                layers.Cut(Curves.Open(On(side * 1.5f, -3.4f), On(side * 1.2f, -6.4f), On(side * 2.1f, -9.6f)), 0.9f, line);
        int lines = person.Age == 3 ? 3 : person.Mood == "worried" && person.Age > 0 ? 2 : 0;
        for (int i = 0; i < lines; i++)
            layers.Cut(Curves.Open(On(-9 + i, -15.4f - i * 3.4f), On(-4, -17.2f - i * 3.4f), On(2, -15.8f - i * 3.4f), On(9 - i * 1.5f, -16.6f - i * 3.4f)), 0.75f, line);
    }

    private void AddNose(Layers layers)
    {
        float wide = person.Nose == "broad" ? 5.4f : person.Nose == "snub" ? 3.4f : 4, low = person.Nose == "snub" ? 8 : person.Nose == "hooked" ? 11.5f : 10;
        var tip = On(0, low - 2);
        tip.X += turn * 3.4f;
        float bridge = On(0, 0).X + turn * 1.4f, hook = person.Nose == "hooked" ? 1.8f : 0;
        // The side away from the light.
        layers.Tint(Curves.Closed(new(bridge + 0.6f, -7), new(bridge + 2.2f + hook, 1), new(tip.X + wide * 0.9f, tip.Y), new(tip.X + wide * 0.7f, low + 1.4f), new(tip.X - wide * 0.8f, low + 1.6f), new(tip.X, tip.Y + 0.6f), new(bridge - 0.2f + hook * 0.6f, 1)), skin.Mix(Shade, person.IsWoman ? 0.25f : 0.34f));
        layers.Tint(Curves.Closed(new(bridge - 1.3f, person.IsWoman ? 0 : -4), new(bridge + 0.1f, person.IsWoman ? 0 : -4), new(tip.X + 0.2f, tip.Y - 1), new(tip.X - 1.8f, tip.Y)), skin.Mix(SKColor.Parse("FFF4DC"), 0.42f));
        if (person.Nose is "broad" or "snub")
            layers.Tint(Curves.Oval(tip.X - 0.4f, tip.Y, wide * 0.62f, wide * 0.55f), skin.Mix(SKColor.Parse("E05A48"), 0.3f));
    }

    /// <summary>What keeps its colours in any light: eyes, brows and mouth.</summary>
    public void DrawFeatures(SKCanvas canvas)
    {
        if (Headgear.HidesFace(person.Hat))
            return;
        if (StrangeFace.Has(person))
        {
            StrangeFace.DrawFeatures(canvas, person, this);
            return;
        }

        if (person.Has("mask"))
            DrawMask(canvas);
        DrawScar(canvas);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            DrawEye(canvas, side);
            if (!person.Has("mask"))
                DrawBrow(canvas, side);
        }

        DrawNostrils(canvas);
        DrawMouth(canvas);
        DrawYears(canvas);
        DrawGlasses(canvas);
        DrawPatch(canvas);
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
        foreach (var line in (SKPaint[])[wire, gold])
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

    private void DrawPatch(SKCanvas canvas)
    {
        if (!person.Has("patch"))
            return;
        using var dark = Brush.Solid(SKColor.Parse("241A30"));
        using var strap = Brush.Solid(SKColor.Parse("241A30")).Line(1.7f);
        canvas.DrawLine(-20, -10, On(17, -10).X, -3, strap);
        using var patch = Curves.Closed(On(-15, -5), On(-8, -8), On(-2.5f, -4), On(-4, 3), On(-9, 7), On(-14, 3));
        canvas.DrawPath(patch, dark);
        using var gleam = Brush.Solid(SKColor.Parse("6A5A80")).Line(0.8f);
        using var edge = Curves.Open(On(-13.5f, -2), On(-9, -5.4f), On(-5, -3.5f));
        canvas.DrawPath(edge, gleam);
    }

    private void DrawEarring(SKCanvas canvas)
    {
        if (!person.Has("earrings"))
            return;
        using var edge = Brush.Solid(SKColor.Parse("5A3410")).Line(2.4f);
        using var gold = Brush.Solid(SKColor.Parse("F5C84C")).Line(1.3f);
        foreach (var line in (SKPaint[])[edge, gold])
            canvas.DrawCircle(-20.6f + turn * 0.6f, 11.4f, 3.2f, line);
    }

    private void DrawEye(SKCanvas canvas, float side)
    {
        float size = (person.Age == 0 ? 1.38f : person.IsWoman ? 1.27f : 1.1f) * person.Gaze switch { "large" => 1.12f, "hooded" => 0.97f, _ => 1 }, y = person.Age == 0 ? 1.2f : -0.8f;
        float tilt = person.Gaze == "slanted" ? 1.3f : person.Gaze == "hooded" ? -0.5f : 0;
        float open = person.Mood switch { "merry" => 3.1f, "stern" or "sly" => 2.8f, "worried" => 4.1f, "dreamy" => 2.6f, _ => 3.6f } * size * (person.Gaze is "hooded" or "slanted" ? 0.86f : 1);
        float inner = 8.6f - 4.2f * size, outer = 8.6f + 4.3f * size;
        SKPoint from = On(side * inner, y + 0.6f), to = On(side * outer, y - tilt - (person.Mood == "worried" ? -0.6f : 0.7f));
        var crest = On(side * 8, y - open * 1.55f);
        if (person.Has("painted"))
            using (var paint = Brush.Solid(SKColor.Parse("7A3C9C").Mix(skin, 0.35f).Fade(0.75f)))
            using (var lid = Curves.Closed(from, new(crest.X, crest.Y - 2.8f), On(side * (outer + 1.6f), to.Y - 2.6f), to, to, crest))
                canvas.DrawPath(lid, paint);
        using var shape = new SKPathBuilder();
        shape.MoveTo(from);
        shape.QuadTo(crest, to);
        shape.QuadTo(On(side * 9, y + open * 1.25f), from);
        using var white = shape.Detach();
        using (var ball = Brush.Down(y - open, y + open, SKColor.Parse("C9BCCB"), SKColor.Parse("FFFCF6"), SKColor.Parse("FFFCF6")))
            canvas.DrawPath(white, ball);
        canvas.Save();
        canvas.ClipPath(white, antialias: true);
        var middle = new SKPoint(On(side * 8.4f, 0).X + 0.5f + turn * 0.6f, y - 0.4f);
        float radius = 2.8f * size;
        var colour = person.Eyes;
        using (var iris = Brush.Down(middle.Y - radius, middle.Y + radius, colour.Mix(SKColors.Black, 0.55f), colour, colour.Mix(SKColors.White, 0.4f)))
            canvas.DrawCircle(middle, radius, iris);
        using (var pupil = Brush.Solid(Lashes))
            canvas.DrawCircle(middle, radius * 0.5f, pupil);
        using (var under = Brush.Down(y - open, y - open * 0.1f, Lashes.Fade(0.42f), Lashes.Fade(0)))
            canvas.DrawPath(white, under);
        canvas.Restore();
        using (var gleam = Brush.Solid(SKColors.White))
        {
            canvas.DrawCircle(middle.X - 1, middle.Y - 1, 0.85f * size, gleam);
            canvas.DrawCircle(middle.X + 1.1f, middle.Y + 1.1f, 0.38f * size, gleam);
        }

        // Lashes are thickest towards the temple.
        float thick = person.IsWoman ? 2.3f : 1.5f;
        using (var lid = new SKPathBuilder())
        {
            lid.MoveTo(from);
            lid.QuadTo(new(crest.X - side * 0.6f, crest.Y - thick), new(to.X, to.Y - thick * 0.4f));
            lid.LineTo(to);
            lid.QuadTo(new(crest.X, crest.Y + thick * 0.35f), from);
            lid.Close();
            using var lashes = lid.Detach();
            using var ink = Brush.Solid(Lashes).Line(0.7f);
            ink.Style = SKPaintStyle.StrokeAndFill;
            canvas.DrawPath(lashes, ink);
        }

        using var below = Curves.Open(On(side * 6, y + open * 0.85f), On(side * 9, y + open * 1.1f), to);
        using (var line = Brush.Solid(skin.Mix(Shade, 0.62f)).Line(0.55f))
            canvas.DrawPath(below, line);
        using (var fold = Curves.Open(On(side * (inner + 0.6f), y - 2.4f), new(crest.X, crest.Y - (person.Gaze == "hooded" ? 1.4f : 2.6f)), On(side * (outer + 0.4f), to.Y - 2.2f)))
        using (var line = Brush.Solid(skin.Mix(Shade, person.Gaze == "hooded" || person.Age > 1 ? 0.55f : 0.32f)).Line(0.8f))
            canvas.DrawPath(fold, line);
        if (person.Has("painted") || person.IsWoman && person.Age is 1 or 2 && person.Gaze is "large" or "slanted")
            using (var wing = Brush.Solid(Lashes).Line(1.1f))
                canvas.DrawLine(to, On(side * (outer + 1.5f), to.Y - 1.5f), wing);
    }

    private void DrawMask(SKCanvas canvas)
    {
        using var mask = Curves.Closed(On(-20.5f, -7), On(-12, -10), On(-3, -6.5f), On(3, -6.5f), On(12, -10), new(20 - turn * 1.4f, -9), new(20.4f - turn * 0.4f, 2), On(12, 6.5f), On(4, 4), On(0, 1), On(-4, 4), On(-12, 6.5f), On(-20.5f, 1));
        using (var cloth = Brush.Linear(On(-18, -8), On(18, 4), SKColor.Parse("5A4A70"), SKColor.Parse("2E2440"), SKColor.Parse("1C1428")))
            canvas.DrawPath(mask, cloth);
        using var rim = Brush.Solid(Lashes).Line(0.9f);
        canvas.DrawPath(mask, rim);
    }

    private void DrawBrow(SKCanvas canvas, float side)
    {
        var (inner, arch, outer) = person.Mood switch
        {
            "stern" => (-4.6f, -9.4f, -8.6f),
            "sly" => side > 0 ? (-7.4f, -13.2f, -9f) : (-5f, -9.2f, -7.8f),
            "worried" => (-10.8f, -10.4f, -6.6f),
            "merry" or "singing" => (-8.6f, -13f, -8f),
            "dreamy" => (-8.8f, -11.6f, -6.6f),
            _ => (-7.2f, -11f, -7.6f),
        };
        float thick = person.Age == 0 ? 1.6f : (person.IsWoman ? 1.9f : 3) - person.Quirk * 0.5f + (person.Age == 3 ? 0.7f : 0);
        if (person.IsWoman)
            (inner, arch, outer) = (inner - 0.6f, arch - 0.8f + person.Quirk, outer - 0.6f);
        // Full towards the nose, thin at the temple; those of the old stick out.
        SKPoint end = On(side * (person.Age == 3 ? 16 : 15), outer - (person.Age == 3 ? 0.8f : 0)), start = On(side * 3.2f, inner);
        using var brow = Curves.Closed(
            start, start, On(side * 6, (inner + arch) / 2 - 0.5f), On(side * 10.4f, arch), end, end, On(side * 10, arch + thick * 1.1f), On(side * 6.4f, (inner + arch) / 2 + thick * 1.3f), On(side * 3.8f, inner + thick * 1.1f), On(side * 3.8f, inner + thick * 1.1f));
        using var hair = Brush.Solid(person.Hair.Mix(SKColor.Parse("1A0C1E"), person.Age == 3 ? 0.12f : 0.5f));
        canvas.DrawPath(brow, hair);
    }

    private void DrawNostrils(SKCanvas canvas)
    {
        float wide = person.Nose == "broad" ? 4.6f : 3.2f, low = person.Nose == "snub" ? 8.6f : person.Nose == "hooked" ? 12 : 10.6f;
        float x = On(0, 0).X + turn * 2.6f;
        using var line = Brush.Solid(skin.Mix(SKColor.Parse("3A1024"), 0.75f)).Line(0.95f);
        using (var under = Curves.Open(new(x - wide, low - 1.8f), new(x - wide * 0.9f, low + 0.4f), new(x - 0.8f, low - 0.3f), new(x + wide * 0.3f, low + 1), new(x + wide * 0.8f, low - 0.4f)))
            canvas.DrawPath(under, line);
        // A mask or a helmet lies over the bridge.
        if (turn < 0.4f || person.Has("mask") || person.Hat == "helm")
            return;
        using var side = Curves.Open(new(x + 0.2f, -3.4f), new(x + (person.Nose == "hooked" ? 3.4f : 1), 2), new(x + wide * 1.25f, low - 3.5f), new(x + wide * 0.8f, low - 0.4f));
        canvas.DrawPath(side, line);
    }

    private void DrawMouth(SKCanvas canvas)
    {
        float y = person.Age == 0 ? 17 : person.Nose == "hooked" ? 18.6f : 17.8f, wide = (person.Age == 0 ? 5.2f : person.IsWoman ? 6 : 6.8f) + person.Quirk * 0.7f;
        float up = person.Mood switch { "merry" => 2.4f, "singing" => 1, "sly" => 1, "dreamy" => 1.1f, "stern" => -1.3f, "worried" => -1.6f, _ => 0.5f };
        // Half a smile goes up on one side only.
        float aslant = person.Mood == "sly" ? 0.9f : 0;
        SKPoint left = On(-wide, y - up + aslant), right = On(wide, y - up - aslant), middle = new(On(0, y).X + turn * 1.2f, y + up * 0.8f);
        bool hasLips = person.IsWoman && person.Age > 0;
        var lips = hasLips
            ? SKColor.Parse("B93A40").Mix(skin, person.Has("painted") ? 0.02f : person.Age == 3 ? 0.5f : 0.26f + person.Quirk * 0.12f)
            : skin.Mix(SKColor.Parse("B04A44"), 0.34f);
        if (person.Mood == "singing" || person.Mood == "merry" && (!person.IsWoman || person.Quirk >= 0))
            DrawOpenMouth(canvas, left, right, middle, y + (person.Mood == "singing" ? 7.5f : person.IsWoman ? 4.6f : 5.2f), hasLips ? lips : null);
        else
            DrawLips(canvas, left, right, middle, y, lips, hasLips);
        if (person.Has("fangs"))
            DrawFangs(canvas, middle.X, y, wide);
        // Below the lower lip.
        if (person.Beard is "shaven" or "moustache" && person.Mood is not ("singing" or "merry"))
            using (var shade = Brush.Solid(skin.Mix(Shade, 0.42f)).Line(0.9f))
            using (var hollow = Curves.Open(new(middle.X - 2.6f, y + 5), new(middle.X, y + 5.8f), new(middle.X + 2.4f, y + 5)))
                canvas.DrawPath(hollow, shade);
    }

    /// <summary>An upper lip with a bow, in the shade, and a lower one with light on it.</summary>
    private static void DrawLips(SKCanvas canvas, SKPoint left, SKPoint right, SKPoint middle, float y, SKColor colour, bool isFull)
    {
        float x = middle.X, full = isFull ? 1 : 0.62f;
        using (var above = Curves.Closed(left, left, new(x - 2.8f, y - 2.9f * full), new(x, y - 1.3f * full), new(x + 2.8f, y - 2.9f * full), right, right, new(x, middle.Y + 0.8f)))
        using (var shade = Brush.Solid(colour.Mix(Ink, isFull ? 0.24f : 0.1f)))
            canvas.DrawPath(above, shade);
        using (var below = Curves.Closed(left, left, new(x - 3, y + 4.4f * full), new(x + 2.8f, y + 4.4f * full), right, right, new(x, middle.Y + 0.5f)))
        using (var fill = Brush.Down(y, y + 4, colour, colour.Mix(SKColors.White, 0.24f)))
            canvas.DrawPath(below, fill);
        if (isFull)
            using (var gleam = Brush.Solid(SKColors.White.Fade(0.45f)))
                canvas.DrawOval(x - 0.9f, y + 2.1f, 1.5f, 0.6f, gleam);
        using var between = Curves.Open(left, new(x - 1.5f, middle.Y + 0.4f), new(x, middle.Y), new(x + 1.5f, middle.Y + 0.4f), right);
        using var line = Brush.Solid(Ink).Line(isFull ? 1 : 1.4f);
        canvas.DrawPath(between, line);
    }

    /// <param name="lips">Their colour, if they stand out.</param>
    private static void DrawOpenMouth(SKCanvas canvas, SKPoint left, SKPoint right, SKPoint middle, float low, SKColor? lips)
    {
        float wide = (right.X - left.X) / 2, deep = low - left.Y;
        using var mouth = Curves.Closed(left, left, new(middle.X, left.Y + 0.8f), right, right, new(middle.X + wide * 0.7f, low - deep * 0.12f), new(middle.X, low), new(middle.X - wide * 0.7f, low - deep * 0.12f));
        if (lips is { } colour)
            using (var rim = Brush.Solid(colour).Line(3))
                canvas.DrawPath(mouth, rim);
        using (var dark = Brush.Solid(Ink))
            canvas.DrawPath(mouth, dark);
        canvas.Save();
        canvas.ClipPath(mouth, antialias: true);
        using (var teeth = Brush.Solid(SKColor.Parse("FFF6E8")))
            canvas.DrawRect(left.X, left.Y - 2, right.X - left.X, 2.2f + deep * 0.3f, teeth);
        using (var tongue = Brush.Solid(SKColor.Parse("C8504E")))
            canvas.DrawOval(middle.X, low, wide * 0.6f, deep * 0.3f, tongue);
        canvas.Restore();
        using var edge = Brush.Solid(Ink).Line(0.9f);
        canvas.DrawPath(mouth, edge);
    }

    private static void DrawFangs(SKCanvas canvas, float middle, float y, float wide)
    {
        using var rim = Brush.Solid(Ink).Line(1.3f);
        using var tooth = Brush.Solid(SKColors.White);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            float x = middle + side * wide * 0.55f;
            using var fang = Polygon.Of([new(x - 1.7f, y - 0.4f), new(x + 1.7f, y - 0.4f), new(x, y + 5.4f)]);
            canvas.DrawPath(fang, rim);
            canvas.DrawPath(fang, tooth);
        }
    }

    /// <summary>Lines that years draw, and freckles that they take away.</summary>
    private void DrawYears(SKCanvas canvas)
    {
        using var line = Brush.Solid(skin.Mix(Shade, 0.55f)).Line(0.75f);
        if (person.Age >= (person.IsWoman ? 3 : 2))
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

        if (!person.Has("freckles"))
            return;
        using var dot = Brush.Solid(skin.Mix(SKColor.Parse("8A3A1A"), 0.6f));
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            for (int i = 0; i < 5; i++)
                canvas.DrawCircle(On(side * (6.5f + i * 1.9f), 7 + i % 2 * 2.1f), 0.6f, dot);
    }
}
