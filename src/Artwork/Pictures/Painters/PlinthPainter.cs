using Artwork.Pictures.Scenes;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A round stone foot on the floor of a board, for somebody who stands there. Its top is seen, as those of the walls around are.</summary>
internal sealed class PlinthPainter : Painter
{
    // Of a picture 104 x 60.
    private const float Width = 104, Height = 60, Middle = 52, Half = 42, Depth = 19, Top = 23, Rise = 8;

    protected override SKSizeI UsualSize => new((int)Width, (int)Height);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        canvas.Scale(size.Width / Width, size.Height / Height);
        var stone = TowerRoom.Walls(canvas, new SKSize(Width, Height), subject);
        Light.Shade(canvas, new SKPoint(Middle + 2, Top + 12), Middle - 2, 0.5f, stone.Scene.InkColour);
        SKPoint left = new(Middle - Half, 0), right = new(Middle + Half, 0);
        using var drum = new SKPathBuilder();
        drum.AddOval(new SKRect(left.X, Top - Depth, right.X, Top + Depth));
        drum.AddRect(new SKRect(left.X, Top, right.X, Top + Rise));
        drum.AddOval(new SKRect(left.X, Top + Rise - Depth, right.X, Top + Rise + Depth));
        using (var side = Brush.Linear(left, right, stone.In(0.55f), stone.In(0.35f), stone.Shade))
            stone.Scene.Ink(drum.Detach(), side);
        using var face = Brush.Linear(left, right, stone.Lit, stone.In(0.7f), stone.In(0.5f));
        canvas.DrawOval(Middle, Top, Half, Depth, face);
    }
}
