using System.Numerics;
using SkiaSharp;

namespace Engine.Drawing;

/// <summary>Keeps the canvas clipped to the panels around the widget at hand; neighbours mostly share them.</summary>
internal static class Clipping
{
    private const float Margin = 32f;

    private static Panel? current;
    private static bool isClipped;
    private static float opacity;
    private static SKRect window;
    private static Painter.View view;
    private static int pass;

    public static void Begin(Painter painter, in Painter.View newView)
    {
        view = newView;
        current = null;
        isClipped = false;
        opacity = 1f;
        painter.Opacity = 1f;
        pass++;
        window = painter.Canvas.LocalClipBounds;
    }

    /// <summary>False when nothing of the widget would be seen.</summary>
    public static bool Enter(Painter painter, Widget widget, in Matrix4x4 place)
    {
        if (widget.Panel != current)
            Change(painter, widget.Panel);
        if (opacity <= 0)
            return false;
        // Shadows reach over the shape, glyphs over their line.
        SKRect box = SKRect.Inflate(ToCanvas(Bounds.Map(widget.Shape, place)), Margin * painter.PixelsPerUnit, Margin * painter.PixelsPerUnit);
        return (isClipped ? current!.Window : window).IntersectsWith(box);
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
        current = panel;
        isClipped = false;
        opacity = 1f;
        if (panel != null)
        {
            Measure(panel);
            isClipped = panel.HasWindow;
            opacity = panel.Opacity;
        }

        painter.Opacity = opacity;
        if (!isClipped)
            return;
        painter.Canvas.Save();
        painter.Canvas.ClipRect(panel!.Window);
    }

    // Once for each panel and camera, however often the widgets of panels alternate.
    private static void Measure(Panel panel)
    {
        if (panel.MeasuredIn == pass)
            return;
        panel.MeasuredIn = pass;
        panel.Opacity = panel.Alpha;
        panel.HasWindow = false;
        if (panel.Around is { } around)
        {
            Measure(around);
            panel.Opacity *= around.Opacity;
            panel.HasWindow = around.HasWindow;
            panel.Window = around.Window;
        }

        if (!panel.IsClipping)
            return;
        SKRect own = ToCanvas(Bounds.Map(panel.ClipBox, panel.Object.ToWorld));
        own = Painter.ToPixels(own);
        panel.Window = panel.HasWindow ? SKRect.Intersect(panel.Window, own) : own;
        panel.HasWindow = true;
    }

    private static SKRect ToCanvas(Box2 world) => new(
        view.OriginX + world.Left * view.Scale, view.OriginY - world.Top * view.Scale,
        view.OriginX + world.Right * view.Scale, view.OriginY - world.Bottom * view.Scale);
}
