namespace Game.Home;

// Nobody gets stuck: a step whose object doesn't come, or goes away, ends by itself.
public partial class FTEMediator
{
    /// <summary>Seconds for which the player waits for an object.</summary>
    private const int Patience = 5;

    /// <summary>Objects that end the step by a click of their own.</summary>
    private readonly List<ViewObject> clickTargets = [];

    private float secondsWithout;

    private bool HasTarget => view.HasTarget || clickTargets.Exists(static target => target.IsAlive() && target.Shown);

    private void BeginWatch(FTEStepVO step)
    {
        EndWatch();
        if (string.IsNullOrEmpty(step.hintObject) && string.IsNullOrEmpty(step.hintObjectTag)
            && string.IsNullOrEmpty(step.clickfinish) && string.IsNullOrEmpty(step.holemask))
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

    private void StopListening(ViewObject? clicked)
    {
        foreach (ViewObject target in clickTargets.Where(static target => target.IsAlive()))
            TouchEvents.Of(target).Clicked -= FinishStep;
        clickTargets.Clear();
    }
}
