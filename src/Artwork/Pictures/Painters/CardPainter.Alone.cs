using SkiaSharp;

namespace Artwork.Pictures.Painters;

// Figures that step out of their cards.
internal sealed partial class CardPainter
{
    /// <summary>How wide a card is beside the picture of the figure that has left it.</summary>
    private const float CardShare = 0.65f;

    /// <summary>A low figure gets as large as a tall one: what it covers fills the picture. It stands on the lower edge, as behind its card's plate.</summary>
    private static void DrawAlone(SKCanvas canvas, SKSize size, Look card, Tone tone)
    {
        const float side = 440, foot = side * 0.9f, room = 95;
        using var sheet = SKSurface.Create(new SKImageInfo((int)(side + 2 * room), (int)(side + room)));
        DrawCreature(sheet.Canvas, card with { Form = 1 }, SKRect.Create(room, room, side, foot), side * 0.12f, tone);
        FadeOut(sheet.Canvas, 16);
        SKRect body = SolidPart(sheet, bottom: (int)(room + foot));
        float scale = MathF.Min(size.Width / body.Width, size.Height / body.Height) * 0.97f;

        canvas.SaveLayer();
        canvas.Save();
        canvas.Translate(size.Width / 2, size.Height);
        canvas.Scale(scale);
        using (SKImage figure = sheet.Snapshot())
            canvas.DrawImage(figure, -body.MidX, -body.Bottom, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        canvas.Restore();
        FadeOut(canvas, 4);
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
            canvas.Scale(size.Width * (1 - CardShare) / 2, size.Height * 0.42f);
            using var fade = Brush.Radial(0, 0, 1, SKColors.Black, SKColors.Black, SKColors.Black.Fade(0)).Mode(SKBlendMode.DstOut);
            canvas.DrawCircle(0, 0, 1, fade);
            canvas.Restore();
        }
    }

    /// <summary>What is covered without the glow around it.</summary>
    private static SKRect SolidPart(SKSurface sheet, int bottom)
    {
        const uint solid = 0xA0000000;
        using SKPixmap pixels = sheet.PeekPixels();
        ReadOnlySpan<uint> colours = pixels.GetPixelSpan<uint>();
        var part = new SKRectI(pixels.Width, bottom, 0, 0);
        for (int y = 0; y < bottom; y++)
        {
            ReadOnlySpan<uint> row = colours.Slice(y * pixels.Width, pixels.Width);
            int left = row.IndexOfAnyInRange(solid, uint.MaxValue);
            if (left >= 0)
                part = SKRectI.Union(part, new SKRectI(left, y, row.LastIndexOfAnyInRange(solid, uint.MaxValue) + 1, y + 1));
        }

        return part;
    }
}
