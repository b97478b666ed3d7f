namespace Game.App;

// What the program and the device report goes to the main mediator as named actions.
public partial class MainContainer : IActionHandler
{
    public const string AC_SECOND_TICK = "ac_second_tick";
    public const string AC_SYNC_TIME = "ac_sync_time";
    public const string AC_FATAL_ERROR = "ac_fatal_error";
    public const string AC_PAUSE = "ac_pause";
    public const string AC_TOUCH_ENABLED = "ac_touch_enabled";
    public const string AC_QUIT_OP = "ac_quit_op";

    private const string ScreenLock = "ac_onscreenlock";

    /// <summary>The main mediator, once it exists.</summary>
    [SetByCode, NotCopied] public IActionHandler? actionHandler;

    /// <summary>Asks the player whether to quit; at once when no dialog can ask yet.</summary>
    public static void JNativeQuitGame() => throw new NotImplementedException();

    /// <summary>Called every second once the main mediator has asked for it.</summary>
    public void onSecondTick()
    {
        if (Object.Active)
            actionHandler?.handleAction(AC_SECOND_TICK, null, this);
    }

    public virtual void handleAction(string actionName, object? data = null, object? sender = null)
    {
        if (actionName == ScreenLock && data is false)
            SoundHelper.Mute(false);
    }
}
