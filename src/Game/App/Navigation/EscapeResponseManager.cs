namespace Game.App.Navigation;

/// <summary>
/// Gives the back key to whoever can be closed: the shown screen, dialog or button with the highest priority, among
/// equals the one that came last. What the top module covers comes after all others. With nobody there, the key asks to
/// quit, but only on the outermost screens. A lesson that keeps the player from all of them is offered to be skipped.
/// </summary>
public sealed class EscapeResponseManager : Component
{
    /// <summary>Screens that the back key leads out of only by quitting.</summary>
    private static readonly HashSet<string> Outermost =
    [
        ApplicationFacade.MODULE_HOME, ApplicationFacade.MODULE_STORY_BOARD, ApplicationFacade.MODULE_DOWNLOAD_OTA_RESOURCE,
        ApplicationFacade.MODULE_FACTION,
    ];

    private static EscapeResponseManager? instance_;

    /// <summary>Somebody else wants the back key to count as pressed in the next frame.</summary>
    public static bool frameEscape;

    /// <summary>The next pause ends the program.</summary>
    public static bool QuitGame;

    private readonly List<Response> responseList_ = [];

    private Response? First => responseList_.Where(static response => response.Target.IsAlive())
        .OrderBy(static response => ProxyManager.GetProxy<ModuleStackProxy>()?.IsCovered(response.Target)).FirstOrDefault();

    /// <summary>The back key would close something. On the bare home screen it asks to quit.</summary>
    public static bool HasResponses =>
        instance_.IsAlive() && instance_.responseList_.Exists(static response => response.Target.IsAlive() && response.Target.Shown);

    public static void CreateInstance()
    {
        if (instance_.IsAlive())
            return;
        instance_ = World.FindComponent<EscapeResponseManager>(hiddenToo: true);
        if (instance_ != null)
            return;
        var thing = new ViewObject("EscapeResponse", World.Root);
        instance_ = thing.Add<EscapeResponseManager>();
        // Responders of the first scene and of the main scene stand in one list.
        Scenes.Keep(thing);
    }

    /// <summary>The back key calls a method of this object from now on. A second registration changes nothing.</summary>
    public static void RegisterResponse(ViewObject responder, string functionName, int priority = 0)
    {
        CreateInstance();
        instance_!.Add(new Response(responder, functionName, priority));
    }

    public static void UnRegisterResponse(ViewObject responder)
    {
        if (instance_.IsAlive())
            instance_.responseList_.RemoveAll(response => response.Target == responder);
    }

    /// <summary>Among equals those on this view come first again, as if it had been shown last.</summary>
    public static void Prefer(ViewObject view)
    {
        if (!instance_.IsAlive())
            return;
        Response[] preferred = [.. instance_.responseList_.Where(response => response.Target.IsAlive() && response.Target.IsUnder(view)).Reverse()];
        instance_.responseList_.RemoveAll(preferred.Contains);
        foreach (var response in preferred)
            instance_.Add(response);
    }

    /// <summary>Lets the game do what a pause demands and then ends the program.</summary>
    public static void Quit()
    {
        QuitGame = true;
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.APP_PAUSE, true);
        World.RequestQuit();
    }

    /// <summary>The same for the device's own quit dialog.</summary>
    public void Push(string? text) => Quit();

    protected override void Created() => Pointer.LeadsBack = static clicked => instance_.IsAlive() && instance_.LeadsBack(clicked);

    protected override void Frame()
    {
        bool isPressed = frameEscape || Keys.IsBackPressed;
        frameEscape = false;
        if (isPressed && MainContainer.instance?.rootCamera.OrNone() is { TakesTouches: true })
            Respond();
    }

    private void Add(Response response)
    {
        if (responseList_.Exists(known => known.Target == response.Target))
            return;
        int place = responseList_.FindIndex(known => known.Priority <= response.Priority);
        responseList_.Insert(place < 0 ? responseList_.Count : place, response);
    }

    private void Respond()
    {
        // What the player is dragging goes back. Let go later, it would be dropped on a screen that is sliding away.
        Pointer.DropAll();
        responseList_.RemoveAll(static response => !response.Target.IsAlive());
        // A lesson waits while a dialog is open.
        if ((TutorialState.IsOnScreen || TutorialState.AnswersForServer) && !LessonsWait.IsDialogOpen)
            ProxyManager.GetProxy<FTEProxy>()?.OfferToSkip();
        else if (First is { } first)
        {
            // Like a click, the key goes past nothing that is still to be seen.
            if (first.Target.Get<TouchBox>() is not { AwaitsNew: true })
                first.Target.Send(first.FunctionName);
        }
        else if (ProxyManager.GetProxy<ModuleStackProxy>() is { } stack && Outermost.Contains(stack.PeekModule()))
            MainContainer.JNativeQuitGame();
    }

    /// <summary>Whether a click does what the back key would do, were there no lesson.</summary>
    private bool LeadsBack(ViewObject clicked) => First is { } first
        && (first.Target == clicked
            || (clicked.Get<ButtonMessage>() is { } call && call.Target == first.Target && call.Method == first.FunctionName));

    private sealed record Response(ViewObject Target, string FunctionName, int Priority);
}
