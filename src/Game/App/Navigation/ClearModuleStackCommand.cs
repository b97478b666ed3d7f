namespace Game.App.Navigation;

[CommandFor(11, ApplicationFacade.CLEAR_MODULE_STACK)]
public sealed class ClearModuleStackCommand : SimpleCommand
{
    public override void Execute(INotification notification) =>
        ProxyManager.GetProxy<ModuleStackProxy>()?.ClearModule(notification.Body is true);
}
