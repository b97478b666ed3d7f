using SkiaSharp;

namespace Engine.Widgets;

public enum FillDirection { LeftToRight, RightToLeft, BottomToTop, TopToBottom, Clockwise, CounterClockwise }

/// <summary>The part of a box that a fill amount leaves visible: a strip, or a slice of pie that begins at the top.</summary>
internal sealed class FillShape
{
    // Shadows lie outside the box and stay on the sides that aren't cut.
    private const float Beyond = 4f;

    private SKPath? slice;
    private (Box2 Box, FillDirection Direction, float Amount) madeFor;

    /// <summary>Until <see cref="Painter.Leave"/>.</summary>
    public void Clip(Painter painter, Box2 box, FillDirection direction, float amount)
    {
        var wide = new Box2(box.Left - Beyond, box.Bottom - Beyond, box.Right + Beyond, box.Top + Beyond);
        switch (direction)
        {
            case FillDirection.LeftToRight:
                painter.Clip(wide with { Right = box.Left + box.Width * amount });
                break;
            case FillDirection.RightToLeft:
                painter.Clip(wide with { Left = box.Right - box.Width * amount });
                break;
            case FillDirection.BottomToTop:
                painter.Clip(wide with { Top = box.Bottom + box.Height * amount });
                break;
            case FillDirection.TopToBottom:
                painter.Clip(wide with { Bottom = box.Top - box.Height * amount });
                break;
            default:
                painter.Clip(FindSlice(box, direction, amount));
                break;
        }
    }

    private SKPath FindSlice(Box2 box, FillDirection direction, float amount)
    {
        if (slice != null && madeFor == (box, direction, amount))
            return slice;
        slice?.Dispose();
        madeFor = (box, direction, amount);
        using var path = new SKPathBuilder();
        path.MoveTo(box.Center.X, box.Center.Y);
        float end = amount * MathF.Tau;
        for (float angle = 0; angle < end; angle += MathF.PI / 4)
            AddPoint(path, box, direction, angle);
        AddPoint(path, box, direction, end);
        path.Close();
        return slice = path.Detach();
    }

    private static void AddPoint(SKPathBuilder path, Box2 box, FillDirection direction, float angle)
    {
        float side = direction == FillDirection.Clockwise ? 1 : -1;
        path.LineTo(
            box.Center.X + side * MathF.Sin(angle) * box.Width * Beyond,
            box.Center.Y + MathF.Cos(angle) * box.Height * Beyond);
    }
}
