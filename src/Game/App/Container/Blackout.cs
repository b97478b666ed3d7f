using System.Collections;

namespace Game.App.Container;

/// <summary>Fades the screen to black and back. The player can't touch it meanwhile.</summary>
internal sealed class Blackout(MainContainer container)
{
    private const float LongestDark = 3;

    private static readonly Color Nothing = Color.Black.WithAlpha(0);

    private ScreenFade? fade;
    private bool isDark;

    /// <summary>A routine. If nobody fades back, the container does.</summary>
    public IEnumerator Begin(float seconds)
    {
        Fade(Nothing, Color.Black, seconds);
        MainContainer.DisableTouch(true, owner: fade!);
        isDark = true;
        container.CallLater(container.AutoFadeOut, seconds > 0 ? LongestDark * seconds : LongestDark);
        yield return null;
    }

    /// <summary>A routine.</summary>
    public IEnumerator End(float seconds)
    {
        if (!isDark)
            yield break;
        isDark = false;
        Fade(Color.Black, Nothing, seconds);
        yield return null;
        container.CallLater(EndNow, seconds);
    }

    /// <summary>The touch lock ends with it.</summary>
    public void EndNow()
    {
        fade.OrNone()?.Object.Destroy();
        fade = null;
    }

    private void Fade(Color from, Color to, float seconds)
    {
        fade = fade.OrNone() ?? ScreenFade.Make(container.uiRoot.Object);
        fade.Fade(from, to, seconds);
    }
}
