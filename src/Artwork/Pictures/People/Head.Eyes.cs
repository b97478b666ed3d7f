using Artwork.Pictures.People.Surroundings;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;
using static Artwork.Pictures.People.FaceColours;

namespace Artwork.Pictures.People;

/// <summary>Eyes and brows, which show most of a mood.</summary>
internal partial class Head
{
    /// <summary>From the middle of the face to that of an eye.</summary>
    private const float Apart = 9.2f;

    /// <summary>The height of both eyes, which are in the middle of the head, and lower in children.</summary>
    private float Level => person.Age == 0 ? 2.2f : 0.6f;

    /// <summary>Half the width and height of an open eye.</summary>
    private (float Wide, float High) SizeOfEye
    {
        get
        {
            var (wide, high) = person.Age == 0 ? (5.6f, 5.3f) : person.IsWoman ? (6f, 5.7f) : (5.3f, 4.7f);
            float years = person.Age == 3 ? 0.88f : 1;
            return person.Gaze switch
            {
                "large" => (wide * 1.06f * years, high * 1.12f * years),
                "hooded" => (wide * years, high * 0.9f * years),
                "slanted" => (wide * 1.04f * years, high * 0.9f * years),
                _ => (wide * years, high * years),
            };
        }
    }

    /// <summary>How far the lids are open above and below, as shares of the eye's height, and how much lower the upper one is at the nose.</summary>
    private (float Upper, float Lower, float Frown) Lids => person.Mood switch
    {
        "merry" => (0.86f, 0.62f, 0),
        "stern" => (0.72f, 0.72f, 2.4f),
        "furious" => (0.9f, 0.7f, 3.6f),
        "sly" => (0.66f, 0.72f, 0.3f),
        "dreamy" => (0.72f, 0.95f, -0.4f),
        "worried" => (0.95f, 0.9f, -1),
        _ => (0.88f, 0.86f, 0),
    };

    private void DrawEye(SKCanvas canvas, float side)
    {
        if (person.Has("asleep"))
        {
            DrawClosedEye(canvas, side);
            return;
        }

        var (wide, high) = SizeOfEye;
        var (upper, lower, frown) = Lids;
        float y = Level, tilt = person.Gaze switch { "slanted" => 1.7f, "hooded" => -0.4f, _ => 0.5f };
        if (person.Gaze == "hooded")
            upper *= 0.88f;
        SKPoint inner = On(side * (Apart - wide), y + 1.1f), outer = On(side * (Apart + wide), y - tilt);
        float across = outer.X - inner.X;
        SKPoint Above(float share, float rise) => new(inner.X + across * share, y - high * 1.32f * rise - tilt * share * 0.6f);
        SKPoint crestIn = Above(0.14f, upper), crestOut = Above(0.84f, upper);
        crestIn.Y += frown;
        SKPoint lowOut = new(inner.X + across * 0.86f, y + high * 1.12f * lower), lowIn = new(inner.X + across * 0.26f, y + high * 1.18f * lower);

        DrawLid(canvas, inner, outer, Above(0.12f, 1.08f), Above(0.86f, 1.12f));
        using var shape = new SKPathBuilder();
        shape.MoveTo(inner);
        shape.CubicTo(crestIn, crestOut, outer);
        shape.CubicTo(lowOut, lowIn, inner);
        using var white = shape.Detach();
        using (var ball = Brush.Down(y - high, y + high * 0.4f, EyeShade, EyeWhite))
            canvas.DrawPath(white, ball);
        canvas.Save();
        canvas.ClipPath(white, antialias: true);
        DrawIris(canvas, side, y, MathF.Min(wide * 0.84f, high * 0.96f));
        using (var above = new SKPathBuilder())
        {
            // The lid throws a shadow on the ball.
            above.MoveTo(inner.X, inner.Y - 1);
            above.CubicTo(new(crestIn.X, crestIn.Y + 1.7f), new(crestOut.X, crestOut.Y + 1.7f), outer);
            above.LineTo(outer.X, y - high * 2);
            above.LineTo(inner.X, y - high * 2);
            using var band = above.Detach();
            using var dim = Brush.Solid(Lashes.Fade(0.34f));
            canvas.DrawPath(band, dim);
        }

        canvas.Restore();
        DrawLashes(canvas, side, inner, outer, crestIn, crestOut);
        using var below = Curves.Open(Limb.Towards(lowIn, lowOut, 0.3f) - new SKPoint(0, high * 0.28f * lower),
            new(lowOut.X, lowOut.Y - high * 0.22f * lower), outer);
        using var line = Brush.Solid(skin.Mix(Shade, 0.6f)).Line(person.IsWoman ? 0.6f : 0.75f);
        canvas.DrawPath(below, line);
    }

    private void DrawClosedEye(SKCanvas canvas, float side)
    {
        var (wide, high) = SizeOfEye;
        SKPoint inner = On(side * (Apart - wide), Level), outer = On(side * (Apart + wide), Level - 0.5f);
        SKPoint Below(float share, float deep) => Limb.Towards(inner, outer, share) + new SKPoint(0, high * deep);
        DrawLid(canvas, inner, outer, Below(0.16f, -1.1f), Below(0.84f, -1.1f));
        using (var ball = Curves.Closed(inner, inner, Below(0.2f, -0.9f), Below(0.8f, -0.9f), outer, outer, Below(0.8f, 1), Below(0.2f, 1)))
        using (var lid = Brush.Down(Level - high, Level + high, skin.Mix(SKColors.White, 0.16f), skin.Mix(Shade, 0.12f)))
            canvas.DrawPath(ball, lid);
        using var ink = Brush.Solid(Lashes).Line(person.IsWoman ? 1.3f : 1.1f);
        using (var edge = Curves.Open(inner, Below(0.25f, 1), Below(0.75f, 1), outer))
            canvas.DrawPath(edge, ink);
        foreach (var (share, deep) in (ReadOnlySpan<(float, float)>)[(0.42f, 0.7f), (0.66f, 0.68f), (0.88f, 0.36f)])
            canvas.DrawLine(Below(share, deep), Below(share + 0.08f, deep + 0.3f), ink);
    }

    /// <summary>The skin between the eye and its fold, painted or not.</summary>
    private void DrawLid(SKCanvas canvas, SKPoint inner, SKPoint outer, SKPoint foldIn, SKPoint foldOut)
    {
        using var shape = new SKPathBuilder();
        shape.MoveTo(inner);
        shape.CubicTo(foldIn, foldOut, outer);
        shape.Close();
        using var lid = shape.Detach();
        using (var fill = Brush.Solid(person.Has("painted") ? skin.Mix(LidPaint, 0.42f) : skin.Mix(Shade, 0.13f)))
            canvas.DrawPath(lid, fill);
        using var edge = new SKPathBuilder();
        edge.MoveTo(Limb.Towards(inner, foldIn, 0.5f));
        edge.CubicTo(Limb.Towards(foldIn, foldOut, 0.1f), Limb.Towards(foldIn, foldOut, 0.8f), Limb.Towards(outer, foldOut, 0.3f));
        using var fold = edge.Detach();
        using var line = Brush.Solid(skin.Mix(Shade, person.Age > 1 ? 0.5f : 0.36f)).Line(0.7f);
        canvas.DrawPath(fold, line);
    }

    private void DrawIris(SKCanvas canvas, float side, float y, float radius)
    {
        // Dreamers look up, and the others at whoever looks at them.
        var (right, down) = person.Mood switch { "dreamy" => (0.8f, -1.2f), "worried" => (0.5f, -0.5f), "sly" => (-0.9f, 0), _ => (-0.4f, 0) };
        var middle = new SKPoint(On(side * (Apart - 0.5f), 0).X + right * (0.4f + turn), y - 0.3f + down);
        float flat = 1 - (side > 0 ? 0.16f * turn : 0);
        if (person.Has("smitten"))
        {
            using var heart = Callers.Heart(middle, radius * 0.098f);
            using var red = Brush.Down(middle.Y - radius, middle.Y + radius, SKColor.Parse("FF6A8C"), SKColor.Parse("D82850"));
            canvas.DrawPath(heart, red);
            return;
        }

        var colour = person.Eyes;
        using (var rim = Brush.Solid(colour.Mix(Lashes, 0.72f)))
            canvas.DrawOval(middle, new(radius * flat, radius), rim);
        using (var iris = Brush.Down(middle.Y - radius, middle.Y + radius, colour.Mix(Lashes, 0.4f), colour, colour.Mix(SKColors.White, 0.5f)))
            canvas.DrawOval(middle, new(radius * 0.84f * flat, radius * 0.84f), iris);
        using (var pupil = Brush.Solid(Lashes))
            canvas.DrawOval(middle, new(radius * 0.46f * flat, radius * 0.5f), pupil);
        using var gleam = Brush.Solid(SKColors.White);
        canvas.DrawCircle(middle.X - radius * 0.36f, middle.Y - radius * 0.4f, radius * 0.27f, gleam);
        canvas.DrawCircle(middle.X + radius * 0.38f, middle.Y + radius * 0.42f, radius * 0.13f, gleam);
    }

    /// <summary>The edge of the upper lid, thin at the nose and full towards the temple.</summary>
    private void DrawLashes(SKCanvas canvas, float side, SKPoint inner, SKPoint outer, SKPoint crestIn, SKPoint crestOut)
    {
        float thick = person.IsWoman ? person.Age == 3 ? 1.2f : 1.5f : 1.2f;
        bool hasWing = person.Has("painted") || person.IsWoman && person.Age is 1 or 2;
        var end = hasWing ? new SKPoint(outer.X + side * (person.Has("painted") ? 2.4f : 1.4f), outer.Y - 1.3f) : outer;
        using var shape = new SKPathBuilder();
        shape.MoveTo(inner);
        shape.CubicTo(new(crestIn.X, crestIn.Y - thick * 0.5f), new(crestOut.X, crestOut.Y - thick * 1.5f), end);
        shape.LineTo(outer.X, outer.Y + 0.3f);
        shape.CubicTo(crestOut, crestIn, inner);
        shape.Close();
        using var lashes = shape.Detach();
        using var ink = Brush.Solid(person.IsWoman ? Lashes : Lashes.Mix(skin, 0.1f)).Line(0.5f);
        ink.Style = SKPaintStyle.StrokeAndFill;
        canvas.DrawPath(lashes, ink);
    }

    private void DrawBrow(SKCanvas canvas, float side)
    {
        var (inner, arch, outer) = person.Mood switch
        {
            "stern" => (-5.8f, -11.2f, -12),
            "furious" => (-3.6f, -11.4f, -15.4f),
            "sly" => side > 0 ? (-9.4f, -15.6f, -12) : (-7f, -10.8f, -10f),
            "worried" => (-14.2f, -13, -8.6f),
            "merry" => (-11.4f, -15.4f, -11f),
            "singing" => (-13, -15, -10.4f),
            "dreamy" => (-12.2f, -13.8f, -9.4f),
            _ => (-10f, -13.4f, -10f),
        };
        float
            lift = Level + (person.Gaze == "large" ? -0.8f : 0) + (person.IsWoman ? -0.6f : 0.5f),
            years = person.Age == 3 ? 0.9f : 0, scowl = person.Mood switch { "stern" => 0.5f, "furious" => 1, _ => 0 },
            thick = person.Age == 0 ? 1.9f : (person.IsWoman ? 2 : 3.4f) - person.Quirk * 0.5f + years + scowl;
        (inner, arch, outer) = (inner + lift, arch + lift + person.Quirk * 0.5f, outer + lift);
        // Full towards the nose, thin at the temple; those of the old stick out.
        SKPoint end = On(side * (person.Age == 3 ? 17 : 16), outer - (person.Age == 3 ? 1 : 0)), start = On(side * 3.6f, inner);
        using var brow = Curves.Closed(
            start, start, On(side * 7, (inner + arch) / 2 - 0.8f), On(side * 11.4f, arch), end, end, On(side * 11, arch + thick),
            On(side * 7.2f, (inner + arch) / 2 + thick * 1.1f), On(side * 4, inner + thick), On(side * 4, inner + thick));
        using var hair = Brush.Solid(person.Hair.Mix(Brows, person.Age == 3 ? 0.12f : 0.52f));
        canvas.DrawPath(brow, hair);
    }
}
