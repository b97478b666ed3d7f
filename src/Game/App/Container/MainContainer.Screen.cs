using System.Collections;
using System.Globalization;

namespace Game.App.Container;

// What lies behind, around and over the screens.
public partial class MainContainer
{
    public Picture background = null!;
    public Picture fixedBackground = null!;

    /// <summary>The side tool bar.</summary>
    public ToolBarPanelView? toolBarPanel;

    /// <summary>The bar of stamina and mana.</summary>
    public ABP? apBp;

    public Sprite? screenMask;
    public Sprite? screenMask_2;
    public ToolTip? tooltip;
    public HintStrip? hints;
    public ScreenLog? screenLog;

    /// <summary>The background asked for last. A download that arrives for another one is dropped.</summary>
    public static string? lastBGPath
    {
        get => Backdrop.Wanted;
        set => Backdrop.Wanted = value;
    }

    /// <summary>Another scene comes. The player sees it when what it asks the server for and its pictures are there.</summary>
    public static void ChangeScene() => Display.ChangeScene(
        static () => instance is not { } container
            || (!container.waits.BlockTouch && container.backdrop.IsComplete && !BaseAssetBundleProvider.Instance.IsLoading));

    /// <summary>Shows a built-in picture; without a path the background goes.</summary>
    public static void SetBackground(string? path = null) => instance?.backdrop.Show(path);

    public static void SetDefaultBackGround() => instance?.backdrop.ShowUsual();

    /// <summary>Shows the default background until the downloaded picture is there.</summary>
    public static void SetOTABackground(string resName, bool bNeedShow = true) => instance?.backdrop.ShowDownload(resName, bNeedShow);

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

    /// <summary>Captures the guild war's layer half a second from now; then calls back.</summary>
    public static void CaptureCamera(Action? finishCallback) =>
        instance?.StartRoutine(instance.backdrop.Capture(Layers.Mask(WarLayer), finishCallback));

    /// <summary>Shows the last capture as background; without a capture nothing changes.</summary>
    public static void SetFixedBackground(bool show) => instance?.backdrop.ShowCapture(show);

    public static void ClearFixedBackground() => instance?.backdrop.ForgetCapture();

    public static void SetCameraClearFlags(ClearKind clearFlag) => instance?.mCamera.OrNone()?.Clear = clearFlag;

    public static void SetCameraBackGround(Color color) => instance?.rootCamera.OrNone()?.Background = color;

    /// <summary>
    /// Shows or hides the single mask: behind <paramref name="CoveredByObj"/> when it is given, else in front of all
    /// modules, or with <paramref name="bShowMenu"/> behind the tool bar. It goes by itself when <paramref name="owner"/> is hidden
    /// or destroyed.
    /// </summary>
    public static void ShowScreenMask(
        bool bShow,
        bool bShowMenu = false,
        bool bCloseOnTap = false,
        Action? OnCloseJob = null,
        ViewObject? CoveredByObj = null,
        float defaultAlpha = 0.6f,
        Component? owner = null) =>
        instance?.masks.ShowSingle(bShow, bShowMenu, bCloseOnTap ? OnCloseJob ?? (static () => { }) : null, CoveredByObj, defaultAlpha, owner);

    /// <summary>Adds or takes away one user of the counted mask, which is shown while it has any.</summary>
    public static void ShowScreenMaskWithCounter(
        object user, bool bShow, bool bShowMenu = false, float fadeInDuration = 0, float _alpha = 0.7f, Action? _tapAction = null) =>
        instance?.masks.Count(user, bShow, fadeInDuration, _alpha, _tapAction);

    /// <summary>Whether one of the masks lies over the screen, as it does while a dialog is open.</summary>
    public static bool IsDimmed => instance?.masks.AreShown == true;

    /// <summary>Shows a text at a place in the target's space.</summary>
    public static void ShowTooltip(string content, ViewObject target, Vector3 offset) => instance?.tooltip.OrNone()?.Show(content, target, offset);

    public static void HideTooltip() => instance?.CloseTooltip();

    public static void ActiveApBp(bool bShow) => instance?.apBp.OrNone()?.SetActive(bShow);

    /// <summary>Takes the tool bar away at once.</summary>
    public static void HideSideBar(bool bHideBuyMore = true, Action<ViewObject>? cb = null) =>
        Send(ApplicationFacade.HIDE_SIDE_TOOL_BAR, new HideSideBarParam { bNow = true, bHideBuyMore = bHideBuyMore, cb = cb });

    /// <summary>Lets the tool bar and the top bar slide away.</summary>
    public static void MoveDownSidebar(Action<ViewObject>? cb = null) =>
        Send(ApplicationFacade.HIDE_SIDE_TOOL_BAR, new HideSideBarParam { bHideBuyMore = true, bHideTopBar = true, cb = cb });

    /// <summary>Shows the tool bar with a menu.</summary>
    public static void MoveUpSideBar(string? modName)
    {
        if (!string.IsNullOrEmpty(modName))
            Send(ApplicationFacade.SHOW_SIDE_TOOL_BAR, modName);
    }

    public static void EnableSideButtonByTag(string tag, bool enabled = true) =>
        Send(ApplicationFacade.SET_SIDE_BAR_GRAY, new SideButtonGrayVO(tag, !enabled));

    public static void AddLog(string log)
    {
        if (FPSDisplay.showFPSInDebug)
            instance?.screenLog.OrNone()?.Write($"{Clock.Now.ToString("hh:mm:ss.f", CultureInfo.InvariantCulture)}: {log}");
    }

    public void CloseTooltip() => tooltip.OrNone()?.Hide();

    /// <summary>A tap on either mask.</summary>
    public void OnScreenMaskTap() => masks.Tap();

    /// <summary>Shows a short message that belongs to no screen.</summary>
    public void ShowHintMsg(ServerTipMsg msg) => hints.OrNone()?.Show(DataStr.getString(msg.key ?? "", msg.est?.ToArray<object?>()));

    /// <summary>A short message has faded.</summary>
    public void FadeOutHintMsg(TweenColor fade) => hints.OrNone()?.Hide(fade.Object);

    /// <summary>A routine: fades to black within some seconds. If nobody fades back, the container does.</summary>
    public IEnumerator ScreenFadeIn(float time) => blackout.Begin(time);

    /// <summary>A routine: fades back from black.</summary>
    public IEnumerator ScreenFadeOut(float time) => blackout.End(time);

    /// <summary>A routine: fades to black and back.</summary>
    public IEnumerator FadeInAndOut(float durTime)
    {
        StartRoutine(ScreenFadeIn(durTime));
        yield return Wait.Seconds(durTime);
        StartRoutine(ScreenFadeOut(durTime));
        yield return null;
    }

    public void AutoFadeOut() => StartRoutine(ScreenFadeOut(0.1f));

    /// <summary>Ends any fade, and its touch lock with it.</summary>
    public void DestroyCameraFade() => blackout.EndNow();

    public void Shake(float _time = 1f) => StartRoutine(ShakeFor(_time));

    /// <summary>Blocks touch and plays the map's loading animation; after five seconds it ends by itself.</summary>
    public void MapFocusIn() => mapLoading.Begin();

    public void MapFocusOut() => mapLoading.End();

    private static void Send(string notification, object? body = null) =>
        ApplicationFacade.Instance.SendNotification(notification, body);

    private IEnumerator ShakeFor(float seconds)
    {
        const float widest = 10;

        for (float left = seconds; left > 0; left -= Clock.FrameTime)
        {
            (float sin, float cos) = MathF.SinCos(Dice.Shared.NextSingle() * MathF.Tau);
            float radius = widest * MathF.Sqrt(Dice.Shared.NextSingle());
            RootPanel.LocalPosition = new Vector3(cos * radius, sin * radius, 0);
            yield return null;
        }

        RootPanel.LocalPosition = Vector3.Zero;
    }
}
