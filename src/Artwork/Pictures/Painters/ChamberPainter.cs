using Artwork.Pictures.Scenes;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>
/// The back wall of a room in a tower: torches along its foot, for the bars of the screen hide what hangs higher, and below the wall their light
/// on the floor.
/// </summary>
internal sealed class ChamberPainter : Painter
{
    // Of a piece of 200 x 200 between two pillars, of which the upper part is wall.
    private const float Side = 200, Foot = 140, Course = 20, Pillar = 11, Plinth = 9;

    protected override SKSizeI UsualSize => new((int)Side, (int)Side);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        int pieces = Math.Max(1, (int)(size.Width / size.Height));
        canvas.Scale(size.Width / Side / pieces, size.Height / Side);
        for (int i = 0; i < pieces; i++)
        {
            DrawPiece(canvas, subject);
            canvas.Translate(Side, 0);
        }
    }

    private static void DrawPiece(SKCanvas canvas, Subject subject)
    {
        var stone = TowerRoom.Walls(canvas, new SKSize(Side, Side), subject);
        var torch = new SKPoint(100, Foot - 27);
        stone.Scene.Paint(new SKRect(0, 0, Side, Foot), () => DrawWall(stone, torch));
        using (var contact = Brush.Down(Foot, Foot + 30, stone.Scene.InkColour.Fade(0.75f), stone.Scene.InkColour.Fade(0)))
            canvas.DrawRect(0, Foot, Side, 30, contact);
        Light.Glow(canvas, torch, 46, WallTorch.Shine.Fade(0.55f));
        WallTorch.Draw(canvas, torch, 8);
        // The light ends before the piece does, or the next one would cut it off.
        canvas.Save();
        canvas.ClipRect(new SKRect(0, Foot, Side, Side));
        Light.Glow(canvas, new SKPoint(torch.X, Foot), 50, WallTorch.Shine.Fade(0.7f), 1.1f);
        canvas.Restore();
    }

    private static void DrawWall(Masonry stone, SKPoint torch)
    {
        var (canvas, scene) = (stone.Scene.Canvas, stone.Scene);
        canvas.DrawColor(stone.Joint);
        // The torch lights up the stones around it.
        stone.Lay((along, down) => new(along, down), Side, Foot, Course,
            (along, down) => 0.16f + 0.62f * MathF.Max(0, 1 - SKPoint.Distance(torch, new SKPoint(along, down)) / 80));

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
        using var top = Brush.Solid(stone.Body);
        canvas.DrawRect(0, Foot - Plinth, Side, Plinth * 0.45f, top);
    }
}
