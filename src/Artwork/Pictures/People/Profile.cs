using SkiaSharp;
using static Artwork.Pictures.People.Palette;

namespace Artwork.Pictures.People;

/// <summary>A head seen from its side, in the measures of <see cref="Head"/>: its face ends at the right, with the nose beyond.</summary>
internal sealed class Profile(Person person)
{
    private static readonly SKColor Lashes = SKColor.Parse("24121F"), Ink = SKColor.Parse("3E0F20");

    private readonly SKColor skin = person.Skin;

    /// <summary>Its eye and brow lie that much higher or lower on the old and the young.</summary>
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
        // The jaw and the side of the nose lie in the shade, and so does what is below the hair.
        layers.Tint(Curves.Closed(new(-10, 12), new(-2, 18), new(10, 25), new(19, 27), new(17, 36), new(-12, 32)), skin.Mix(Shade, 0.26f));
        layers.Tint(Curves.Closed(new(2, -8), new(10, -18), new(24, -24), new(20, -34), new(-20, -34), new(-20, 6), new(-6, 8)),
            skin.Mix(Shade, 0.16f));
        layers.Tint(Curves.Closed(new(16.4f, -6), new(19.4f, -3.5f), new(18.6f, 4), new(16, 2.4f)), skin.Mix(Shade, 0.22f));
        var blush = skin.Mix(SKColor.Parse("DC4A40"), 0.17f).Fade(person.IsWoman || person.Stature.Flesh == 2 ? 0.5f : 0.2f);
        layers.Tint(Curves.Closed(new(4, 8), new(10, 3.6f), new(16, 6), new(12, 13)), blush);
        layers.Tint(Curves.Closed(new(6.5f, 8), new(10.6f, 5.4f), new(14, 7), new(11, 11)), blush);
        if (!person.IsWoman && person.Age > 0 && person.Beard == "shaven")
            layers.Tint(Curves.Closed(new(-8, 10), new(6, 15), new(17, 12), new(26, 14), new(24, 34), new(-8, 32)), skin.Mix(person.Hair, 0.15f));
        layers.Dent(Curves.Closed(new(8, -5), new(15, -7), new(18, -2), new(13, 3), new(8, 1)), 0.5f);
        layers.Dent(Curves.Closed(new(14, 9), new(17.5f, 12), new(14, 19), new(11.5f, 17)), 0.4f);
        if (!person.Has("pointed"))
        {
            layers.Add(Curves.Closed(new(-7, -5), new(0, -6), new(1.6f, 0), new(-1.4f, 6), new(-3, 10), new(-7, 7)),
                skin.Mix(SKColor.Parse("C04838"), 0.14f));
            layers.Cut(Curves.Open(new(-5, -2), new(-1.4f, -3), new(-1, 1), new(-3.6f, 4.6f)), 0.8f, skin.Mix(Shade, 0.6f));
            return;
        }

        layers.Add(Curves.Closed(new(0, 7), new(2, -2), new(-10, -12), new(-30, -19), new(-30, -19), new(-20, -6), new(-9, 3)),
            skin.Mix(SKColor.Parse("C04838"), 0.14f));
        layers.Cut(Curves.Open(new(-2, 3), new(-8, -5), new(-20, -13)), 0.9f, skin.Mix(Shade, 0.6f));
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        DrawEye(canvas);
        DrawBrow(canvas);
        DrawMouth(canvas);
        using var line = Brush.Solid(skin.Mix(SKColor.Parse("3A1024"), 0.75f)).Line(0.95f);
        float low = Tip.Y + 2;
        using (var wing = Curves.Open(new(20.6f, low - 4.6f), new(18.2f, low - 2.6f), new(18.6f, low + 0.8f), new(20.8f, low + 1)))
            canvas.DrawPath(wing, line);
        using (var nostril = Curves.Open(new(20.8f, low + 0.9f), new(22.6f, low - 0.2f), new(24, low + 0.4f)))
            canvas.DrawPath(nostril, line);
        using var faint = Brush.Solid(skin.Mix(Shade, 0.55f)).Line(0.75f);
        if (person.Age >= (person.IsWoman ? 3 : 2))
            using (var fold = Curves.Open(new(17.4f, low + 0.4f), new(13.6f, 14), new(13.4f, 19)))
                canvas.DrawPath(fold, faint);
        if (person.Age == 3)
        {
            using var bag = Curves.Open(new(8.6f, 2.6f), new(12, 4.6f), new(15.6f, 3));
            canvas.DrawPath(bag, faint);
            canvas.DrawLine(7, -1, 4.4f, -2.4f, faint);
            canvas.DrawLine(7, 0.8f, 4.4f, 1.4f, faint);
        }

        using var gold = Brush.Solid(SKColor.Parse("F5C84C")).Line(1.3f);
        foreach (var wire in (SKPaint[])[line, gold])
        {
            if (person.Has("earrings"))
                canvas.DrawCircle(-3.4f, 13, 3, wire);
            if (!person.Has("glasses"))
                continue;
            canvas.DrawOval(16.8f, level + 0.8f, 3.6f, 5.8f, wire);
            canvas.DrawLine(13.2f, level, 0, level - 1.4f, wire);
        }
    }

    /// <summary>Of the nose.</summary>
    private SKPoint Tip => person.Nose switch
    {
        "snub" => new(26.4f, 5),
        "hooked" => new(29.5f, 10),
        "broad" => new(28.6f, 8),
        _ => person.IsWoman ? new(26.4f, 6.2f) : new(28.4f, 7.4f),
    };

    private SKPath Outline()
    {
        var tip = Tip;
        float bridge = person.Nose switch { "snub" => 20.4f, "hooked" => 27.4f, _ => person.IsWoman ? 21.6f : 23.4f };
        float brow = person.IsWoman || person.Age == 0 ? 20 : 21.6f;
        float chin = (person.IsWoman ? 19.4f : 21) + person.Quirk, low = person.IsWoman || person.Age == 0 ? 28.5f : 31;
        return Curves.Closed(
            new(-14, -30), new(8, -31), new(19, -26), new(brow - 0.4f, -14), new(brow, -8.4f), new(brow - 2.4f, -4.8f), new(bridge, 0.4f), tip, tip,
            new(tip.X - 2.6f, tip.Y + 4), new(20.6f, 11.8f),
            new(20.4f, 14), new(24, 15.4f), new(22.6f, 17.4f), new(19.8f - gape, 17.8f + gape * 0.3f), new(22.8f - gape * 0.2f, 19.4f + gape),
            new(21.8f - gape * 0.2f, 21.6f + gape), new(18.6f, 22.4f + gape),
            new(chin + 1.4f - gape * 0.3f, 24.6f + gape), new(chin - gape * 0.3f, low + gape * 0.8f), new(13, low + 1.4f + gape * 0.6f), new(6, 28),
            new(-5, 22), new(-9, 12), new(-20, 12), new(-25, -8));
    }

    private void DrawEye(SKCanvas canvas)
    {
        float size = person.Age == 0 ? 1.4f : person.IsWoman ? 1.32f : 1.15f;
        float open = person.Mood switch { "merry" or "stern" or "sly" or "dreamy" => 0.8f, "worried" => 1.1f, _ => 0.95f } * size;
        SKPoint corner = new(16.6f - 7.4f * size, level + 0.6f), top = new(16.4f, level - 3.4f * open), foot = new(15.8f, level + 2 * open);
        using var shape = new SKPathBuilder();
        shape.MoveTo(corner);
        shape.QuadTo(new(corner.X + 3.4f, top.Y - 1.2f), top);
        shape.QuadTo(new(17.8f, level - 0.6f), foot);
        shape.QuadTo(new(corner.X + 3.4f, foot.Y + 0.6f), corner);
        using var white = shape.Detach();
        using (var ball = Brush.Down(top.Y, foot.Y, SKColor.Parse("C9BCCB"), SKColor.Parse("FFFCF6")))
            canvas.DrawPath(white, ball);
        canvas.Save();
        canvas.ClipPath(white, antialias: true);
        using (var iris = Brush.Down(top.Y, foot.Y, person.Eyes.Mix(SKColors.Black, 0.5f), person.Eyes, person.Eyes.Mix(SKColors.White, 0.35f)))
            canvas.DrawOval(15.4f, level - 0.7f, 1.9f * size, 2.9f * size, iris);
        using (var pupil = Brush.Solid(Lashes))
            canvas.DrawOval(16, level - 0.7f, 0.9f * size, 1.5f * size, pupil);
        canvas.Restore();
        using (var gleam = Brush.Solid(SKColors.White))
            canvas.DrawCircle(14.9f, level - 1.8f, 0.7f * size, gleam);
        using (var lid = Curves.Open(corner, new(corner.X + 3.4f, top.Y - 1.2f), new(top.X + 0.4f, top.Y - 0.2f)))
        using (var lash = Brush.Solid(Lashes).Line(person.IsWoman ? 2 : 1.5f))
            canvas.DrawPath(lid, lash);
        if (person.IsWoman)
            using (var lash = Brush.Solid(Lashes).Line(1.2f))
                canvas.DrawLine(top.X, top.Y - 0.2f, top.X + 2.6f, top.Y - 1.8f, lash);
        if (person.Has("painted"))
            using (var paint = Brush.Solid(Lashes).Line(1.3f))
                canvas.DrawLine(corner.X, corner.Y, corner.X - 4, corner.Y - 1.2f, paint);
        using var fold = Curves.Open(new(corner.X + 0.6f, top.Y - 0.6f), new(corner.X + 3.6f, top.Y - 3), new(top.X, top.Y - 2));
        using var line = Brush.Solid(skin.Mix(Shade, 0.45f)).Line(0.8f);
        canvas.DrawPath(fold, line);
    }

    private void DrawBrow(SKCanvas canvas)
    {
        var (inner, arch, outer) = person.Mood switch
        {
            "stern" => (-5.4f, -9.6f, -9f),
            "worried" => (-11.4f, -11f, -7f),
            "merry" or "singing" or "sly" => (-9, -13.4f, -8.6f),
            _ => (-8, -11.6f, -8f),
        };
        float thick = person.IsWoman ? 1.8f : 3, end = person.Age == 3 ? 5 : 6.4f;
        using var brow = Curves.Closed(new(19.6f, inner), new(19.6f, inner), new(13.6f, arch), new(end, outer), new(end, outer),
            new(13.4f, arch + thick), new(19, inner + thick), new(19, inner + thick));
        using var hair = Brush.Solid(person.Hair.Mix(SKColor.Parse("1A0C1E"), person.Age == 3 ? 0.12f : 0.5f));
        canvas.DrawPath(brow, hair);
    }

    private void DrawMouth(SKCanvas canvas)
    {
        SKPoint corner = new(14.4f, 17.6f - smile + gape * 0.3f), upper = new(21.6f, 17.5f), lower = new(21.2f - gape * 0.2f, 18.2f + gape);
        canvas.Save();
        using var face = Outline();
        canvas.ClipPath(face, antialias: true);
        if (person.IsWoman && person.Age > 0)
        {
            var lips = SKColor.Parse("B93A40").Mix(skin, person.Has("painted") ? 0.02f : 0.26f);
            using (var above = Curves.Closed(corner, corner, new(20, 14.6f), new(26, 14.8f), new(26, 17.6f), upper, new(18, 17.4f)))
            using (var dark = Brush.Solid(lips.Mix(Ink, 0.2f)))
                canvas.DrawPath(above, dark);
            using var below = Curves.Closed(corner, corner, new(18, 17.6f + gape * 0.7f), lower, new(26, lower.Y), new(25, lower.Y + 3.6f),
                new(19.4f, lower.Y + 3));
            using var light = Brush.Solid(lips);
            canvas.DrawPath(below, light);
        }

        if (gape > 0)
            using (var gap = Curves.Closed(corner, corner, upper, upper, new(20, 18.4f + gape * 0.4f), lower, lower, new(17.4f, 18 + gape * 0.8f)))
            using (var dark = Brush.Solid(Ink))
                canvas.DrawPath(gap, dark);
        canvas.Restore();
        using var line = Brush.Solid(Ink).Line(1.2f);
        using var mouth = Curves.Open(upper, new(18, 17.6f), corner);
        canvas.DrawPath(mouth, line);
        if (!person.Has("fangs"))
            return;
        using var fang = Polygon.Of([new(17.4f, 17), new(20, 17), new(18.8f, 22)]);
        using var tooth = Brush.Solid(SKColors.White);
        canvas.DrawPath(fang, line);
        canvas.DrawPath(fang, tooth);
    }
}
