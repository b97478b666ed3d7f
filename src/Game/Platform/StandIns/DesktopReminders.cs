namespace Game.Platform.StandIns;

/// <summary>Keeps the reminders for as long as the program runs. A desktop has nothing that would show them afterwards.</summary>
public sealed class DesktopReminders() : StandIn("reminders")
{
    public override object? Call(string method, params object?[] arguments)
    {
        switch (method, arguments)
        {
            case ("CancelAllNotification", _):
                Reminders.Clear();
                return null;
            case ("localPushFromTessel", [string text, int seconds, ..]):
                Reminders.Add(text, seconds);
                return null;
            default:
                return base.Call(method, arguments);
        }
    }
}
