using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;
using static Artwork.Pictures.People.FaceColours;

namespace Artwork.Pictures.People;

/// <summary>Lips, teeth and fangs.</summary>
internal partial class Head
{
    private void DrawMouth(SKCanvas canvas)
    {
        float y = person.Age == 0 ? 17.6f : person.Nose == "hooked" ? 19.2f : 18;
        // Half its width, how far its corners go up, and how much higher the farther one is.
        var (wide, up, aslant) = person.Mood switch
        {
            "merry" => (8.4f, 2.8f, 0.4f),
            "singing" => (4.6f, 0.4f, 0),
            "sly" => (7.4f, 1.7f, 1.9f),
            "dreamy" => (5.8f, 1.5f, 0),
            "stern" => (6.2f, -0.3f, 0.9f),
            "furious" => (6.4f, -2.2f, 0.6f),
            "worried" => (5.4f, -1.3f, -0.5f),
            _ => (6.6f, 1.6f, 0.5f),
        };
        if (person.Face is "heart" or "narrow")
            wide *= 0.86f;
        wide += person.Quirk * 0.6f - (person.Age == 0 ? 0.8f : 0) + (person.IsWoman ? 0 : 0.6f);
        SKPoint left = On(-wide, y - up + aslant * 0.5f), right = On(wide, y - up - aslant), middle = new(On(0, y).X + turn * 1.4f, y + up * 0.35f);
        var lips = person.Has("painted") ? SKColor.Parse("B52C3E").Mix(skin, 0.1f)
            : person.Has("marble") ? skin.Mix(Dusk, 0.16f) : skin.Mix(Lips, person.IsWoman && person.Age is 1 or 2 ? 0.46f : 0.26f);
        if (person.Mood == "singing")
            DrawOpenMouth(canvas, left, right, middle, y + 7.5f, lips);
        else if (person.Mood == "merry")
            DrawOpenMouth(canvas, left, right, new(middle.X, y + 0.6f), y + (person.Quirk < 0 ? 3.6f : 5.8f), lips);
        else
            DrawLips(canvas, left, right, middle, lips);
        DrawCorners(canvas, left, right, up);
        if (person.Has("fangs"))
            DrawFangs(canvas, middle.X, middle.Y, wide);
    }

    /// <summary>Lips without a hard edge, and a line between them that thins out at both ends.</summary>
    private void DrawLips(SKCanvas canvas, SKPoint left, SKPoint right, SKPoint middle, SKColor colour)
    {
        float x = middle.X, y = middle.Y, full = person.IsWoman && person.Age > 0 ? 1 : 0.5f, wide = (right.X - left.X) / 2;
        SKPoint from = Limb.Towards(left, middle, 0.14f), to = Limb.Towards(right, middle, 0.14f);
        if (full == 1)
        {
            using (var above = Curves.Closed(
                from, from, new(x - wide * 0.34f, y - 2.7f), new(x, y - 1.5f), new(x + wide * 0.34f, y - 2.7f), to, to, new(x, y + 0.6f)))
            using (var shade = Brush.Solid(colour.Mix(MouthLine, 0.16f)))
                canvas.DrawPath(above, shade);
        }

        using (var below = Curves.Closed(from, from, new(x - wide * 0.42f, y + 3.9f * full), new(x + wide * 0.42f, y + 3.9f * full), to, to, middle))
        using (var fill = Brush.Down(y, y + 3.6f * full, colour, colour.Mix(SKColors.White, 0.2f)))
            canvas.DrawPath(below, fill);
        if (full == 1)
        {
            using (var gleam = Brush.Solid(SKColors.White.Fade(0.4f)))
                canvas.DrawOval(x - 0.8f, y + 1.6f, wide * 0.22f, 0.5f, gleam);
        }

        using var between = new SKPathBuilder();
        between.MoveTo(left);
        between.CubicTo(new(x - wide * 0.5f, y + 0.4f), new(x - wide * 0.3f, y - 0.8f), new(x, y - 0.1f));
        between.CubicTo(new(x + wide * 0.3f, y - 0.8f), new(x + wide * 0.5f, y + 0.4f), right);
        float sag = y + 0.9f + (y - (left.Y + right.Y) / 2) * 0.33f;
        between.CubicTo(new(x + wide * 0.5f, sag), new(x - wide * 0.5f, sag), left);
        using var gap = between.Detach();
        using var line = Brush.Solid(person.Has("marble") ? skin.Mix(Dusk, 0.7f) : MouthLine).Line(0.6f);
        line.Style = SKPaintStyle.StrokeAndFill;
        canvas.DrawPath(gap, line);
    }

    /// <summary>Where a smile pushes the cheeks up, or a scowl draws them down.</summary>
    private void DrawCorners(SKCanvas canvas, SKPoint left, SKPoint right, float up)
    {
        if (MathF.Abs(up) < 0.5f || person.Beard is not ("shaven" or "goatee"))
            return;
        float way = up > 0 ? 1 : -1, size = person.Mood == "merry" ? 1.5f : person.IsWoman ? 0.7f : 1;
        using var line = Brush.Solid(skin.Mix(Shade, person.IsWoman ? 0.36f : 0.5f)).Line(0.8f);
        foreach (var (corner, side) in (ReadOnlySpan<(SKPoint, float)>)[(left, -1), (right, 1)])
        {
            using (var dimple = Curves.Open(
                new(corner.X + side * 0.2f, corner.Y - way * 1.3f * size), new(corner.X + side * 1.4f, corner.Y),
                new(corner.X + side * 0.5f, corner.Y + way * 1.4f * size)))
                canvas.DrawPath(dimple, line);
        }
    }

    /// <param name="middle">Of its upper edge.</param>
    private void DrawOpenMouth(SKCanvas canvas, SKPoint left, SKPoint right, SKPoint middle, float low, SKColor lips)
    {
        float wide = (right.X - left.X) / 2, deep = low - left.Y;
        using var mouth = Curves.Closed(
            left, left, new(middle.X - wide * 0.4f, middle.Y), new(middle.X + wide * 0.4f, middle.Y), right, right,
            new(middle.X + wide * 0.72f, low - deep * 0.16f), new(middle.X, low + deep * 0.06f), new(middle.X - wide * 0.72f, low - deep * 0.16f));
        if (person.IsWoman && person.Age > 0)
        {
            using (var rim = Brush.Solid(lips).Line(2.4f))
                canvas.DrawPath(mouth, rim);
        }

        using (var dark = Brush.Solid(SKColor.Parse("5A1426")))
            canvas.DrawPath(mouth, dark);
        canvas.Save();
        canvas.ClipPath(mouth, antialias: true);
        using (var tongue = Brush.Solid(SKColor.Parse("DC6A66")))
            canvas.DrawOval(middle.X, low + 0.6f, wide * 0.56f, deep * 0.32f, tongue);
        // The upper teeth follow the lip.
        using (var row = Curves.Closed(
            left - new SKPoint(0, 4), left, new(middle.X - wide * 0.45f, middle.Y + deep * 0.3f),
            new(middle.X + wide * 0.45f, middle.Y + deep * 0.3f),
            right, right - new SKPoint(0, 4)))
        using (var teeth = Brush.Solid(SKColor.Parse("FFFAF0")))
            canvas.DrawPath(row, teeth);
        canvas.Restore();
        using var edge = Brush.Solid(MouthLine).Line(0.8f);
        canvas.DrawPath(mouth, edge);
    }

    private static void DrawFangs(SKCanvas canvas, float middle, float y, float wide)
    {
        using var rim = Brush.Solid(MouthLine).Line(1.1f);
        using var tooth = Brush.Solid(SKColors.White);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            float x = middle + side * wide * 0.5f;
            using var fang = Polygon.Of([new(x - 1.4f, y - 0.2f), new(x + 1.4f, y - 0.2f), new(x, y + 4.6f)]);
            canvas.DrawPath(fang, rim);
            canvas.DrawPath(fang, tooth);
        }
    }
}
