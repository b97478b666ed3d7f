namespace Game.Login;

/// <summary>The boot is over. Whoever has passed the first stage of the tutorial goes home; others begin with the story.</summary>
[CommandFor(5, ApplicationFacade.SIGN_IN_OK)]
public sealed class SignInOkCommand : SimpleCommand
{
    public override void Execute(INotification notification)
    {
        if (notification.Body is not UserVO player)
            return;
        if (TutorialState.IsFirstStageOver || !TutorialState.IsEnabled)
            SendNotification(ApplicationFacade.FTE_COMPLIETE_FTE, false);
        else if (ProxyManager.GetProxy<PlayerSettingsProxy>() is { FTEStatus: not 0 })
            SendNotification(ApplicationFacade.MODULE_FACTION);
        else
            BeginStory(player);
        IBootModel.TellAll(model => model.BootFinished(player));
    }

    private void BeginStory(UserVO player)
    {
        SendNotification(ApplicationFacade.MODULE_STORY_BOARD, 0);
        FTEProxy.playerName = player.playerInfo?.name ?? "";
    }
}
