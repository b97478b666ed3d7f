namespace Game.Home.Tutorial;

// The rule of all lessons: while one darkens the screen, the player has something lit that a touch reaches, or words that a touch
// ends. Where both are missing, the screens are asked again and the guide repeats herself. When that doesn't help, it is a mistake of
// the lesson or of its screen: it is logged, and the player is let out without the stage counting as complete.
public partial class FTEMediator
{
    /// <summary>Seconds for which nothing may lead on, not counting waits for the server.</summary>
    private const int Patience = 5;

    /// <summary>Objects that end the step by a click of their own.</summary>
    private readonly List<ViewObject> clickTargets = [];

    private float secondsWithout;

    private bool IsLed => view.Object.Shown
        ? view.HasTarget || view.HasWords
        : clickTargets.Exists(static target => target.IsAlive() && target.Shown);

    private static string? TargetOf(FTEStepVO step) =>
        new[] { step.hintObject, step.hintObjectTag, step.clickfinish, step.holemask }.FirstOrDefault(static name => !string.IsNullOrEmpty(name));

    private void BeginWatch(FTEStepVO step)
    {
        EndWatch();
        secondsWithout = -step.delay;
        view.CallLater(Watch, 1, every: 1);
    }

    private void EndWatch() => view.CancelCall(Watch);

    private void Watch()
    {
        if (IsLed || isWaiting)
        {
            secondsWithout = 0;
            return;
        }

        if (MainContainer.instance is { IsWaitingForServer: true } || ++secondsWithout < 0 || currStepData_ is not { } step)
            return;
        if (secondsWithout < Patience)
        {
            // The page was turned, or a screen that is only now opening couldn't answer before.
            view.BeginAgain();
            Tutorial?.AskAgain();
            return;
        }

        Log.Error($"Step {step.stepID} of the tutorial's stage {FTEProxy.curStageID} finds no \"{TargetOf(step)}\"");
        Tutorial?.BreakCurrentStage();
        MainContainer.DisableTouch(false);
    }

    private void ListenTo(ViewObject target)
    {
        if (clickTargets.Contains(target))
            return;
        clickTargets.Add(target);
        TouchEvents.Of(target).Clicked += FinishStep;
    }

    private void StopListening()
    {
        foreach (var target in clickTargets.Where(static target => target.IsAlive()))
            TouchEvents.Of(target).Clicked -= FinishStep;
        clickTargets.Clear();
    }
}
