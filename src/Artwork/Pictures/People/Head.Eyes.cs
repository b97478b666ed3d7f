using SkiaSharp;
using static Artwork.Pictures.People.Palette;

namespace Artwork.Pictures.People;

/// <summary>Eyes and brows, which tell most of a mood.</summary>
internal sealed partial class Head
{
    private void DrawEye(SKCanvas canvas, float side)
    {
        float
            size = (person.Age == 0 ? 1.5f : person.IsWoman ? 1.42f : 1.24f) * person.Gaze switch { "large" => 1.12f, "hooded" => 0.95f, _ => 1 },
            y = person.Age == 0 ? 1.2f : -0.8f;
        float tilt = person.Gaze == "slanted" ? 1.3f : person.Gaze == "hooded" ? -0.5f : 0;
        float open = person.Mood switch { "merry" => 3.1f, "stern" or "sly" => 2.8f, "worried" => 4.1f, "dreamy" => 2.6f, _ => 3.6f } * size
            * (person.Gaze is "hooded" or "slanted" ? 0.86f : 1);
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
        using (var iris = Brush.Down(
            middle.Y - radius, middle.Y + radius, colour.Mix(SKColors.Black, 0.55f), colour, colour.Mix(SKColors.White, 0.4f)))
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
        using (var fold = Curves.Open(
            On(side * (inner + 0.6f), y - 2.4f), new(crest.X, crest.Y - (person.Gaze == "hooded" ? 1.4f : 2.6f)),
            On(side * (outer + 0.4f), to.Y - 2.2f)))
        using (var line = Brush.Solid(skin.Mix(Shade, person.Gaze == "hooded" || person.Age > 1 ? 0.55f : 0.32f)).Line(0.8f))
            canvas.DrawPath(fold, line);
        if (person.Has("painted") || person.IsWoman && person.Age is 1 or 2 && person.Gaze is "large" or "slanted")
            using (var wing = Brush.Solid(Lashes).Line(1.1f))
                canvas.DrawLine(to, On(side * (outer + 1.5f), to.Y - 1.5f), wing);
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
            start, start, On(side * 6, (inner + arch) / 2 - 0.5f), On(side * 10.4f, arch), end, end, On(side * 10, arch + thick * 1.1f),
            On(side * 6.4f, (inner + arch) / 2 + thick * 1.3f), On(side * 3.8f, inner + thick * 1.1f), On(side * 3.8f, inner + thick * 1.1f));
        using var hair = Brush.Solid(person.Hair.Mix(SKColor.Parse("1A0C1E"), person.Age == 3 ? 0.12f : 0.5f));
        canvas.DrawPath(brow, hair);
    }
}
