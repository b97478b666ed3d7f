namespace Game.App.Framework;

/// <summary>Which command class answers which notification.</summary>
public class Controller(View view)
{
    private readonly Dictionary<string, Func<ICommand>> commands = new();

    protected static Controller? instance;

    /// <summary>Binding a name again only replaces the class; its place among the observers stays.</summary>
    public void RegisterCommand(string notificationName, Func<ICommand> make)
    {
        if (!commands.ContainsKey(notificationName))
            view.RegisterObserver(notificationName, Execute, this);
        commands[notificationName] = make;
    }

    public bool HasCommand(string notificationName) => commands.ContainsKey(notificationName);

    public void RemoveCommand(string notificationName)
    {
        if (commands.Remove(notificationName))
            view.RemoveObserver(notificationName, this);
    }

    private void Execute(INotification notification)
    {
        if (commands.TryGetValue(notification.Name, out var make))
            make().Execute(notification);
    }
}
