namespace Game.Home.Callers;

/// <summary>
/// The one door for windows that open by themselves. Whoever wants to open one announces it. The first in line comes in when the home
/// screen is on top and nothing lies over it, nothing loads and the player can touch the screen; the next one after it has closed. What
/// another screen has brought may open over that one as well. Whoever still waits when the game restarts is forgotten.
/// </summary>
[StartupModel(95)]
public sealed class Door() : Proxy("Door")
{
    private readonly SortedDictionary<Caller, Visitor> waiting = [];

    /// <summary>A dialog has lain over the home screen. A special offer doesn't follow it, but comes at the next return.</summary>
    private bool holdsOfferBack;

    /// <summary>Whether a window could open over the home screen now.</summary>
    public static bool IsOpen => IsFree && IsBare(ApplicationFacade.MODULE_HOME) && !IsPlayerLed;

    /// <summary>The screen that the player is on, whatever overlays lie on it.</summary>
    public static string Here => ProxyManager.GetProxy<ModuleStackProxy>()?.PeekScreen() ?? "";

    private static string? Top => ProxyManager.GetProxy<ModuleStackProxy>()?.PeekModule();

    private static bool IsFree =>
        MainContainer.instance is { rootCamera.TakesTouches: true }
        && !LoadingScene.IsInLoadingScreen
        && !TutorialState.IsOnScreen
        && !LessonsWait.IsDialogOpen;

    /// <summary>A lesson goes on elsewhere, or a link is about to lead away.</summary>
    private static bool IsPlayerLed => TutorialState.IsRunning || !TutorialState.IsFirstStageOver || LoadingScene.GetDeepLink() != "";

    /// <summary>Lets a window open when its turn comes. One that waits already opens in the newer way.</summary>
    /// <param name="open">Opens it, or does nothing if there is no reason left.</param>
    /// <param name="place">Where it may open besides the home screen.</param>
    public static void Announce(Caller caller, Action open, string place = ApplicationFacade.MODULE_HOME)
    {
        if (ProxyManager.GetProxy<Door>() is not { } door || MainContainer.instance is not { } container)
            return;
        door.waiting[caller] = new Visitor(open, place);
        if (!container.HasCall(door.LetIn))
            container.CallLater(door.LetIn, 0, every: Clock.NominalFrame);
    }

    /// <summary>There is no reason left for this window.</summary>
    public static void Withdraw(Caller caller) => ProxyManager.GetProxy<Door>()?.waiting.Remove(caller);

    /// <summary>Whether this screen is on top and no dialog of its own is open. At home the back key would close one.</summary>
    private static bool IsBare(string screen) =>
        Top == screen && !(screen == ApplicationFacade.MODULE_HOME ? EscapeResponseManager.HasResponses : MainContainer.IsDimmed);

    private void LetIn()
    {
        if (waiting.Count == 0)
        {
            MainContainer.instance?.CancelCall(LetIn);
            return;
        }

        holdsOfferBack = Top == ApplicationFacade.MODULE_HOME
            && (holdsOfferBack || (waiting.ContainsKey(Caller.SpecialOffer) && LessonsWait.IsDialogOpen));
        // Nothing may slip under a finger.
        while (!Pointer.IsDown && IsFree && FindNext() is { } next)
        {
            waiting.Remove(next.Key);
            next.Value.Open();
        }
    }

    private KeyValuePair<Caller, Visitor>? FindNext()
    {
        foreach (KeyValuePair<Caller, Visitor> visitor in waiting)
        {
            if (MayComeIn(visitor.Key, visitor.Value.Place))
                return visitor;
        }

        return null;
    }

    private bool MayComeIn(Caller caller, string place) =>
        (IsBare(ApplicationFacade.MODULE_HOME) || IsBare(place)) && caller switch
        {
            // It also gives up a lesson that the player has left.
            Caller.Lesson => true,
            Caller.SpecialOffer when holdsOfferBack => false,
            _ => !IsPlayerLed,
        };

    private readonly record struct Visitor(Action Open, string Place);
}
