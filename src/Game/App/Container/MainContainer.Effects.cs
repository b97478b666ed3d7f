using System.Collections;

namespace Game.App.Container;

// Fades to black, shakes and the map's loading animation.
public partial class MainContainer
{
    private const float LongestDark = 3;
    private const float ShakeRadius = 10;
    private const float MapLoadingDepth = -520;
    private const float DailyQuestPause = 0.1f;

    private static readonly Color trans = new(0, 0, 0, 0);
    private static readonly Color opacity = Color.Black;

    private ScreenFade? cf;
    private bool bDark;
    private ViewObject? mapLoading;

    /// <summary>A routine: fades to black within some seconds. If nobody fades back, the container does.</summary>
    public IEnumerator ScreenFadeIn(float time)
    {
        FadeScreen(trans, opacity, time);
        DisableTouch(true, owner: cf!);
        bDark = true;
        CallLater(AutoFadeOut, time > 0 ? LongestDark * time : LongestDark);
        yield return null;
    }

    /// <summary>A routine: fades back from black.</summary>
    public IEnumerator ScreenFadeOut(float time)
    {
        if (!bDark)
            yield break;
        bDark = false;
        FadeScreen(opacity, trans, time);
        yield return null;
        CallLater(DestroyCameraFade, time);
    }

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
    public void DestroyCameraFade()
    {
        cf.OrNone()?.Object.Destroy();
        cf = null;
    }

    public void Shake(float _time = 1f) => StartRoutine(ShakeFor(_time));

    /// <summary>Blocks touch and plays the map's loading animation; after five seconds it ends by itself.</summary>
    public void MapFocusIn()
    {
        DisableTouch(true, owner: nameof(MapFocusIn));
        if (!mapLoading.IsAlive() && AddView("Views/LoadingAnimation") is { } animation)
        {
            mapLoading = animation;
            animation.LocalPosition = animation.LocalPosition with { Z = MapLoadingDepth };
            animation.Get<Transition>()!.FocusIn();
        }

        CallLater(MapFocusOut, 5);
    }

    public void MapFocusOut()
    {
        CancelCall(MapFocusOut);
        if (mapLoading.IsAlive())
        {
            mapLoading.Get<Transition>()!.FocusOut();
            CallLater(ClearMapLoading, 2);
        }

        DisableTouch(false, owner: nameof(MapFocusIn));
        DisableTouchForAWhile(1);
    }

    /// <summary>Opens the daily quests after a short pause without touch.</summary>
    public void ShowDailyQuest(DailyQuestVO vo)
    {
        DisableTouchForAWhile(DailyQuestPause);
        CallLater(() => Send(ApplicationFacade.NOTIFICATION_DAILY_QUEST_INFO, vo), DailyQuestPause);
    }

    private void FadeScreen(Color from, Color to, float seconds)
    {
        cf = cf.OrNone() ?? ScreenFade.Make(uiRoot.Object);
        cf.Fade(from, to, seconds);
    }

    private IEnumerator ShakeFor(float seconds)
    {
        for (float left = seconds; left > 0; left -= Clock.FrameTime)
        {
            (float sin, float cos) = MathF.SinCos(Dice.Shared.NextSingle() * MathF.Tau);
            float radius = ShakeRadius * MathF.Sqrt(Dice.Shared.NextSingle());
            RootPanel.LocalPosition = new Vector3(cos * radius, sin * radius, 0);
            yield return null;
        }

        RootPanel.LocalPosition = Vector3.Zero;
    }

    private void ClearMapLoading()
    {
        if (mapLoading.IsAlive())
            mapLoading.Destroy();
        mapLoading = null;
    }
}
