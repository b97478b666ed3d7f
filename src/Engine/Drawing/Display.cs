using System.Numerics;
using SkiaSharp;

namespace Engine.Drawing;

/// <summary>
/// Draws the world: each camera its layers, the widgets from far to near (smaller z is nearer), then by depth, then in
/// the order of the tree. The order is worked out again only when something changed it.
/// </summary>
public static partial class Display
{
    private const double LongestHold = 1;

    // Even with the drawing itself added, a frame is still in time.
    private static readonly TimeSpan Patience = TimeSpan.FromMilliseconds(10);

    private static readonly List<Camera> AllCameras = [];
    private static readonly DrawOrder Order = new();
    private static readonly Painter Painter = new();
    private static readonly Action<Widget> DrawWidget = static widget => widget.Draw(Painter);
    private static readonly Action<Widget> PrepareWidget = static widget => widget.Prepare(Painter);
    private static double heldSince = double.MaxValue;
    private static bool isOrderOld = true;
    private static bool isOld = true;
    private static bool isAllOld = true;
    private static double wakeTime = double.MaxValue;
    private static Color fade = Color.Clear;

    /// <summary>Whether anything changed since the last drawing, and is ready to be seen.</summary>
    public static bool NeedsDrawing => (isOld || Clock.GameTime >= wakeTime) && !AwaitsScene;

    public static IReadOnlyList<Camera> Cameras => AllCameras;

    /// <summary>A colour over everything, for fading the screen out and in.</summary>
    public static Color Fade
    {
        get => fade;
        set
        {
            if (fade == value)
                return;
            fade = value;
            Mark();
        }
    }

    /// <summary>Grows with each change of which widgets there are and what covers what.</summary>
    public static int OrderNumber { get; private set; }

    /// <summary>Counts the drawings, so that one can tell what belongs to which.</summary>
    internal static int DrawingNumber { get; private set; }

    /// <summary>
    /// For windows, before they draw: lets other threads make the pictures that are new. While they are at it the answer is
    /// no, and the window keeps showing what it shows, but never long.
    /// </summary>
    public static bool Prepare(SKCanvas canvas, int width, int height, bool onGpu = false)
    {
        (float scale, var frame) = Letterbox.Of(width, height);
        Begin(canvas, scale, onGpu);
        foreach (var camera in AllCameras)
            Visit(camera.LayerMask, ViewOf(camera, frame, scale), PrepareWidget);
        double now = Clock.Source.Seconds;
        heldSince = Math.Min(heldSince, now);
        if (!PictureWork.Wait(Patience) && now - heldSince < LongestHold)
            return false;
        heldSince = double.MaxValue;
        return isForWindow = true;
    }

    /// <summary>Draws the whole picture into the middle of a canvas, with black bars where the shapes differ.</summary>
    public static void Draw(SKCanvas canvas, int width, int height, bool onGpu = false)
    {
        wakeTime = double.MaxValue;
        (float scale, var frame) = Letterbox.Of(width, height);
        Begin(canvas, scale, onGpu);
        DrawAll(canvas, scale, frame);
    }

    /// <summary>Something visible changed, and nobody says where.</summary>
    public static void Mark()
    {
        isOld = true;
        isAllOld = true;
    }

    /// <summary>A widget changed or moved, which it will tell itself.</summary>
    internal static void MarkPart() => isOld = true;

    /// <summary>Gives a new value to a setting that can be seen.</summary>
    internal static void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Mark();
    }

    /// <summary>The same for what decides what covers what.</summary>
    internal static void ChangeOrder(ref int field, int value)
    {
        if (field == value)
            return;
        field = value;
        MarkOrder();
    }

    /// <summary>There are other widgets now, or what covers what has changed.</summary>
    public static void MarkOrder()
    {
        Mark();
        isOrderOld = true;
        OrderNumber++;
    }

    /// <summary>A z of the world as drawing compares it; touches go by the same steps.</summary>
    internal static int ZStep(float worldZ) => (int)MathF.Round(worldZ * DrawOrder.DepthSteps);

    /// <summary>For what moves by itself: the picture is out of date from this moment of game time on.</summary>
    internal static void WakeAt(double gameTime) => wakeTime = Math.Min(wakeTime, gameTime);

    internal static void Add(Camera camera)
    {
        AllCameras.Add(camera);
        MarkOrder();
    }

    internal static void Remove(Camera camera)
    {
        AllCameras.Remove(camera);
        Mark();
    }

    internal static void Reset()
    {
        AllCameras.Clear();
        Captures.Clear();
        HasWindow = false;
        isNewSceneComplete = null;
        fadesInSince = double.MinValue;
        EndFadeIn();
        Order.Clear();
        fade = Color.Clear;
        wakeTime = double.MaxValue;
        heldSince = double.MaxValue;
        MarkOrder();
    }

    private static void DrawAll(SKCanvas canvas, float scale, SKRect frame)
    {
        isOld = false;
        KeepOldScene(canvas);
        canvas.Clear(SKColors.Black);
        canvas.Save();
        canvas.ClipRect(frame);
        foreach (var camera in AllCameras)
        {
            if (camera.Clear == ClearKind.Color)
                canvas.DrawColor(camera.Background.ToSkia(), SKBlendMode.Src);
            Visit(camera.LayerMask, ViewOf(camera, frame, scale), DrawWidget);
        }

        if (fade.A > 0)
            canvas.DrawColor(fade.ToSkia(), SKBlendMode.SrcOver);
        canvas.Restore();
        DrawOldScene(canvas);
        isForWindow = false;
        isOld |= Painter.WantsRefining;
    }

    private static void Begin(SKCanvas canvas, float scale, bool onGpu)
    {
        DrawingNumber++;
        Painter.Canvas = canvas;
        Painter.IsOnGpu = onGpu;
        Painter.PixelsPerUnit = scale;
        Painter.WantsRefining = false;
        if (!isOrderOld)
            return;
        isOrderOld = false;
        AllCameras.Sort(static (a, b) => a.Depth.CompareTo(b.Depth));
        Order.Rebuild();
    }

    private static Painter.View ViewOf(Camera camera, SKRect frame, float scale)
    {
        float k = scale * Screen.Height / 2f / camera.Size;
        var eye = camera.Position;
        return new Painter.View(k, frame.MidX - eye.X * k, frame.MidY + eye.Y * k);
    }

    private static void Visit(int layerMask, in Painter.View view, Action<Widget> visit)
    {
        Clipping.Begin(Painter, view, draws: visit == DrawWidget);
        foreach (var widget in Order.Widgets)
        {
            if ((layerMask & (1 << widget.Object.Layer)) == 0 || widget.Color.A <= 0)
                continue;
            var place = widget.Object.ToWorld;
            if (!Clipping.Enter(Painter, widget, place))
                continue;
            if (redrawn != null && !redrawn.Meets(widget.Appearance.Cover))
                continue;
            Painter.Stand(widget, place, view);
            int depth = Painter.Canvas.SaveCount;
            try
            {
                visit(widget);
            }
            catch (Exception exception)
            {
                Painter.Canvas.RestoreToCount(depth);
                Log.Exception(exception, $"Drawing {widget}");
            }
        }

        Clipping.End(Painter);
    }
}
