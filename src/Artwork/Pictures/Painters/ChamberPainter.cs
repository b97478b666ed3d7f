using Artwork.Pictures.Figures;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>
/// The back wall of a room in a tower, to repeat sideways: a window to the night, a torch, and below the wall the light that the torch
/// throws on the floor.
/// </summary>
internal sealed class ChamberPainter : Painter
{
    private const int Courses = 6;

    /// <summary>The share of the height that is wall.</summary>
    private const float Wall = 0.7f;

    private static readonly SKColor Fire = SKColor.Parse("FFB050");
    private static readonly SKColor Night = SKColor.Parse("120C24");

    protected override SKSizeI UsualSize => new(200, 200);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var stone = subject.Tone("stone");
        var chance = new Random(subject.Seed);
        float foot = size.Height * Wall, course = foot / Courses;
        for (int row = 0; row < Courses; row++)
            DrawCourse(canvas, row * course, course, size.Width, row % 2 * 0.5f, stone, chance);
        using (var height = Brush.Down(0, foot, Night.Fade(0.75f), Night.Fade(0.35f), Night.Fade(0.15f)))
            canvas.DrawRect(0, 0, size.Width, foot, height);
        DrawWindow(canvas, new SKPoint(size.Width * 0.25f, foot), size.Width * 0.26f, foot * 0.66f, stone);
        DrawTorch(canvas, new SKPoint(size.Width * 0.75f, foot * 0.5f), foot, size.Width);
        using (var plinth = Brush.Down(foot - course * 0.5f, foot, stone.Base, stone.Dark))
            canvas.DrawRect(0, foot - course * 0.5f, size.Width, course * 0.5f, plinth);
        using var contact = Brush.Down(foot, foot + course, SKColors.Black.Fade(0.55f), SKColors.Black.Fade(0));
        canvas.DrawRect(0, foot, size.Width, course, contact);
    }

    /// <summary>The stones of a course fill the width exactly, so that the next piece goes on with it.</summary>
    private static void DrawCourse(SKCanvas canvas, float top, float tall, float width, float shift, Tone stone, Random chance)
    {
        const int Stones = 5;
        float wide = width / Stones;
        using var mortar = Brush.Solid(stone.Edge);
        canvas.DrawRect(0, top, width, tall, mortar);
        var colours = Enumerable.Range(0, Stones).Select(_ => stone.Dark.Mix(stone.Base, 0.15f + 0.35f * chance.NextSingle())).ToArray();
        for (int i = 0; i <= Stones; i++)
        {
            var colour = colours[i % Stones];
            float left = (i - shift) * wide;
            using var face = Brush.Down(top, top + tall, colour.Mix(stone.Light, 0.25f), colour, colour.Mix(stone.Edge, 0.3f));
            canvas.DrawRoundRect(left + 1, top + 1, wide - 2, tall - 2, 3, 3, face);
        }
    }

    private static void DrawWindow(SKCanvas canvas, SKPoint foot, float wide, float tall, Tone stone)
    {
        var opening = SKRect.Create(foot.X - wide / 2, foot.Y - tall * 1.28f, wide, tall);
        DrawArch(canvas, SKRect.Inflate(opening, 6, 6), stone.Base, stone.Dark);
        DrawArch(canvas, opening, SKColor.Parse("24306E"), SKColor.Parse("6A4A9A"));
        using var star = Brush.Solid(SKColors.White.Fade(0.8f));
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(0.3f, 0.35f), (0.66f, 0.24f), (0.72f, 0.6f)])
            canvas.DrawCircle(opening.Left + wide * x, opening.Top + tall * y, 1.1f, star);
        using var bars = Brush.Solid(stone.Edge).Line(3);
        canvas.DrawLine(opening.MidX, opening.Top, opening.MidX, opening.Bottom, bars);
        canvas.DrawLine(opening.Left, opening.MidY, opening.Right, opening.MidY, bars);
    }

    private static void DrawArch(SKCanvas canvas, SKRect area, SKColor top, SKColor bottom)
    {
        using var shape = new SKRoundRect();
        var round = new SKPoint(area.Width / 2, area.Width / 2);
        shape.SetRectRadii(area, [round, round, SKPoint.Empty, SKPoint.Empty]);
        using var paint = Brush.Down(area.Top, area.Bottom, top, bottom);
        canvas.DrawRoundRect(shape, paint);
    }

    private static void DrawTorch(SKCanvas canvas, SKPoint flame, float floor, float width)
    {
        Light.Glow(canvas, flame, width * 0.25f, Fire.Fade(0.75f));
        using (var torch = new Figure("primitive-torch", SKRect.Create(flame.X - 20, flame.Y - 12, 40, 52), turn: -45))
            torch.Draw(canvas, Tone.Find("fire")!);
        // The light ends before the piece does, or the next one would cut it off.
        canvas.Save();
        canvas.ClipRect(new SKRect(0, floor, width, floor + width));
        canvas.Scale(0.5f, 0.55f, flame.X, floor);
        Light.Glow(canvas, new SKPoint(flame.X, floor), width * 0.5f, Fire.Fade(0.6f));
        canvas.Restore();
    }
}
