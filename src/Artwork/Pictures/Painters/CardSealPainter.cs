using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>The clan's seal from a card's face, alone and in gold.</summary>
internal sealed class CardSealPainter : Painter
{
    protected override SKSizeI UsualSize => new(64, 64);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        canvas.Scale(size.Width / (2 * CardFacePainter.SealRadius));
        CardFacePainter.DrawSeal(canvas, new(CardFacePainter.SealRadius, CardFacePainter.SealRadius), CardFacePainter.Gold, subject.Look.Clan);
    }
}
