namespace Game.Home.Tutorial;

// A stage waits as long as the player takes. Only a step whose target doesn't come is a mistake, of the lesson or of its screen:
// that is logged, and the player is let out without the stage counting as complete.
public partial class FTEMediator
{
    /// <summary>Seconds for which a target may be missing, not counting waits for the server.</summary>
    private const int Patience = 15;

    /// <summary>Objects that end the step by a click of their own.</summary>
    private readonly List<ViewObject> clickTargets = [];

    private float secondsWithout;

    private bool HasTarget => view.HasTarget || clickTargets.Exists(static target => target.IsAlive() && target.Shown);

    private static string? TargetOf(FTEStepVO step) =>
        new[] { step.hintObject, step.hintObjectTag, step.clickfinish, step.holemask }.FirstOrDefault(static name => !string.IsNullOrEmpty(name));

    private void BeginWatch(FTEStepVO step)
    {
        EndWatch();
        if (TargetOf(step) == null)
            return;
        secondsWithout = -step.delay;
        view.CallLater(Watch, 1, every: 1);
    }

    private void EndWatch() => view.CancelCall(Watch);

    private void Watch()
    {
        if (HasTarget)
        {
            secondsWithout = 0;
            return;
        }

        if (MainContainer.instance is { IsWaitingForServer: true } || ++secondsWithout < 0 || currStepData_ is not { } step)
            return;
        if (secondsWithout < Patience)
        {
            // A screen that is only now opening couldn't answer before.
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
        foreach (ViewObject target in clickTargets.Where(static target => target.IsAlive()))
            TouchEvents.Of(target).Clicked -= FinishStep;
        clickTargets.Clear();
    }
}
