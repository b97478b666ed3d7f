namespace Game.App;

// The one picture behind all screens, and the frozen one that the guild war puts in its place.
public partial class MainContainer
{
    private const string DefaultBackground = "Bg/bg_deck";
    private const int BackgroundDepth = 2;

    /// <summary>
    /// The background asked for last. A download that arrives for another one is dropped.
    /// </summary>
    public static string? lastBGPath;

    /// <summary>The last capture of the guild war's layer.</summary>
    public static Texture? screenCapture;

    public Picture background = null!;
    public Picture fixedBackground = null!;

    /// <summary>Shows a built-in picture; without a path the background goes.</summary>
    public static void SetBackground(string? path = null) => throw new NotImplementedException();

    public static void SetDefaultBackGround() => SetBackground(DefaultBackground);

    /// <summary>Shows the default background until the downloaded picture is there.</summary>
    public static void SetOTABackground(string resName, bool bNeedShow = true) => throw new NotImplementedException();

    /// <summary>Shows the last capture as background; without a capture nothing changes.</summary>
    public static void SetFixedBackground(bool show) => throw new NotImplementedException();

    public static void ClearFixedBackground() => throw new NotImplementedException();

    /// <summary>Captures the guild war's layer half a second from now; then calls back.</summary>
    public static void CaptureCamera(Action? finishCallback) => throw new NotImplementedException();

    public static void SetCameraClearFlags(ClearKind clearFlag) => throw new NotImplementedException();

    public static void SetCameraBackGround(Color color) => throw new NotImplementedException();
}
