using Artwork.Pictures.Scenes;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>
/// The top of a room's outer wall, and below it the face of one that lies across. Its ends have no line of ink, so that it can be repeated.
/// </summary>
internal sealed class CopingPainter : Painter
{
    protected override SKSizeI UsualSize => new(24, 200);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        const float Line = 2;
        var stone = TowerRoom.Walls(canvas, size, subject);
        bool isAcross = size.Width > size.Height;
        TowerRoom.DrawWall(stone, SKRect.Create(size), isAcross ? size.Height * 0.7f : 0);
        using var ink = Brush.Solid(stone.Scene.InkColour);
        canvas.DrawRect(0, 0, isAcross ? size.Width : Line, isAcross ? Line : size.Height, ink);
        canvas.DrawRect(isAcross ? 0 : size.Width - Line, isAcross ? size.Height - Line : 0, size.Width, size.Height, ink);
    }
}
