namespace Game.Home.Tutorial;

// A lesson and a dialog never share the screen. A step that is due while one is open, or that one interrupts, is shown from its
// beginning when the player has answered.
public partial class FTEMediator
{
    /// <summary>A dialog is open, so the step on turn isn't shown.</summary>
    private bool isWaiting;

    private bool IsStepShown => currStepData_ != null && !isWaiting;

    [Hears(LessonsWait.DIALOG_OPENED)]
    private void MakeWay()
    {
        if (IsStepShown && currStepData_ is { independentUI: false } step)
            Show(step);
    }

    /// <summary>Not at once, for the answer may open the next dialog, or end the lesson.</summary>
    [Hears(LessonsWait.DIALOG_CLOSED)]
    private void GoOnLater() => view.CallLater(GoOn, 0);

    private void GoOn()
    {
        if (!isWaiting || LessonsWait.IsDialogOpen || currStepData_ is not { } step)
            return;
        Show(step);
        Tutorial?.AskAgain();
    }
}
