namespace Game.Home.Callers;

/// <summary>
/// The one door for windows that open by themselves. Whoever wants to open one announces it. The first in line comes in when the home
/// screen is on top and nothing lies over it, nothing loads and the player can touch the screen; the next one after it has closed. A new
/// VIP level is celebrated on the VIP screen as well. Whoever still waits when the game restarts is forgotten.
/// </summary>
[StartupModel(95)]
public sealed class Door() : Proxy("Door")
{
    private readonly SortedDictionary<Caller, Action> waiting = [];

    /// <summary>A dialog has lain over the home screen. A special offer doesn't follow it, but comes at the next return.</summary>
    private bool holdsOfferBack;

    /// <summary>Whether a window could open over the home screen now.</summary>
    public static bool IsOpen => IsFree && IsHomeBare && !IsPlayerLed;

    private static bool IsFree =>
        Top is ApplicationFacade.MODULE_HOME or ApplicationFacade.MODULE_VIP
        && MainContainer.instance is { rootCamera.TakesTouches: true }
        && !LoadingScene.IsInLoadingScreen
        && !TutorialState.IsOnScreen
        && !LessonsWait.IsDialogOpen;

    private static bool IsHomeBare => Top == ApplicationFacade.MODULE_HOME && !EscapeResponseManager.HasResponses;

    /// <summary>A lesson goes on elsewhere, or a link is about to lead away.</summary>
    private static bool IsPlayerLed => TutorialState.IsRunning || !TutorialState.IsFirstStageOver || LoadingScene.GetDeepLink() != "";

    private static string? Top => ProxyManager.GetProxy<ModuleStackProxy>()?.PeekModule();

    /// <summary>Lets a window open when its turn comes. One that waits already opens in the newer way.</summary>
    /// <param name="open">Opens it, or does nothing if there is no reason left.</param>
    public static void Announce(Caller caller, Action open)
    {
        if (ProxyManager.GetProxy<Door>() is not { } door || MainContainer.instance is not { } container)
            return;
        door.waiting[caller] = open;
        if (!container.HasCall(door.LetIn))
            container.CallLater(door.LetIn, 0, every: Clock.NominalFrame);
    }

    /// <summary>There is no reason left for this window.</summary>
    public static void Withdraw(Caller caller) => ProxyManager.GetProxy<Door>()?.waiting.Remove(caller);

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
            next.Value();
        }
    }

    private KeyValuePair<Caller, Action>? FindNext()
    {
        foreach (KeyValuePair<Caller, Action> caller in waiting)
        {
            if (MayComeIn(caller.Key))
                return caller;
        }

        return null;
    }

    private bool MayComeIn(Caller caller) => caller switch
    {
        // It also gives up a lesson that the player has left.
        Caller.Lesson => IsHomeBare,
        Caller.VipLevelUp when Top == ApplicationFacade.MODULE_VIP => !IsPlayerLed,
        Caller.SpecialOffer when holdsOfferBack => false,
        _ => IsHomeBare && !IsPlayerLed,
    };
}
