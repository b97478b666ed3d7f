using SkiaSharp;
using static Artwork.Pictures.People.Palette;

namespace Artwork.Pictures.People;

/// <summary>Lips, teeth and fangs.</summary>
internal sealed partial class Head
{
    private void DrawMouth(SKCanvas canvas)
    {
        float
            y = person.Age == 0 ? 17 : person.Nose == "hooked" ? 18.6f : 17.8f,
            wide = (person.Age == 0 ? 5.2f : person.IsWoman ? 6 : 6.8f) + person.Quirk * 0.7f;
        float up =
            person.Mood switch { "merry" => 2.4f, "singing" => 1, "sly" => 1, "dreamy" => 1.1f, "stern" => -0.6f, "worried" => -1.4f, _ => 0.5f };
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
        using (var above = Curves.Closed(
            left, left, new(x - 2.8f, y - 2.9f * full), new(x, y - 1.3f * full),
            new(x + 2.8f, y - 2.9f * full), right, right, new(x, middle.Y + 0.8f)))
        using (var shade = Brush.Solid(colour.Mix(Ink, isFull ? 0.24f : 0.1f)))
            canvas.DrawPath(above, shade);
        using (var below = Curves.Closed(
            left, left, new(x - 3, y + 4.4f * full), new(x + 2.8f, y + 4.4f * full), right, right, new(x, middle.Y + 0.5f)))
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
        using var mouth = Curves.Closed(
            left, left, new(middle.X, left.Y + 0.8f), right, right, new(middle.X + wide * 0.7f, low - deep * 0.12f),
            new(middle.X, low), new(middle.X - wide * 0.7f, low - deep * 0.12f));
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
}
