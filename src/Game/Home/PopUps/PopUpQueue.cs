namespace Game.Home.PopUps;

/// <summary>
/// Windows that open by themselves come one at a time. Each waits here until the home screen is on top and nothing lies over it, nothing
/// loads, nobody types and the player can touch the screen; the next one opens after it has closed. What another screen has brought may
/// open over that one as well. A restart empties the queue.
/// </summary>
[StartupModel(95)]
public sealed class PopUpQueue() : Proxy("PopUpQueue")
{
    private readonly SortedDictionary<PopUp, Entry> waiting = [];

    /// <summary>A dialog has lain over the home screen. A special offer doesn't follow it, but comes at the next return.</summary>
    private bool holdsOfferBack;

    /// <summary>Whether a window could open over the home screen now.</summary>
    public static bool CanOpenAtHome => IsScreenFree && IsBare(ApplicationFacade.MODULE_HOME) && !IsPlayerLed;

    /// <summary>The screen that the player is on, whatever overlays lie on it.</summary>
    public static string CurrentScreen => ProxyManager.GetProxy<ModuleStackProxy>()?.PeekScreen() ?? "";

    private static string? Top => ProxyManager.GetProxy<ModuleStackProxy>()?.PeekModule();

    private static bool IsScreenFree =>
        MainContainer.instance is { rootCamera.TakesTouches: true }
        && !TextInput.IsWanted
        && !LoadingScene.IsInLoadingScreen
        && !TutorialState.IsOnScreen
        && !LessonsWait.IsDialogOpen;

    private static bool IsChatOpen => MainContainer.GetViewByName(ApplicationFacade.MODULE_CHAT) is ZFChatPanel { showed: true, Object.Shown: true };

    /// <summary>A lesson goes on elsewhere, or a link is about to lead away.</summary>
    private static bool IsPlayerLed => TutorialState.IsRunning || !TutorialState.IsFirstStageOver || LoadingScene.GetDeepLink() != "";

    /// <summary>Lets a window open when its turn comes. If it waits already, it opens in the newer way.</summary>
    /// <param name="open">Opens it, or does nothing if there is no reason left.</param>
    /// <param name="screen">Where it may open besides the home screen.</param>
    public static void Add(PopUp window, Action open, string screen = ApplicationFacade.MODULE_HOME)
    {
        if (ProxyManager.GetProxy<PopUpQueue>() is not { } queue || MainContainer.instance is not { } container)
            return;
        queue.waiting[window] = new Entry(open, screen);
        if (!container.HasCall(queue.OpenNext))
            container.CallLater(queue.OpenNext, 0, every: Clock.NominalFrame);
    }

    /// <summary>There is no reason left for this window.</summary>
    public static void Remove(PopUp window) => ProxyManager.GetProxy<PopUpQueue>()?.waiting.Remove(window);

    /// <summary>Whether this screen is on top and no dialog of its own is open. At home the back key would close one.</summary>
    private static bool IsBare(string screen) =>
        Top == screen && !(screen == ApplicationFacade.MODULE_HOME ? EscapeResponseManager.HasResponses : MainContainer.IsDimmed || IsChatOpen);

    private void OpenNext()
    {
        if (waiting.Count == 0)
        {
            MainContainer.instance?.CancelCall(OpenNext);
            return;
        }

        holdsOfferBack = Top == ApplicationFacade.MODULE_HOME
            && (holdsOfferBack || (waiting.ContainsKey(PopUp.SpecialOffer) && LessonsWait.IsDialogOpen));
        // Nothing may open under a finger.
        while (!Pointer.IsDown && IsScreenFree && FindNext() is { } next)
        {
            waiting.Remove(next.Key);
            next.Value.Open();
        }
    }

    private KeyValuePair<PopUp, Entry>? FindNext()
    {
        foreach (var entry in waiting)
        {
            if (CanOpen(entry.Key, entry.Value.Screen))
                return entry;
        }

        return null;
    }

    private bool CanOpen(PopUp window, string screen) =>
        (IsBare(ApplicationFacade.MODULE_HOME) || IsBare(screen)) && window switch
        {
            // It also gives up a lesson that the player has left.
            PopUp.Lesson => true,
            PopUp.SpecialOffer when holdsOfferBack => false,
            _ => !IsPlayerLed,
        };

    private readonly record struct Entry(Action Open, string Screen);
}
