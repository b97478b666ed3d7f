using Artwork.Pictures.Figures;
using Artwork.Pictures.Scenes;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>
/// The back wall of a room in a tower, to repeat sideways: a window to the night, a torch, and below the wall the light that the torch
/// throws on the floor.
/// </summary>
internal sealed class ChamberPainter : Painter
{
    // Of a picture 200 x 200, of which the upper part is wall.
    private const float Side = 200, Foot = 140, Course = 20, Pillar = 11, Plinth = 13;

    private static readonly SKColor Fire = SKColor.Parse("FFB050");

    protected override SKSizeI UsualSize => new((int)Side, (int)Side);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        canvas.Scale(size.Width / Side, size.Height / Side);
        var stone = TowerRoom.Walls(canvas, new SKSize(Side, Side), subject);
        var torch = new SKPoint(150, Foot - 36);
        stone.Scene.Paint(new SKRect(0, 0, Side, Foot), () => DrawWall(stone, torch));
        using (var contact = Brush.Down(Foot, Foot + 30, stone.Scene.InkColour.Fade(0.75f), stone.Scene.InkColour.Fade(0)))
            canvas.DrawRect(0, Foot, Side, 30, contact);
        Light.Glow(canvas, torch, 46, Fire.Fade(0.55f));
        using (var flame = new Figure("primitive-torch", SKRect.Create(torch.X - 15, torch.Y - 12, 30, 36), turn: -45))
            flame.Draw(canvas, Tone.Find("fire")!);
        // The light ends before the piece does, or the next one would cut it off.
        canvas.Save();
        canvas.ClipRect(new SKRect(0, Foot, Side, Side));
        Light.Glow(canvas, new SKPoint(torch.X, Foot), 50, Fire.Fade(0.7f), 1.1f);
        canvas.Restore();
    }

    private static void DrawWall(Masonry stone, SKPoint torch)
    {
        var (canvas, scene) = (stone.Scene.Canvas, stone.Scene);
        canvas.DrawColor(stone.Joint);
        // The torch lights up the stones around it.
        stone.Lay((along, down) => new(along, down), Side, Foot, Course,
            (along, down) => 0.16f + 0.62f * MathF.Max(0, 1 - SKPoint.Distance(torch, new SKPoint(along, down)) / 62));
        DrawWindow(stone, new SKPoint(60, Foot - 36));

        // Half a pillar at either end, which hides where the next piece begins.
        foreach (float x in (ReadOnlySpan<float>)[0, Side])
        {
            scene.Ink(Polygon.Of(new SKRect(x - Pillar, -9, x + Pillar, Foot)), stone.Joint);
            for (int row = 0; row * Course < Foot; row++)
            {
                using var block = Brush.Solid(stone.In(row % 2 == 0 ? 0.34f : 0.24f));
                canvas.DrawRect(x - Pillar + 1, row * Course + 1, 2 * Pillar - 2, Course - 2, block);
            }
        }

        scene.Ink(Polygon.Of(new SKRect(-9, Foot - Plinth, Side + 9, Foot)), stone.Shade);
        using var top = Brush.Solid(stone.Lit);
        canvas.DrawRect(0, Foot - Plinth, Side, Plinth * 0.45f, top);
    }

    private static void DrawWindow(Masonry stone, SKPoint sill)
    {
        const float Half = 19, Spring = 42;
        var scene = stone.Scene;
        using var opening = Masonry.PointedArch(sill, Half, Spring);
        stone.Frame(opening, 8);
        using (var night = Brush.Down(sill.Y - Spring - 30, sill.Y, SKColor.Parse("1C2A66"), SKColor.Parse("5B4396"), SKColor.Parse("A05A8C")))
            scene.Canvas.DrawPath(opening, night);
        scene.Canvas.Save();
        scene.Canvas.ClipPath(opening, antialias: true);
        using var bars = Brush.Solid(scene.InkColour).Line(2.4f);
        scene.Canvas.DrawLine(sill.X, 0, sill.X, sill.Y, bars);
        for (float y = sill.Y - 16; y > 0; y -= 20)
            scene.Canvas.DrawLine(sill.X - Half, y, sill.X + Half, y, bars);
        scene.Canvas.Restore();
        using var line = Brush.Solid(scene.InkColour).Line(2);
        scene.Canvas.DrawPath(opening, line);
    }
}
