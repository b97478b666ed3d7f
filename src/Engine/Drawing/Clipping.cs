using System.Numerics;
using SkiaSharp;

namespace Engine.Drawing;

/// <summary>Keeps the canvas clipped to the panels around the widget at hand; neighbours mostly share them.</summary>
internal static class Clipping
{
    /// <summary>How far widgets may reach over their shape, in virtual pixels.</summary>
    public const float Margin = 32f;

    private static readonly SKPaint Fading = new()
    {
        BlendMode = SKBlendMode.DstIn,
        Shader = SKShader.CreateLinearGradient(new SKPoint(0, 0), new SKPoint(1, 0), [SKColors.Transparent, SKColors.White], SKShaderTileMode.Clamp),
    };

    // What a soft panel shows, until it is drawn: its edges apart from the rest.
    private static readonly SKPictureRecorder Recorder = new();

    /// <summary>What the panels around the widget at hand leave open.</summary>
    public static SKRect Window => isClipped ? current!.Window : window;

    /// <summary>What is drawn now comes to the canvas later.</summary>
    public static bool IsRecorded => isClipped && isOnCanvas && current!.HasSoftWindow;

    private static SKCanvas canvasBelow = null!;
    private static Panel? current;
    private static bool isClipped;
    private static bool isOnCanvas;
    private static float opacity;
    private static SKRect window;
    private static Painter.View view;
    private static int pass;

    /// <param name="draws">Otherwise it only tells what would be seen. Soft edges are too dear for that.</param>
    public static void Begin(Painter painter, in Painter.View newView, bool draws)
    {
        view = newView;
        isOnCanvas = draws;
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
        var box = SKRect.Inflate(ToCanvas(Bounds.Map(widget.Shape, place)), Margin * painter.PixelsPerUnit, Margin * painter.PixelsPerUnit);
        return Window.IntersectsWith(box);
    }

    public static void End(Painter painter)
    {
        Leave(painter);
        current = null;
    }

    private static void Change(Painter painter, Panel? panel)
    {
        Leave(painter);
        current = panel;
        opacity = 1f;
        if (panel != null)
        {
            Measure(panel);
            isClipped = panel.HasWindow;
            opacity = panel.Opacity;
        }

        painter.Opacity = opacity;
        if (!isClipped || !isOnCanvas)
            return;
        painter.Canvas.Save();
        painter.Canvas.ClipRect(panel!.Window);
        if (!panel.HasSoftWindow)
            return;
        canvasBelow = painter.Canvas;
        painter.Canvas = Recorder.BeginRecording(panel.Window, true);
    }

    private static void Leave(Painter painter)
    {
        if (!isClipped)
            return;
        isClipped = false;
        if (!isOnCanvas)
            return;
        if (current!.HasSoftWindow)
        {
            using var content = Recorder.EndRecording();
            painter.Canvas = canvasBelow;
            DrawSoftly(canvasBelow, content, current.Window, current.WindowFades, painter.PixelsPerUnit);
        }

        painter.Canvas.Restore();
    }

    /// <summary>Only the edges need a layer to fade in, for one of the panel's size would be the dearest thing on the screen.</summary>
    private static void DrawSoftly(SKCanvas canvas, SKPicture content, SKRect box, in Edges fades, float scale)
    {
        float fromLeft = Math.Min(fades.Left * scale, box.Width / 2);
        float fromRight = Math.Min(fades.Right * scale, box.Width / 2);
        float fromTop = Math.Min(fades.Top * scale, box.Height / 2);
        float fromBottom = Math.Min(fades.Bottom * scale, box.Height / 2);
        float left = box.Left + MathF.Ceiling(fromLeft);
        float top = box.Top + MathF.Ceiling(fromTop);
        float right = Math.Max(left, box.Right - MathF.Ceiling(fromRight));
        float bottom = Math.Max(top, box.Bottom - MathF.Ceiling(fromBottom));

        canvas.Save();
        canvas.ClipRect(new SKRect(left, top, right, bottom));
        canvas.DrawPicture(content);
        canvas.Restore();
        DrawEdge(new SKRect(box.Left, box.Top, box.Right, top));
        DrawEdge(new SKRect(box.Left, bottom, box.Right, box.Bottom));
        DrawEdge(new SKRect(box.Left, top, left, bottom));
        DrawEdge(new SKRect(right, top, box.Right, bottom));

        void DrawEdge(SKRect edge)
        {
            if (edge.IsEmpty)
                return;
            canvas.Save();
            canvas.ClipRect(edge);
            canvas.SaveLayer();
            canvas.DrawPicture(content);
            Fade(new SKMatrix(fromLeft, 0, box.Left, 0, box.Height, box.Top, 0, 0, 1));
            Fade(new SKMatrix(-fromRight, 0, box.Right, 0, box.Height, box.Top, 0, 0, 1));
            Fade(new SKMatrix(0, box.Width, box.Left, fromTop, 0, box.Top, 0, 0, 1));
            Fade(new SKMatrix(0, box.Width, box.Left, -fromBottom, 0, box.Bottom, 0, 0, 1));
            canvas.Restore();
            canvas.Restore();
        }

        // Lays the unit square along an edge, with its left side on it.
        void Fade(in SKMatrix place)
        {
            canvas.Save();
            canvas.Concat(place);
            canvas.DrawRect(0, 0, 1, 1, Fading);
            canvas.Restore();
        }
    }

    // Once for each panel and camera, however often the widgets of panels alternate.
    private static void Measure(Panel panel)
    {
        if (panel.MeasuredIn == pass)
            return;
        panel.MeasuredIn = pass;
        panel.Opacity = panel.Alpha;
        panel.HasWindow = false;
        panel.HasSoftWindow = false;
        if (panel.Around is { } around)
        {
            Measure(around);
            panel.Opacity *= around.Opacity;
            panel.HasWindow = around.HasWindow;
            panel.HasSoftWindow = around.HasSoftWindow;
            panel.Window = around.Window;
            panel.WindowFades = around.WindowFades;
        }

        if (!panel.IsClipping)
            return;
        var own = ToCanvas(Bounds.Map(panel.ClipBox, panel.Object.ToWorld));
        own = Painter.ToPixels(own);
        panel.Window = panel.HasWindow ? SKRect.Intersect(panel.Window, own) : own;
        panel.HasWindow = true;
        panel.HasSoftWindow = panel.Clip == ClipKind.Soft;
        panel.WindowFades = panel.Fades;
    }

    private static SKRect ToCanvas(Box2 world) => new(
        view.OriginX + world.Left * view.Scale, view.OriginY - world.Top * view.Scale,
        view.OriginX + world.Right * view.Scale, view.OriginY - world.Bottom * view.Scale);
}
