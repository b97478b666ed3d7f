namespace Game.App.Timing;

/// <summary>When the game is paused, the device gets the reminders of what happens meanwhile.</summary>
[CommandFor(21, ApplicationFacade.APP_PAUSE)]
public sealed class AppPauseCommand : SimpleCommand
{
    public override void Execute(INotification notification)
    {
        if (notification.Body is not true)
            return;
        AwayReminders.Plan();
        if (EscapeResponseManager.QuitGame)
            World.RequestQuit();
    }
}
