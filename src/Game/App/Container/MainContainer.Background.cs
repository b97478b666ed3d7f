using System.Collections;

namespace Game.App.Container;

// The one picture behind all screens, and the frozen one that the guild war puts in its place.
public partial class MainContainer
{
    private const string DefaultBackground = "Bg/bg_deck";
    private const int BackgroundDepth = 2;
    private const string WarLayer = "GvGBattle";
    private const float CaptureDelay = 0.5f;

    /// <summary>The background asked for last. A download that arrives for another one is dropped.</summary>
    public static string? lastBGPath;

    /// <summary>The last capture of the guild war's layer.</summary>
    public static Texture? screenCapture;

    public Picture background = null!;
    public Picture fixedBackground = null!;

    private static bool IsBackgroundComplete =>
        instance?.background.OrNone() is not { Object.Shown: true } picture
        || string.Equals(picture.Texture?.Name, lastBGPath, StringComparison.OrdinalIgnoreCase);

    /// <summary>Shows a built-in picture; without a path the background goes.</summary>
    public static void SetBackground(string? path = null)
    {
        if (instance?.background.OrNone() is not { } picture)
            return;
        bool isShown = !string.IsNullOrEmpty(path);
        if (!isShown || path != lastBGPath)
            picture.Texture?.Unload();
        lastBGPath = isShown ? path : null;
        picture.SetActive(isShown);
        if (!isShown)
            return;
        Utils.SetTexture(picture, path, topLeft: false, makePixelPerfect: false);
        picture.Depth = BackgroundDepth;
    }

    /// <summary>Another scene comes. The player sees it when what it asks the server for and its pictures are there.</summary>
    public static void ChangeScene() => Display.ChangeScene(
        static () => instance is not { BlocksForServer: true } && IsBackgroundComplete && !BaseAssetBundleProvider.Instance.IsLoading);

    public static void SetDefaultBackGround() => SetBackground(DefaultBackground);

    /// <summary>Shows the default background until the downloaded picture is there.</summary>
    public static void SetOTABackground(string resName, bool bNeedShow = true)
    {
        if (instance?.background.OrNone()?.Get<OTA_Texture>() is not { } loader)
            return;
        SetDefaultBackGround();
        lastBGPath = resName;
        loader.SetMainBackgroundRes(resName, bNeedShow);
        loader.SetActive(bNeedShow);
        if (!IsBackgroundComplete)
            ChangeScene();
    }

    /// <summary>Shows a background that <see cref="lastBGPath"/> once named: a path is built in, a bare name is downloaded.</summary>
    public static void RestoreBackground(string? remembered)
    {
        if (string.IsNullOrEmpty(remembered))
            return;

        if (remembered.Contains('/'))
            SetBackground(remembered);
        else
            SetOTABackground(remembered);
    }

    /// <summary>Shows the last capture as background; without a capture nothing changes.</summary>
    public static void SetFixedBackground(bool show)
    {
        if (instance?.fixedBackground.OrNone() is not { } picture)
            return;
        if (show && screenCapture == null)
            return;
        picture.SetActive(show);
        if (show)
            Utils.SetFixedTexture(picture, screenCapture, topLeft: false);
    }

    public static void ClearFixedBackground()
    {
        screenCapture?.Discard();
        screenCapture = null;
        if (instance?.fixedBackground.OrNone() is { } picture)
            picture.Texture = null;
    }

    /// <summary>Captures the guild war's layer half a second from now; then calls back.</summary>
    public static void CaptureCamera(Action? finishCallback) => instance?.StartRoutine(Capture(finishCallback));

    public static void SetCameraClearFlags(ClearKind clearFlag)
    {
        if (instance?.mCamera.OrNone() is { } camera)
            camera.Clear = clearFlag;
    }

    public static void SetCameraBackGround(Color color)
    {
        if (instance?.rootCamera.OrNone() is { } camera)
            camera.Background = color;
    }

    /// <summary>All backgrounds are 16:9. On other screens they hang over two edges, so that a moon stays round.</summary>
    private void FitBackground()
    {
        const float ratio = 16 / 9f;
        background.OrNone()?.LocalScale = new Vector3(Math.Max(Screen.Width, Screen.Height * ratio), Math.Max(Screen.Height, Screen.Width / ratio), 1);
    }

    private static IEnumerator Capture(Action? done)
    {
        yield return Wait.Seconds(CaptureDelay);
        Display.Capture(Layers.Mask(WarLayer), texture =>
        {
            screenCapture?.Discard();
            screenCapture = texture;
            done?.Invoke();
        });
    }
}
