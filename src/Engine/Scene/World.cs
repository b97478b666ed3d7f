namespace Engine.Scene;

/// <summary>
/// All that lives, and the frame that moves it: input, fixed steps, frame steps, routines and tweens, late steps, followed
/// values, requested layouts; then drawing; then <see cref="EndFrame"/>.
/// </summary>
public static class World
{
    /// <summary>A start takes some 200 frames without a pause, which the player waits for.</summary>
    public const float ShortestFrame = 0.001f;

    private const float LongestFrame = 0.25f;
    private static double owedFixedTime;

    static World() => Life.MakeRoot(Root);

    /// <summary>Parent of the scenes and of what outlives them.</summary>
    public static ViewObject Root { get; private set; } = new("World");

    /// <summary>Pausing and resuming, as when the window is minimised.</summary>
    public static event Action<bool>? Paused;

    /// <summary>The player turns to another window, while the game goes on.</summary>
    public static event Action? TurnedAway;

    /// <summary>The player is back from another window.</summary>
    public static event Action? CameBack;

    public static event Action? Quitting;

    /// <summary>The game asks the program to end.</summary>
    public static bool IsQuitRequested { get; private set; }

    /// <summary>
    /// Frames follow each other without waiting, each for the real time that passed. The game wants that while it loads
    /// and nobody has to read anything.
    /// </summary>
    public static bool IsHurried { get; set; }

    /// <summary>One frame up to its drawing.</summary>
    public static void Step(float seconds)
    {
        float time = Math.Clamp(seconds, ShortestFrame, LongestFrame) * Clock.TimeScale;
        Clock.FrameTime = time;
        Clock.GameTime += time;
        Clock.FrameCount++;

        Web.Web.Pump();
        Pointer.Step();
        RunFixedSteps(time);
        Steps.RunFrame();
        DelayedCalls.Step();
        Routines.Step();
        Scenes.Step();
        Tween.StepAll(time);
        Steps.RunLateFrame();
        Steps.RunFollowed();
        Layouts.Run();
        Mixer.Device.Step(seconds);
    }

    /// <summary>What waits for the end of the frame, after drawing.</summary>
    public static void EndFrame()
    {
        Display.TakeCaptures();
        Routines.StepEndOfFrame();
        Life.EndFrame();
        Scenes.EndFrame();
    }

    public static void Pause(bool paused) => Paused?.Invoke(paused);

    public static void TurnAway() => TurnedAway?.Invoke();

    public static void ComeBack() => CameBack?.Invoke();

    public static void RequestQuit() => IsQuitRequested = true;

    /// <summary>Tells the game that the program ends.</summary>
    public static void Quit() => Quitting?.Invoke();

    /// <summary>The first shown object with this tag, in the order of the tree.</summary>
    public static ViewObject? FindByTag(string tag) => FindByTag(Root, tag, null);

    public static List<ViewObject> FindAllByTag(string tag)
    {
        var found = new List<ViewObject>();
        FindByTag(Root, tag, found);
        return found;
    }

    /// <summary>The first shown object of this name.</summary>
    public static ViewObject? Find(string name) => Find(Root, name);

    /// <summary>The first component of a class in all scenes.</summary>
    public static T? FindComponent<T>(bool hiddenToo = false) where T : class => Root.GetInChildren<T>(hiddenToo);

    /// <summary>Empties the world and forgets all that happened, for the next test in the same process.</summary>
    public static void Reset()
    {
        foreach (var scene in Root.Children)
            scene.DestroyNow();
        Life.EndFrame();
        Root = new ViewObject("World");
        Life.MakeRoot(Root);
        owedFixedTime = 0;
        Paused = null;
        TurnedAway = null;
        CameBack = null;
        Quitting = null;
        IsQuitRequested = false;
        IsHurried = false;
        Clock.Reset();
        Routines.Reset();
        DelayedCalls.Reset();
        Reminders.Clear();
        Tween.Reset();
        Scenes.Reset();
        Layouts.Reset();
        Pointer.Reset();
        Display.Reset();
        Mixer.Reset();
    }

    private static void RunFixedSteps(float time)
    {
        owedFixedTime += time;
        while (owedFixedTime >= Clock.FixedStep)
        {
            owedFixedTime -= Clock.FixedStep;
            Clock.FixedTime += Clock.FixedStep;
            Steps.RunFixedStep();
        }
    }

    private static ViewObject? FindByTag(ViewObject place, string tag, List<ViewObject>? all)
    {
        foreach (var child in place.Children.Span)
        {
            if (!child.Shown)
                continue;
            if (child.Tag == tag)
            {
                if (all == null)
                    return child;
                all.Add(child);
            }

            if (FindByTag(child, tag, all) is { } below)
                return below;
        }

        return null;
    }

    private static ViewObject? Find(ViewObject place, string name)
    {
        foreach (var child in place.Children.Span)
        {
            if (!child.Shown)
                continue;
            if (child.Name == name)
                return child;
            if (Find(child, name) is { } below)
                return below;
        }

        return null;
    }
}
