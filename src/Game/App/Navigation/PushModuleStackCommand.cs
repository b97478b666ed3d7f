namespace Game.App.Navigation;

[CommandFor(7, ApplicationFacade.PUSH_MODULE_STACK)]
public sealed class PushModuleStackCommand : SimpleCommand
{
    public override void Execute(INotification notification)
    {
        if (notification.Body is ModuleContextVO context)
            ProxyManager.GetProxy<ModuleStackProxy>()?.PushModule(context.module, context.needBottom);
    }
}
