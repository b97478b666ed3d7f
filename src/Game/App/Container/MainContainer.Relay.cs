namespace Game.App.Container;

// What the program and the device report goes to the main mediator as named actions.
public partial class MainContainer : IActionHandler
{
    public const string AC_SECOND_TICK = "ac_second_tick";
    public const string AC_SYNC_TIME = "ac_sync_time";
    public const string AC_FATAL_ERROR = "ac_fatal_error";
    public const string AC_PAUSE = "ac_pause";
    public const string AC_CAME_BACK = "ac_came_back";
    public const string AC_TOUCH_ENABLED = "ac_touch_enabled";
    public const string AC_QUIT_OP = "ac_quit_op";

    private const string QuestionDialog = "ConfirmDialogMediator";

    /// <summary>The main mediator, once it exists.</summary>
    [SetByCode, NotCopied] public IActionHandler? actionHandler;

    private double turnedAwayAt = Clock.EvenTime;

    /// <summary>Asks the player whether to quit; quits at once while no dialog can ask.</summary>
    public static void JNativeQuitGame()
    {
        if (!ApplicationFacade.Instance.HasMediator(QuestionDialog))
        {
            World.RequestQuit();
            return;
        }

        new ConfirmationVO(DataStr.getLocalString("common.restartGame"), "", ConfirmationVO.BUTTON_OK_CANCEL, QuitIf).ShowConfirmView();
    }

    /// <summary>Called every second once the main mediator has asked for it.</summary>
    public void onSecondTick()
    {
        if (Object.Active)
            Tell(AC_SECOND_TICK);
    }

    /// <summary>What the device reports.</summary>
    public virtual void handleAction(string actionName, object? data = null, object? sender = null)
    {
        if (actionName == ZSysMgr.AC_OnScreenLock && data is false)
            SoundHelper.Mute(false);
    }

    private static void QuitIf(bool yes)
    {
        if (yes)
            EscapeResponseManager.Quit();
    }

    private void OnPaused(bool paused)
    {
        Tell(AC_PAUSE, paused);
        if (paused)
            SoundHelper.Mute(true);
    }

    private void OnTurnedAway()
    {
        turnedAwayAt = Clock.EvenTime;
        AwayReminders.Plan();
    }

    private void OnCameBack() => Tell(AC_CAME_BACK, Clock.EvenTime - turnedAwayAt);

    private void OnQuitting() => Tell(AC_QUIT_OP);

    private void Tell(string action, object? data = null) => actionHandler?.handleAction(action, data, this);
}
