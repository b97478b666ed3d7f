using SkiaSharp;

namespace Artwork.Pictures.Painters;

// Figures that step out of their cards.
internal sealed partial class CardPainter
{
    /// <summary>How wide a card is beside the picture of the figure that leaves it.</summary>
    private const float CardShare = 0.72f;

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
        FadeOut(canvas, size.Width * 0.012f);
        FadeBesideCard(canvas, size);
        canvas.Restore();
    }

    /// <summary>Cloaks, trees and other things behind a figure have no end, for else the card's frame cuts them off.</summary>
    private static void FadeOut(SKCanvas canvas, float reach)
    {
        SKRect area = canvas.LocalClipBounds;
        using var edge = Brush.Solid(SKColors.Black).Line(reach * 2.7f).Blur(reach).Mode(SKBlendMode.DstOut);
        canvas.DrawRect(area with { Bottom = area.Bottom * 2 }, edge);
    }

    /// <summary>No plate hides there where the figure is cut off.</summary>
    private static void FadeBesideCard(SKCanvas canvas, SKSize size)
    {
        foreach (float side in (float[])[0, size.Width])
        {
            canvas.Save();
            canvas.Translate(side, size.Height);
            canvas.Scale(size.Width * (1 - CardShare) * 0.75f, size.Height * 0.4f);
            using var fade = Brush.Radial(0, 0, 1, SKColors.Black, SKColors.Black, SKColors.Black.Fade(0)).Mode(SKBlendMode.DstOut);
            canvas.DrawCircle(0, 0, 1, fade);
            canvas.Restore();
        }
    }
}
