using System.Collections;

namespace Game.App.Container;

/// <summary>The one picture behind all screens, and the frozen one that the guild war puts in its place.</summary>
internal sealed class Backdrop(Picture? picture, Picture? frozen)
{
    private const int Depth = 2;
    private const float CaptureDelay = 0.5f;

    private Texture? lastCapture;

    /// <summary>The path or name asked for last. A download that arrives for another one is dropped.</summary>
    public static string? Wanted { get; set; }

    /// <summary>Name of the module that came on screen last. It may have a room of its own.</summary>
    public static string Module { get; set; } = "";

    public bool IsComplete =>
        picture.OrNone() is not { Object.Shown: true } shown || string.Equals(shown.Texture?.Name, Wanted, StringComparison.OrdinalIgnoreCase);

    /// <summary>Shows a built-in picture, or the room of the module that asks; without a path there is none.</summary>
    public void Show(string? path)
    {
        path ??= "";
        string room = Rooms.Choose(path, Module);
        if (room == path || room.Contains('/'))
            ShowBuiltIn(room);
        else if (room != Wanted)
            Download(room, isShown: true);
    }

    public void ShowUsual() => Show(Rooms.Usual);

    /// <summary>Shows the usual picture until the downloaded one is there.</summary>
    public void ShowDownload(string name, bool isShown)
    {
        if (Rooms.Choose(name, Module) == name)
            Download(name, isShown);
        else
            Show(name);
    }

    /// <summary>All backgrounds are 16:9. On other screens they hang over two edges, so that a moon stays round.</summary>
    public void Fit()
    {
        const float ratio = 16 / 9f;
        picture.OrNone()?.LocalScale = new Vector3(Math.Max(Screen.Width, Screen.Height * ratio), Math.Max(Screen.Height, Screen.Width / ratio), 1);
    }

    /// <summary>A routine: captures some layers half a second from now.</summary>
    public IEnumerator Capture(int layerMask, Action? done)
    {
        yield return Wait.Seconds(CaptureDelay);
        Display.Capture(layerMask, texture =>
        {
            lastCapture?.Discard();
            lastCapture = texture;
            done?.Invoke();
        });
    }

    /// <summary>Shows the last capture in front of the picture; without a capture nothing changes.</summary>
    public void ShowCapture(bool show)
    {
        if (!frozen.IsAlive() || (show && lastCapture == null))
            return;
        frozen.SetActive(show);
        if (show)
            Utils.SetFixedTexture(frozen, lastCapture, topLeft: false);
    }

    public void ForgetCapture()
    {
        lastCapture?.Discard();
        lastCapture = null;
        frozen.OrNone()?.Texture = null;
    }

    private void ShowBuiltIn(string path)
    {
        if (!picture.IsAlive())
            return;
        bool isShown = path != "";
        if (!isShown || path != Wanted)
            picture.Texture?.Unload();
        Wanted = isShown ? path : null;
        picture.SetActive(isShown);
        if (!isShown)
            return;
        Utils.SetTexture(picture, path, topLeft: false, makePixelPerfect: false);
        picture.Depth = Depth;
    }

    private void Download(string name, bool isShown)
    {
        if (picture.OrNone()?.Get<OTA_Texture>() is not { } loader)
            return;
        ShowBuiltIn(Rooms.Usual);
        Wanted = name;
        loader.SetMainBackgroundRes(name, isShown);
        loader.SetActive(isShown);
        if (!IsComplete)
            MainContainer.ChangeScene();
    }
}
