using SkiaSharp;

namespace Engine.Drawing;

public static partial class Display
{
    private static readonly List<CaptureRequest> Captures = [];

    /// <summary>Draws some layers into a texture of the screen's size at the end of this frame.</summary>
    public static void Capture(int layerMask, Action<Texture> done) =>
        Captures.Add(new CaptureRequest(layerMask, ViewOfScreen(), Color.Clear, done));

    /// <summary>The same as a camera sees them now; it may be hidden or gone by then.</summary>
    public static void Capture(Camera camera, Action<Texture> done)
    {
        var ground = camera.Clear == ClearKind.Color ? camera.Background : Color.Clear;
        Captures.Add(new CaptureRequest(camera.LayerMask, ViewOf(camera, SKRect.Create(Screen.Width, Screen.Height), 1f), ground, done));
    }

    internal static void TakeCaptures()
    {
        if (Captures.Count == 0)
            return;
        var requests = Captures.ToArray();
        Captures.Clear();
        foreach (var request in requests)
        {
            var info = new SKImageInfo(Screen.Width, Screen.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul);
            using var surface = SKSurface.Create(info);
            DrawCapture(surface.Canvas, request);
            // The texture stays, so what was only drawn quickly is drawn again.
            if (Painter.WantsRefining)
                DrawCapture(surface.Canvas, request);
            var texture = Texture.FromImage("Capture", surface.Snapshot());
            try
            {
                request.Done(texture);
            }
            catch (Exception exception)
            {
                Log.Exception(exception, "Handing over a capture");
            }
        }
    }

    private static void DrawCapture(SKCanvas canvas, in CaptureRequest request)
    {
        Begin(canvas, 1f, onGpu: false);
        canvas.Clear(request.Ground.A > 0 ? request.Ground.ToSkia() : SKColors.Transparent);
        Visit(request.LayerMask, request.View, DrawWidget);
    }

    private static Painter.View ViewOfScreen() => new(Screen.Height / 2f, Screen.Width / 2f, Screen.Height / 2f);

    private readonly record struct CaptureRequest(int LayerMask, Painter.View View, Color Ground, Action<Texture> Done);
}
