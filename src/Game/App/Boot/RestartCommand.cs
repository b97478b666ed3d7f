namespace Game.App.Boot;

/// <summary>Puts back what must not outlive a restart, while the main scene still stands.</summary>
[CommandFor(14, ApplicationFacade.GAME_WILL_RESTART)]
public sealed class RestartCommand : SimpleCommand
{
    public override void Execute(INotification notification)
    {
        MainContainer.HideSideBar();
        MainContainer.ActiveApBp(false);
        SendNotification(ChatConstants.SHOW_CHAT, false);
        IBootModel.TellAll(model => model.GameWillRestart());
        GDSProxy.onDestroy();
        GameTrackCommand.optionalUpgraded = false;
        ApplicationVO.chatInfo = null;
        // The next sign-in brings another. Whoever still came with this one would look like a second device.
        ApplicationVO.loginToken = null;
        DataStr.bUpdateKeyList = false;
        TutorialState.EndLesson();
        SendNotification(ApplicationFacade.CLEAR_MODULE_STACK, true);
    }
}
