namespace Game.App;

[CommandFor(11, ApplicationFacade.CLEAR_MODULE_STACK)]
public sealed class ClearModuleStackCommand : SimpleCommand
{
    public override void Execute(INotification notification) =>
        ProxyManager.GetProxy<ModuleStackProxy>(ModuleStackProxy.NAME)?.ClearModule(notification.Body is true);
}
