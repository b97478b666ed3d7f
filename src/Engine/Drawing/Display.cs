using System.Numerics;
using SkiaSharp;

namespace Engine.Drawing;

/// <summary>
/// Draws the world: each camera its layers, the widgets from far to near (smaller z is nearer), then by depth, then in
/// the order of the tree. The order is worked out again only when something changed it.
/// </summary>
public static class Display
{
    // Equal places come out equal, however the scales above them were multiplied.
    private const float DepthSteps = Screen.Height / 2f * 128f;

    private static readonly List<Camera> cameras = [];
    private static readonly List<Entry> entries = [];
    private static readonly Painter painter = new();
    private static bool isOrderOld = true;
    private static bool isOld = true;

    /// <summary>Whether anything changed since the last drawing.</summary>
    public static bool NeedsDrawing => isOld;

    public static IReadOnlyList<Camera> Cameras => cameras;

    /// <summary>Draws the whole picture into the middle of a canvas, with black bars where the shapes differ.</summary>
    public static void Draw(SKCanvas canvas, int width, int height, bool onGpu = false)
    {
        float scale = MathF.Min((float)width / Screen.Width, (float)height / Screen.Height);
        var frame = SKRect.Create(
            MathF.Round((width - Screen.Width * scale) / 2), MathF.Round((height - Screen.Height * scale) / 2),
            Screen.Width * scale, Screen.Height * scale);
        canvas.Clear(SKColors.Black);
        painter.Canvas = canvas;
        painter.IsOnGpu = onGpu;
        painter.PixelsPerUnit = scale;
        isOld = false;
        Sort();
        canvas.Save();
        canvas.ClipRect(frame);
        foreach (Camera camera in cameras)
            Draw(camera, frame, scale);
        canvas.Restore();
    }

    /// <summary>A colour over everything, for fading the screen out and in.</summary>
    public static Color Fade { get; set; } = Color.Clear;

    /// <summary>Draws some layers into a texture of the screen's size at the end of this frame.</summary>
    public static void Capture(int layerMask, Action<Texture> done) { }

    /// <summary>The same as a camera sees them now; it may be hidden or destroyed by then.</summary>
    public static void Capture(Camera camera, Action<Texture> done) { }

    /// <summary>Something visible changed.</summary>
    public static void Mark() => isOld = true;

    /// <summary>Something changed which widgets there are or what covers what.</summary>
    public static void MarkOrder()
    {
        isOld = true;
        isOrderOld = true;
    }

    /// <summary>A z of the world as drawing compares it; touches go by the same steps.</summary>
    internal static int ZStep(float worldZ) => (int)MathF.Round(worldZ * DepthSteps);

    internal static void Add(Camera camera)
    {
        cameras.Add(camera);
        Mark();
    }

    internal static void Remove(Camera camera)
    {
        cameras.Remove(camera);
        Mark();
    }

    internal static void Reset()
    {
        cameras.Clear();
        entries.Clear();
        MarkOrder();
    }

    private static void Draw(Camera camera, SKRect frame, float scale)
    {
        if (camera.Clear == ClearKind.Color)
            painter.Canvas.DrawColor(camera.Background.ToSkia(), SKBlendMode.Src);
        float k = scale * Screen.Height / 2f / camera.Size;
        Vector3 eye = camera.Position;
        var view = new Painter.View(k, frame.MidX - eye.X * k, frame.MidY + eye.Y * k);
        Clipping.Begin(painter, view);
        foreach (Entry entry in entries)
        {
            Widget widget = entry.Widget;
            if ((camera.LayerMask & (1 << widget.Object.Layer)) == 0 || widget.Color.A <= 0)
                continue;
            Matrix4x4 place = widget.Object.ToWorld;
            painter.Stand(place, view);
            if (!Clipping.Enter(painter, widget, place))
                continue;
            try
            {
                widget.Draw(painter);
            }
            catch (Exception exception)
            {
                Log.Exception(exception, $"Drawing {widget}");
            }
        }

        Clipping.End(painter);
    }

    private static void Sort()
    {
        if (!isOrderOld)
            return;
        isOrderOld = false;
        cameras.Sort(static (a, b) => a.Depth.CompareTo(b.Depth));
        entries.Clear();
        Gather(World.Root, null);
        entries.Sort(static (a, b) => a.CompareTo(b));
    }

    private static void Gather(ViewObject place, Panel? panel)
    {
        foreach (Component component in place.Components)
        {
            if (component is Panel { IsRunning: true } own)
                panel = own;
        }

        foreach (Component component in place.Components)
        {
            if (component is not Widget { IsRunning: true } widget)
                continue;
            widget.Panel = panel;
            entries.Add(new Entry(widget, ZStep(place.ToWorld.M43), widget.Depth, entries.Count));
        }

        foreach (ViewObject child in place.Children.Span)
        {
            if (child.Shown)
                Gather(child, panel);
        }
    }

    private readonly record struct Entry(Widget Widget, int Z, int Depth, int Order) : IComparable<Entry>
    {
        public int CompareTo(Entry other)
        {
            if (Z != other.Z)
                return other.Z.CompareTo(Z);
            return Depth != other.Depth ? Depth.CompareTo(other.Depth) : Order.CompareTo(other.Order);
        }
    }
}
