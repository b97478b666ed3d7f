using System.Numerics;
using SkiaSharp;

namespace Engine.Drawing;

// Without a graphics card the dearest part of a picture is what stays the same.
public static partial class Display
{
    private static readonly ChangedArea Changes = new();

    /// <summary>The part that is being drawn, unless it is everything.</summary>
    private static ChangedArea? redrawn;

    /// <summary>
    /// Draws what changed since the last call, whose picture must still be on the canvas, and tells where that is. Whoever
    /// brings a new canvas calls <see cref="Mark"/> first.
    /// </summary>
    public static ReadOnlySpan<SKRectI> Redraw(SKCanvas canvas, int width, int height)
    {
        (float scale, var frame) = Letterbox.Of(width, height);
        Begin(canvas, scale, onGpu: false);
        Changes.Begin(width, height);
        wakeTime = double.MaxValue;
        foreach (var camera in AllCameras)
            FindChanges(camera.LayerMask, ViewOf(camera, frame, scale));
        if (isAllOld)
            Changes.AddAll();
        isAllOld = false;
        Changes.Close();
        canvas.Save();
        canvas.ClipRegion(Changes.Region);
        redrawn = Changes;
        try
        {
            DrawAll(canvas, scale, frame);
        }
        finally
        {
            redrawn = null;
            canvas.Restore();
        }

        return Changes.Boxes;
    }

    private static void FindChanges(int layerMask, in Painter.View view)
    {
        Clipping.Begin(Painter, view, draws: false);
        foreach (var widget in Order.Widgets)
        {
            if ((layerMask & (1 << widget.Object.Layer)) == 0)
                continue;
            var place = widget.Object.ToWorld;
            if (widget.Color.A > 0 && Clipping.Enter(Painter, widget, place))
            {
                Painter.Stand(widget, place, view);
                Survey(widget);
            }
            else if (widget.Appearance != default)
            {
                Changes.Add(widget.Appearance.Cover);
                widget.Appearance = default;
            }
        }

        Clipping.End(Painter);
    }

    private static void Survey(Widget widget)
    {
        var before = widget.Appearance;
        bool isDue = widget.HasChanged || Clock.GameTime >= widget.WakesAt;
        bool isSame = !isDue && before.Opacity == Painter.Opacity && before.Window == Clipping.Window;
        if (!isDue)
            WakeAt(widget.WakesAt);
        if (isSame && before.Place == Painter.Place)
            return;

        var cover = widget.FindCover(Painter, out bool isOnPixels);
        widget.Appearance = new Appearance(Painter.Place, Painter.Opacity, Clipping.Window, cover);
        widget.HasChanged = false;
        widget.WakesAt = double.MaxValue;
        if (!isSame || !isOnPixels || cover != before.Cover)
            widget.MarkIn(Changes, before.Cover, cover);
    }
}
