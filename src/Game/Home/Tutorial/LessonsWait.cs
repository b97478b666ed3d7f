namespace Game.Home.Tutorial;

/// <summary>
/// On the view of a dialog that may meet a lesson. The two never share the screen: while the dialog is open the lesson isn't
/// shown, whichever of them came first.
/// </summary>
public sealed class LessonsWait : Component
{
    public const string DIALOG_OPENED = "lessons_wait_dialog_opened";
    public const string DIALOG_CLOSED = "lessons_wait_dialog_closed";

    /// <summary>The stage of the tutorial that explains this very dialog, and lies over it; -1 for none.</summary>
    public int ownStage = -1;

    /// <summary>A dialog is open that the running lesson isn't about.</summary>
    public static bool IsDialogOpen => World.Root.GetAll<LessonsWait>().Exists(dialog => Utils.IntToString(dialog.ownStage) != FTEProxy.curStageID);

    protected override void Enabled() => ApplicationFacade.Instance.SendNotification(DIALOG_OPENED);

    protected override void Disabled() => ApplicationFacade.Instance.SendNotification(DIALOG_CLOSED);
}
