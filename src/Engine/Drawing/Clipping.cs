using System.Numerics;
using SkiaSharp;

namespace Engine.Drawing;

/// <summary>Keeps the canvas clipped to the panels around the widget at hand; neighbours mostly share them.</summary>
internal static class Clipping
{
    private static Panel? current;
    private static bool isClipped;
    private static SKRect currentBox;
    private static float opacity;
    private static Painter.View view;

    public static void Begin(Painter painter, in Painter.View newView)
    {
        view = newView;
        current = null;
        isClipped = false;
        opacity = 1f;
        painter.Opacity = 1f;
    }

    /// <summary>False when nothing of the widget would be seen.</summary>
    public static bool Enter(Painter painter, Widget widget, in Matrix4x4 place)
    {
        if (widget.Panel != current)
            Change(painter, widget.Panel);
        if (opacity <= 0)
            return false;
        if (!isClipped)
            return true;
        Box2 box = Bounds.Map(widget.Shape, place);
        return currentBox.IntersectsWith(ToCanvas(box));
    }

    public static void End(Painter painter)
    {
        if (isClipped)
            painter.Canvas.Restore();
        isClipped = false;
        current = null;
    }

    private static void Change(Painter painter, Panel? panel)
    {
        if (isClipped)
            painter.Canvas.Restore();
        isClipped = false;
        current = panel;
        opacity = 1f;
        SKRect box = default;
        for (Panel? around = panel; around != null; around = around.Outer)
        {
            opacity *= around.Alpha;
            if (!around.IsClipping)
                continue;
            SKRect own = ToCanvas(Bounds.Map(around.ClipBox, around.Object.ToWorld));
            box = isClipped ? SKRect.Intersect(box, own) : own;
            isClipped = true;
        }

        painter.Opacity = opacity;
        if (!isClipped)
            return;
        currentBox = new SKRect(MathF.Round(box.Left), MathF.Round(box.Top), MathF.Round(box.Right), MathF.Round(box.Bottom));
        painter.Canvas.Save();
        painter.Canvas.ClipRect(currentBox);
    }

    private static SKRect ToCanvas(Box2 world) => new(
        view.OriginX + world.Left * view.Scale, view.OriginY - world.Top * view.Scale,
        view.OriginX + world.Right * view.Scale, view.OriginY - world.Bottom * view.Scale);
}
