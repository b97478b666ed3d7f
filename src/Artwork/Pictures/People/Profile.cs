using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;
using static Artwork.Pictures.People.FaceColours;

namespace Artwork.Pictures.People;

/// <summary>A head seen from its side, in the measures of <see cref="Head"/>: its face ends at the right, with the nose beyond.</summary>
internal sealed class Profile(Person person)
{
    private readonly SKColor skin = person.Skin;

    /// <summary>Its eye and brow lie this much higher or lower on the old and the young.</summary>
    private readonly float level = person.Age == 0 ? 1.5f : -1;

    /// <summary>How far the corner of the mouth is drawn up.</summary>
    private readonly float smile = person.Mood switch
    {
        "merry" => 2.4f,
        "singing" or "sly" or "dreamy" => 1.2f,
        "stern" => -1.4f,
        "worried" => -1.8f,
        _ => 0.4f,
    };

    /// <summary>How far the mouth is open.</summary>
    private readonly float gape = person.Mood switch { "singing" => 4, "merry" => 1.4f, _ => 0 };

    public void AddFace(Layers layers)
    {
        layers.Add(Outline(), skin);
        // The jaw lies in the shade, and so does what is below the hair.
        layers.Tint(Curves.Closed(new(-10, 13), new(-2, 19), new(9, 26), new(18, 29), new(17, 38), new(-12, 34)), skin.Mix(Shade, 0.24f));
        layers.Tint(Curves.Closed(new(3, -9), new(11, -19), new(24, -25), new(20, -34), new(-20, -34), new(-20, 6), new(-6, 8)),
            skin.Mix(Shade, 0.14f));
        layers.Bloom(new(14, level - 1), 9, 8.5f, skin.Mix(Shade, 0.3f).Fade(0.5f));
        bool isRosy = person.IsWoman || person.Age is 0 or 3 || person.Stature.Flesh == 2;
        layers.Bloom(new(8, 10), 8, 6, skin.Mix(Cheeks, 0.42f).Fade(isRosy ? 0.62f : 0.3f));
        layers.Bloom(new(17.6f, 23), 4, 2.4f, skin.Mix(Shade, 0.4f).Fade(0.7f));
        if (!person.IsWoman && person.Age > 0 && person.Beard == "shaven")
            layers.Bloom(new(10, 23), 14, 10, skin.Mix(person.Hair, 0.4f).Fade(0.5f));
        if (!person.Has("pointed"))
        {
            layers.Add(Curves.Closed(new(-7, -5), new(0, -6), new(1.6f, 0), new(-1.4f, 6), new(-3, 10), new(-7, 7)),
                skin.Mix(Ears, 0.14f));
            layers.Cut(Curves.Open(new(-5, -2), new(-1.4f, -3), new(-1, 1), new(-3.6f, 4.6f)), 0.8f, skin.Mix(Shade, 0.6f));
            return;
        }

        AddPointedEar(layers, skin);
    }

    public static void AddPointedEar(Layers layers, SKColor skin)
    {
        layers.Add(Curves.Closed(new(0, 7), new(2, -2), new(-10, -12), new(-30, -19), new(-30, -19), new(-20, -6), new(-9, 3)),
            skin.Mix(Ears, 0.14f));
        layers.Cut(Curves.Open(new(-2, 3), new(-8, -5), new(-20, -13)), 0.9f, skin.Mix(Shade, 0.6f));
    }

    public void DrawFeatures(SKCanvas canvas, Action<SKCanvas> uncoverHat)
    {
        DrawEye(canvas);
        canvas.SaveLayer(new SKRect(-30, -30, 40, 10), null);
        DrawBrow(canvas);
        uncoverHat(canvas);
        canvas.Restore();
        DrawMouth(canvas);
        using var line = Brush.Solid(skin.Mix(SKColor.Parse("3A1024"), 0.75f)).Line(0.95f);
        float low = Tip.Y + 2;
        using (var wing = Curves.Open(new(20.6f, low - 3.4f), new(18.8f, low - 1.8f), new(19.2f, low + 0.7f), new(20.8f, low + 0.9f)))
            canvas.DrawPath(wing, line);
        using (var nostril = Curves.Open(new(20.8f, low + 0.9f), new(22.6f, low - 0.2f), new(24, low + 0.4f)))
            canvas.DrawPath(nostril, line);
        using var faint = Brush.Solid(skin.Mix(Shade, 0.55f)).Line(0.75f);
        if (person.Age >= (person.IsWoman ? 3 : 2))
        {
            using (var fold = Curves.Open(new(17.4f, low + 0.4f), new(13.6f, 14), new(13.4f, 19)))
                canvas.DrawPath(fold, faint);
        }

        if (person.Age == 3)
        {
            using var bag = Curves.Open(new(8.6f, 2.6f), new(12, 4.6f), new(15.6f, 3));
            canvas.DrawPath(bag, faint);
            canvas.DrawLine(7, -1, 4.4f, -2.4f, faint);
            canvas.DrawLine(7, 0.8f, 4.4f, 1.4f, faint);
        }

        using var gold = Brush.Solid(Earring).Line(1.3f);
        foreach (var wire in new[] { line, gold })
        {
            if (person.Has("earrings"))
                canvas.DrawCircle(-3.4f, 13, 3, wire);
            if (!person.Has("glasses"))
                continue;
            canvas.DrawOval(16.8f, level + 0.8f, 3.6f, 5.8f, wire);
            canvas.DrawLine(13.2f, level, 0, level - 1.4f, wire);
        }
    }

    /// <summary>Of the nose. A hooked one would be a caricature from here, so it is straight.</summary>
    private SKPoint Tip => person.Nose switch
    {
        "snub" => new(person.Age == 0 ? 25.4f : 26.4f, person.Age == 0 ? 6.4f : 5.6f),
        "broad" => new(29, 8.6f),
        _ => person.IsWoman ? new(26.8f, 6.8f) : new(29, 8.4f),
    };

    private SKPath Outline()
    {
        var tip = Tip;
        bool isSoft = person.IsWoman || person.Age == 0;
        float bridge = person.Nose == "snub" ? 19.6f : isSoft ? 21 : 24;
        float brow = isSoft ? 21.4f : 22.6f, lip = isSoft ? 23 : 22.2f;
        float chin = (isSoft ? 20 : 22.4f) + person.Quirk, low = isSoft ? 28.6f : 31.4f;
        return Curves.Closed(
            new(-14, -30), new(8, -31), new(19, -28), new(brow, -17), new(brow, -9), new(brow - 3.6f, -4), new(bridge, 1),
            new(tip.X, tip.Y - 2.2f), new(tip.X, tip.Y + 1.4f), new(tip.X - 3.4f, tip.Y + 3.8f), new(20.2f, 12),
            new(21, 13.6f), new(lip, 15.6f), new(lip - 0.4f, 17.2f), new(20 - gape * 0.6f, 17.6f + gape * 0.3f),
            new(lip - 1.4f - gape * 0.3f, 19 + gape),
            new(lip - 2f - gape * 0.3f, 20.6f + gape), new(18.8f, 22.4f + gape),
            new(chin + 1 - gape * 0.3f, 24.6f + gape), new(chin - gape * 0.3f, low + gape * 0.8f), new(12, low + 1.2f + gape * 0.6f), new(5, 27.4f),
            new(-5, 21.6f), new(-9, 12), new(-20, 12), new(-25, -8));
    }

    private void DrawEye(SKCanvas canvas)
    {
        float size = (person.Age == 0 ? 1.12f : person.IsWoman ? 1.04f : 0.9f) * person.Gaze switch { "large" => 1.1f, "hooded" => 0.92f, _ => 1 };
        var (upper, lower) = person.Mood switch
        {
            "merry" => (0.95f, 0.62f),
            "stern" or "sly" => (0.72f, 0.74f),
            "dreamy" => (0.74f, 0.9f),
            "worried" => (1.06f, 0.95f),
            _ => (0.9f, 0.86f),
        };
        // The ball bulges towards the face's edge.
        SKPoint
            back = new(16.8f - 9.6f * size, level + (person.Gaze == "slanted" ? -0.6f : 0.6f)),
            top = new(16.2f, level - 5 * size * upper), foot = new(15.6f, level + 4.2f * size * lower);
        SKPoint over = new(back.X + 3.2f, top.Y - 2.2f * upper), under = new(back.X + 4, foot.Y + 0.8f), bulge = new(18.6f, level - 0.6f);
        SKPoint crease = new(over.X - 0.6f, over.Y - 2), front = new(top.X + 0.8f, top.Y - 1.8f);
        using (var lid = Path(back, (crease, front), (top, top)))
        using (var fill = Brush.Solid(person.Has("painted") ? skin.Mix(LidPaint, 0.42f) : skin.Mix(Shade, 0.13f)))
            canvas.DrawPath(lid, fill);
        using (var fold = Curves.Open(Limb.Towards(back, crease, 0.5f), crease, front))
        using (var edge = Brush.Solid(skin.Mix(Shade, 0.42f)).Line(0.7f))
            canvas.DrawPath(fold, edge);
        using var white = Path(back, (over, top), (bulge, foot), (under, back));
        using (var ball = Brush.Down(top.Y, foot.Y, EyeShade, EyeWhite, EyeWhite))
            canvas.DrawPath(white, ball);
        canvas.Save();
        canvas.ClipPath(white, antialias: true);
        var middle = new SKPoint(15.2f, level - 0.5f);
        using (var rim = Brush.Solid(person.Eyes.Mix(Lashes, 0.72f)))
            canvas.DrawOval(middle, new(2.9f * size, 4.5f * size), rim);
        using (var iris = Brush.Down(top.Y, foot.Y, person.Eyes.Mix(Lashes, 0.4f), person.Eyes, person.Eyes.Mix(SKColors.White, 0.5f)))
            canvas.DrawOval(middle, new(2.3f * size, 3.8f * size), iris);
        using (var pupil = Brush.Solid(Lashes))
            canvas.DrawOval(middle.X + 0.4f, middle.Y, 1.2f * size, 2.2f * size, pupil);
        using (var gleam = Brush.Solid(SKColors.White))
            canvas.DrawOval(middle.X - 0.9f, middle.Y - 1.7f * size, 0.8f * size, 1.1f * size, gleam);
        canvas.Restore();

        float flick = person.IsWoman ? 2.4f : 0.6f;
        using (var lashes = Path(back, (new(over.X, over.Y - 1), new(top.X + flick, top.Y - 0.4f - flick * 0.4f)),
            (top, new(top.X, top.Y + 0.5f)), (over, back)))
        using (var ink = Brush.Solid(Lashes).Line(0.5f))
        {
            ink.Style = SKPaintStyle.StrokeAndFill;
            canvas.DrawPath(lashes, ink);
        }

        if (person.Has("painted"))
        {
            using (var paint = Brush.Solid(Lashes).Line(1.1f))
                canvas.DrawLine(back.X, back.Y, back.X - 2.6f, back.Y - 1.3f, paint);
        }

        using var below = Curves.Open(back, under, foot);
        using var line = Brush.Solid(skin.Mix(Shade, 0.6f)).Line(0.6f);
        canvas.DrawPath(below, line);

        static SKPath Path(SKPoint from, params ReadOnlySpan<(SKPoint Over, SKPoint To)> curves)
        {
            using var path = new SKPathBuilder();
            path.MoveTo(from);
            foreach (var (over, to) in curves)
                path.QuadTo(over, to);
            path.Close();
            return path.Detach();
        }
    }

    private void DrawBrow(SKCanvas canvas)
    {
        var (inner, arch, outer) = person.Mood switch
        {
            "stern" => (-7, -12, -11.4f),
            "worried" => (-14, -13, -9f),
            "merry" or "singing" or "sly" => (-11.4f, -15.6f, -11f),
            _ => (-10, -13.6f, -10f),
        };
        float thick = person.IsWoman ? 2 : 3.2f, end = person.Age == 3 ? 4.4f : 5.8f;
        using var brow = Curves.Closed(new(20, inner), new(20, inner), new(13.6f, arch), new(end, outer), new(end, outer),
            new(13.4f, arch + thick), new(19.4f, inner + thick), new(19.4f, inner + thick));
        using var hair = Brush.Solid(person.Hair.Mix(Brows, person.Age == 3 ? 0.12f : 0.46f));
        canvas.DrawPath(brow, hair);
    }

    private void DrawMouth(SKCanvas canvas)
    {
        SKPoint corner = new(13.6f - smile * 0.3f, 17.4f - smile + gape * 0.3f),
            upper = new(21.6f, 17.5f), lower = new(21.2f - gape * 0.2f, 18.2f + gape);
        canvas.Save();
        using var face = Outline();
        canvas.ClipPath(face, antialias: true);
        if (person.IsWoman && person.Age > 0)
        {
            var lips = skin.Mix(Lips, person.Has("painted") ? 0.85f : 0.5f);
            using (var above = Curves.Closed(corner, corner, new(20, 14.6f), new(26, 14.8f), new(26, 17.6f), upper, new(18, 17.4f)))
            using (var dark = Brush.Solid(lips.Mix(MouthLine, 0.2f)))
                canvas.DrawPath(above, dark);
            using var below = Curves.Closed(corner, corner, new(18, 17.6f + gape * 0.7f), lower, new(26, lower.Y), new(25, lower.Y + 3.6f),
                new(19.4f, lower.Y + 3));
            using var light = Brush.Solid(lips);
            canvas.DrawPath(below, light);
        }

        if (gape > 0)
        {
            using (var gap = Curves.Closed(corner, corner, upper, upper, new(20, 18.4f + gape * 0.4f), lower, lower, new(17.4f, 18 + gape * 0.8f)))
            using (var dark = Brush.Solid(MouthLine))
                canvas.DrawPath(gap, dark);
        }

        canvas.Restore();
        using var line = Brush.Solid(MouthLine).Line(1.2f);
        using var mouth = Curves.Open(upper, new(18, 17.6f), corner);
        canvas.DrawPath(mouth, line);
        if (!person.Has("fangs"))
            return;
        using var fang = Polygon.Of([new(18.6f, 17), new(21.2f, 17), new(20.2f, 21.6f)]);
        using var tooth = Brush.Solid(SKColors.White);
        canvas.DrawPath(fang, line);
        canvas.DrawPath(fang, tooth);
    }
}
