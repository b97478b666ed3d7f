using SkiaSharp;

namespace Artwork.Pictures.Painters;

// Figures that step out of their cards.
internal partial class CardPainter
{
    /// <summary>How wide a card is compared with the picture of the figure that leaves it.</summary>
    private const float CardShare = 0.72f;

    /// <summary>How much of that picture's width the plate hides below, and a little more: the card's frame doesn't shine through there.</summary>
    private const float PlateShare = 0.62f;

    /// <summary>The part of a card's height above its plate, on whose edge the figure ends.</summary>
    private const float Window = 0.573f;

    /// <summary>As large as on its card, with what the frame hides there.</summary>
    private void DrawAlone(SKCanvas canvas, SKSize size, Subject subject)
    {
        float width = size.Width * CardShare;
        var card = new SKSize(width, width * UsualSize.Height / UsualSize.Width);
        canvas.SaveLayer();
        canvas.Save();
        canvas.Translate((size.Width - width) / 2, size.Height - card.Height * Window);
        Paint(canvas, card, subject);
        canvas.Restore();
        FadeOut(canvas, size.Width * 0.016f);
        FadeBesidePlate(canvas, size);
        canvas.Restore();
    }

    /// <summary>Cloaks, trees and other things behind a figure have no end, for elsewhere the card's frame cuts them off.</summary>
    private static void FadeOut(SKCanvas canvas, float reach)
    {
        const float Corner = 70, Frame = 60;
        var area = canvas.LocalClipBounds;
        area.Bottom *= 2;
        area.Inflate(Frame / 2 - reach * 1.4f, Frame / 2 - reach * 1.4f);
        using var edge = Brush.Solid(SKColors.Black).Line(Frame).Blur(reach).Mode(SKBlendMode.DstOut);
        canvas.DrawRoundRect(area, Corner + Frame / 2, Corner + Frame / 2, edge);
    }

    /// <summary>What has grown beyond the plate has no edge there that cuts it off.</summary>
    private static void FadeBesidePlate(SKCanvas canvas, SKSize size)
    {
        float side = size.Width * (1 - PlateShare) / 2, soft = size.Height * 0.045f;
        using var fade = Brush.Solid(SKColors.Black).Blur(soft).Mode(SKBlendMode.DstOut);
        var left = new SKRect(-size.Width, size.Height - soft * 1.8f, side, size.Height * 2);
        canvas.DrawRect(left, fade);
        canvas.DrawRect(left with { Left = size.Width - side, Right = size.Width * 2 }, fade);
    }
}
