using Artwork.Pictures.Scenes;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A torch in its bracket, for walls that are pictures of their own.</summary>
internal sealed class TorchPainter : Painter
{
    protected override SKSizeI UsualSize => new(56, 56);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject) =>
        WallTorch.Draw(canvas, new SKPoint(size.Width / 2, size.Height * 0.35f), size.Height / 3.8f);
}
