namespace Game.App.Navigation;

/// <summary>Closes the top module, once everybody has heard which one goes.</summary>
[CommandFor(9, ApplicationFacade.POP_MODULE_STACK)]
public sealed class PopModuleStackCommand : SimpleCommand
{
    public override void Execute(INotification notification)
    {
        if (ProxyManager.GetProxy<ModuleStackProxy>() is not { } stack)
            return;
        SendNotification(ApplicationFacade.MODULE_POPPED_NAME, stack.PeekModule());
        stack.PopModule(notification.Body as bool? ?? true);
    }
}
