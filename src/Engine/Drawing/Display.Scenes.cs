using SkiaSharp;

namespace Engine.Drawing;

// A change of scene: a window goes on showing the old one until the new one is complete, which then fades in over it.
public static partial class Display
{
    private const double FadeInSeconds = 0.2;
    private const double LongestWait = 0.8;

    private static readonly SKPaint OldScenePaint = new();
    private static Func<bool>? isNewSceneComplete;
    private static double sceneChangedAt;
    private static double fadesInSince = double.MinValue;

    /// <summary>What the window showed; null unless a new scene is fading in.</summary>
    private static SKImage? oldScene;

    /// <summary>The next drawing is for a window, whose canvas still has the last one.</summary>
    private static bool isForWindow;

    /// <summary>A player aims at what the window shows. Without one, as in tests, touches go to what is there.</summary>
    public static bool HasWindow { get; set; }

    /// <summary>The window still shows a scene that is over, or mostly so.</summary>
    public static bool ShowsOldScene =>
        HasWindow && (isNewSceneComplete != null || (oldScene != null && Clock.GameTime < SceneSeenSince));

    /// <summary>The game time since which the player sees the scene.</summary>
    internal static double SceneSeenSince => fadesInSince + FadeInSeconds / 2;

    private static bool AwaitsScene =>
        isNewSceneComplete != null && Clock.GameTime - sceneChangedAt < LongestWait && !isNewSceneComplete();

    /// <summary>A new scene begins now. Pictures that are slower than others come in later.</summary>
    public static void ChangeScene(Func<bool> isComplete)
    {
        isNewSceneComplete = isComplete;
        sceneChangedAt = Clock.GameTime;
        Mark();
    }

    private static void KeepOldScene(SKCanvas canvas)
    {
        if (!isForWindow || isNewSceneComplete == null)
            return;
        EndFadeIn();
        isNewSceneComplete = null;
        fadesInSince = Clock.GameTime;
        oldScene = CopyOf(canvas.Surface);
    }

    private static void DrawOldScene(SKCanvas canvas)
    {
        if (!isForWindow || oldScene == null)
            return;
        double left = 1 - (Clock.GameTime - fadesInSince) / FadeInSeconds;
        if (left <= 0)
        {
            EndFadeIn();
            return;
        }

        OldScenePaint.Color = SKColors.White.WithAlpha((byte)(255 * left));
        canvas.DrawImage(oldScene, 0, 0, SKSamplingOptions.Default, OldScenePaint);
        Mark();
    }

    private static void EndFadeIn()
    {
        oldScene?.Dispose();
        oldScene = null;
    }

    private static SKImage? CopyOf(SKSurface? surface)
    {
        // A snapshot would move the surface's pixels, which a window may share.
        using var pixels = surface?.PeekPixels();
        return pixels != null ? SKImage.FromPixelCopy(pixels) : surface?.Snapshot();
    }
}
