namespace Game.App.Boot;

/// <summary>
/// Makes and registers the mediators. No model exists yet: mediators look theirs up when they first need them.
/// </summary>
public sealed class InitViewCommand : SimpleCommand
{
    public override void Execute(INotification notification)
    {
        foreach (var (type, entry) in StartupTables.Mediators)
        {
            if (entry.ViewOf == null)
                Register(type);
            else if (MainContainer.GetViewByName(entry.ViewOf) is { } view)
                Register(type, view);
            else if (!StartupTables.Views.Any(view => view.Entry.Module == entry.ViewOf))
                Log.Error($"Nobody is the view of \"{entry.ViewOf}\", for which {type.Name} waits");
        }

        foreach (var type in StartupTables.SelfMadeMediators)
            Register(type);
    }

    internal static void Register(Type type, params object[] arguments)
    {
        try
        {
            ApplicationFacade.Instance.RegisterMediator((Mediator)Activator.CreateInstance(type, arguments)!);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"Making the mediator {type.Name}");
        }
    }
}
