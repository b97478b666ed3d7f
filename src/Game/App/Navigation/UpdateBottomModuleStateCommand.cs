namespace Game.App.Navigation;

[CommandFor(10, ApplicationFacade.NOTIFICATION_UPDATE_BOTTOM_MODULE_STATE)]
public sealed class UpdateBottomModuleStateCommand : SimpleCommand
{
    public override void Execute(INotification notification)
    {
        if (notification.Body is string?[] { Length: 2 } change && bool.TryParse(change[1], out bool needsBottom))
            ProxyManager.GetProxy<ModuleStackProxy>()?.UpdateBottomModuleState(change[0], needsBottom);
    }
}
