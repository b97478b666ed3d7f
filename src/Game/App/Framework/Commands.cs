namespace Game.App.Framework;

public interface ICommand
{
    void Execute(INotification notification);
}

/// <summary>One step, made anew for each notification.</summary>
public abstract class SimpleCommand : Notifier, ICommand
{
    public abstract void Execute(INotification notification);
}

/// <summary>Several commands that run one after another with the same notification.</summary>
public abstract class MacroCommand : Notifier, ICommand
{
    private readonly List<Func<ICommand>> steps = [];

    public void Execute(INotification notification)
    {
        foreach (var make in steps)
            make().Execute(notification);
    }

    protected void AddSubCommand<T>() where T : ICommand, new() => steps.Add(static () => new T());
}
