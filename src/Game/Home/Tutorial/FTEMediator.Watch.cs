namespace Game.Home.Tutorial;

// Nobody gets stuck: a step whose object doesn't come, or goes away, ends by itself, and a stage whose next step doesn't begin
// is given up until it is due again.
public partial class FTEMediator
{
    /// <summary>Seconds for which the player waits for an object.</summary>
    private const int Patience = 5;

    /// <summary>Seconds between two steps in which the player may go where the next one begins.</summary>
    private const float TimeBetweenSteps = 15;

    /// <summary>Objects that end the step by a click of their own.</summary>
    private readonly List<ViewObject> clickTargets = [];

    private float secondsWithout;

    private bool HasTarget => view.HasTarget || clickTargets.Exists(static target => target.IsAlive() && target.Shown);

    private void BeginWatch(FTEStepVO step)
    {
        EndWatch();
        view.CancelCall(GiveUpWaiting);
        if (string.IsNullOrEmpty(step.hintObject) && string.IsNullOrEmpty(step.hintObjectTag)
            && string.IsNullOrEmpty(step.clickfinish) && string.IsNullOrEmpty(step.holemask))
            return;
        secondsWithout = -step.delay;
        view.CallLater(Watch, 1, every: 1);
    }

    private void EndWatch() => view.CancelCall(Watch);

    private void WaitForNextStep()
    {
        view.CancelCall(GiveUpWaiting);
        view.CallLater(GiveUpWaiting, TimeBetweenSteps);
    }

    private void GiveUpWaiting()
    {
        if (currStepData_ != null || !FTEProxy.IsInFTEStage())
            return;
        Log.Info($"The tutorial's stage {FTEProxy.curStageID} waits for another time");
        Tutorial?.BreakCurrentStage();
    }

    private void Watch()
    {
        if (HasTarget)
        {
            secondsWithout = 0;
            return;
        }

        if (++secondsWithout < 0 || currStepData_ is not { } step)
            return;
        if (secondsWithout < Patience)
        {
            // A screen that is only now opening couldn't answer before.
            Tutorial?.AskAgain();
            return;
        }

        Log.Warning($"The tutorial's step {step.stepID} goes on without what it points at");
        FinishStep(null);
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
