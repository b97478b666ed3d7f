namespace Game.App.Boot;

public sealed class InitModelCommand : SimpleCommand
{
    public override void Execute(INotification notification)
    {
        foreach (var (type, _) in StartupTables.Models)
            Register(type);
    }

    private static void Register(Type type)
    {
        try
        {
            ApplicationFacade.Instance.RegisterProxy((Proxy)Activator.CreateInstance(type)!);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"Making the model {type.Name}");
        }
    }
}
