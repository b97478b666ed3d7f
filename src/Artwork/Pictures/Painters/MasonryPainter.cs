using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>
/// Courses of hewn stones: flat for ledges, bent into a storey of a round tower, or a wall that stands on a board, seen from above
/// and in front.
/// </summary>
internal sealed class MasonryPainter(MasonryPainter.Shape shape) : Painter
{
    private const int CoursesOfStorey = 6, StonesOfStorey = 11, Merlons = 7;

    /// <summary>How much narrower a storey is than its ledge, on each side.</summary>
    private const float Overhang = 0.02f;

    /// <summary>How much a wall on a board shows of the face that it turns to the viewer.</summary>
    private const float Face = 30;

    public enum Shape { Flat, Storey, Battlements, Standing }

    protected override SKSizeI UsualSize => shape is Shape.Flat or Shape.Standing ? new(100, 100) : new(640, 240);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var stone = subject.Tone("stone");
        var chance = new Random(subject.Seed);
        var area = SKRect.Create(size);
        if (shape == Shape.Flat)
        {
            DrawFlat(canvas, area, stone, chance);
            return;
        }

        if (shape == Shape.Standing)
        {
            DrawStanding(canvas, area, stone, chance);
            return;
        }

        float course = size.Height / CoursesOfStorey;
        var body = SKRect.Inflate(area, -size.Width * Overhang, 0);
        for (int i = shape == Shape.Battlements ? 3 : 0; i < CoursesOfStorey - 1; i++)
            DrawCourse(canvas, SKRect.Create(body.Left, i * course, body.Width, course), StonesOfStorey, i % 2 / 2f, stone, chance);
        for (int i = 0; shape == Shape.Battlements && i < 2 * Merlons - 1; i += 2)
        {
            float left = Bend(body, i / (2f * Merlons - 1)), right = Bend(body, (i + 1) / (2f * Merlons - 1));
            DrawStone(canvas, new SKRect(left, 1.5f * course, right, 3 * course), stone, chance);
        }

        DrawCourse(canvas, SKRect.Create(0, size.Height - course, size.Width, course), 2 * StonesOfStorey, 0, stone with { Dark = stone.Base }, chance);
        var night = SKColor.Parse("120C24");
        using var rounding = Brush.Linear(new(0, 0), new(size.Width, 0), night.Fade(0.85f), night.Fade(0.3f), night.Fade(0.15f), night.Fade(0.45f), night.Fade(0.9f));
        canvas.DrawRect(area, rounding.Mode(SKBlendMode.SrcATop));
    }

    private static void DrawFlat(SKCanvas canvas, SKRect area, Tone stone, Random chance)
    {
        // A cell is one slab, a length of wall two stones.
        int rows = area.Height > 2 * area.Width ? 2 : 1, columns = area.Width > 2 * area.Height ? 2 : 1;
        float width = area.Width / columns, height = area.Height / rows;
        for (int i = 0; i < rows * columns; i++)
            DrawStone(canvas, SKRect.Create(i % columns * width, i / columns * height, width, height), stone, chance);
        using var seam = Brush.Solid(stone.Edge.Fade(0.8f)).Line(4);
        canvas.DrawRect(area, seam);
    }

    /// <summary>The top is in the light, the face in the shade.</summary>
    private static void DrawStanding(SKCanvas canvas, SKRect area, Tone stone, Random chance)
    {
        const int Courses = 2;
        const float Stone = 38;
        var top = new SKRect(area.Left, area.Top, area.Right, area.Bottom - Face);
        int across = Math.Max(1, (int)(area.Width / Stone)), along = Math.Max(1, (int)(top.Height / Stone));
        for (int i = 0; i < Courses * across; i++)
            DrawStone(canvas, SKRect.Create(i % across * area.Width / across, top.Bottom + i / across * Face / Courses, area.Width / across, Face / Courses), stone, chance);
        using (var shade = Brush.Down(top.Bottom, area.Bottom, SKColors.Black.Fade(0.05f), SKColors.Black.Fade(0.4f)))
            canvas.DrawRect(area.Left, top.Bottom, area.Width, Face, shade);

        var lit = stone with { Dark = stone.Base, Base = stone.Light };
        for (int i = 0; i < along * across; i++)
            DrawStone(canvas, SKRect.Create(i % across * area.Width / across, i / across * top.Height / along, area.Width / across, top.Height / along), lit, chance);
        using var edge = Brush.Solid(stone.Edge).Line(2);
        canvas.DrawRect(SKRect.Inflate(area, -1, -1), edge);
    }

    private static void DrawCourse(SKCanvas canvas, SKRect course, int stones, float shift, Tone stone, Random chance)
    {
        for (float i = -shift; i < stones; i++)
            DrawStone(canvas, new SKRect(Bend(course, i / stones), course.Top, Bend(course, (i + 1) / stones), course.Bottom), stone, chance);
    }

    /// <summary>Stones get narrower towards the edges, where the wall turns away.</summary>
    private static float Bend(SKRect wall, float share)
    {
        const float arc = 1.25f;
        return wall.MidX + wall.Width / 2 * MathF.Sin((Math.Clamp(share, 0, 1) * 2 - 1) * arc) / MathF.Sin(arc);
    }

    public static void DrawStone(SKCanvas canvas, SKRect place, Tone stone, Random chance)
    {
        using (var mortar = new SKPaint { Color = stone.Edge })
            canvas.DrawRect(place, mortar);
        var colour = stone.Dark.Mix(stone.Base, chance.NextSingle() * 0.35f).Mix(SKColors.Gray, 0.35f).Mix(stone.Edge, 0.3f);
        var face = SKRect.Inflate(place, -1.2f, -1.2f);
        using var paint = Brush.Down(face.Top, face.Bottom, colour.Mix(stone.Light, 0.22f), colour, colour, colour.Mix(stone.Edge, 0.35f));
        canvas.DrawRoundRect(face, 4, 4, paint);
        using var pit = Brush.Solid(stone.Edge.Fade(0.22f));
        for (int i = 0; i < 3; i++)
            canvas.DrawOval(face.Left + face.Width * (0.2f + 0.6f * chance.NextSingle()), face.Top + face.Height * (0.2f + 0.6f * chance.NextSingle()), 3, 1.3f, pit);
    }
}
