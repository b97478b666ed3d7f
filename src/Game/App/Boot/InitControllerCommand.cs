namespace Game.App.Boot;

public sealed class InitControllerCommand : SimpleCommand
{
    public override void Execute(INotification notification)
    {
        foreach (var (type, entry) in StartupTables.Commands)
            ApplicationFacade.Instance.RegisterCommand(entry.Notification, type);
    }
}
