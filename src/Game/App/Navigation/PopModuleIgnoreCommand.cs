namespace Game.App.Navigation;

[CommandFor(8, ApplicationFacade.POP_MODULE_STACK_IGNORE)]
public sealed class PopModuleIgnoreCommand : SimpleCommand
{
    public override void Execute(INotification notification)
    {
        if (notification.Body is ModulePopVO pop)
            ProxyManager.GetProxy<ModuleStackProxy>()?.PopModule(pop.ignores, pop.showNext, pop.notification);
    }
}
