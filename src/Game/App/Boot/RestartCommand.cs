namespace Game.App.Boot;

/// <summary>Clears the screen for a restart, while the main scene still stands. What belongs to models they put back themselves.</summary>
[CommandFor(14, ApplicationFacade.GAME_WILL_RESTART)]
public sealed class RestartCommand : SimpleCommand
{
    public override void Execute(INotification notification)
    {
        MainContainer.HideSideBar();
        MainContainer.ActiveApBp(false);
        SendNotification(ChatConstants.SHOW_CHAT, false);
        IBootModel.TellAll(model => model.GameWillRestart());
        SendNotification(ApplicationFacade.CLEAR_MODULE_STACK, true);
    }
}
