namespace Game.App.Navigation;

/// <summary>Opens a module with a parameter, as its owner says with <see cref="OpenWithAttribute"/>, or else by its name.</summary>
[CommandFor(24, ApplicationFacade.OPEN_MODULE_WITH_PARAMETER)]
public sealed class OpenModuleWithParameterCommand : SimpleCommand
{
    public override void Execute(INotification notification)
    {
        if (notification.Body is OpenModuleWithParameterVO { moduleKey: { } key } target && !Destinations.OpenWith(key, target.parameter))
            SendNotification(ApplicationFacade.SIDE_BAR_CLICK, target);
    }
}
