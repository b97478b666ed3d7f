using Artwork.Pictures.Scenes;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>
/// A wall that stands on a board, along a row of cells or between two of them. Its ends have no line of ink, so that many make one wall.
/// </summary>
/// <param name="face">How much it shows of the face that it turns to the viewer.</param>
internal sealed class PartitionPainter(float face) : Painter
{
    protected override SKSizeI UsualSize => new(114, 44);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        const float Line = 2;
        var stone = TowerRoom.Walls(canvas, size, subject);
        var wall = SKRect.Create(size);
        stone.Scene.Paint(wall, () =>
        {
            TowerRoom.DrawWall(stone, wall, MathF.Min(face, size.Height * 0.7f));
            using var ink = Brush.Solid(stone.Scene.InkColour);
            bool isAcross = size.Width > size.Height;
            canvas.DrawRect(0, 0, isAcross ? size.Width : Line, isAcross ? Line : size.Height, ink);
            canvas.DrawRect(isAcross ? 0 : size.Width - Line, isAcross ? size.Height - Line : 0, size.Width, size.Height, ink);
        });
    }
}
