namespace Game.Server;

/// <summary>Answers refusals after which the game can't go on as it is.</summary>
[CommandFor(16, ApplicationFacade.RESULT_ERROR)]
public sealed class ErrorCommand : SimpleCommand
{
    public override void Execute(INotification notification)
    {
        if (notification.Body is BaseVO { success: false } reply && ServerErrorCode.GetErrorLevel(reply.code) == ErrorLevel.Fatal)
            Answer(reply);
        MainContainer.DisableTouch(false);
    }

    private void Answer(BaseVO reply)
    {
        switch (reply.code)
        {
            case ServerErrorCode.LOGIN_TOCKEN:
                if (ProxyManager.GetProxy<PlayerSettingsProxy>() is { } settings)
                    settings.AccessToken = "";
                SendNotification(ApplicationFacade.RESTART_GAME, ErrorText.Get("game.restart.KickOff"));
                break;
            case ServerErrorCode.SERVER_MAINTAINENCE:
                ShowMaintenance(reply.extra?.maintainanceRemain ?? 0);
                break;
            case ServerErrorCode.NO_SUCH_ACTION:
                Log.Error($"The server has no action {reply.action}");
                break;
            case ServerErrorCode.USER_BAN or ServerErrorCode.USER_SUSPEND:
                SendNotification(ApplicationFacade.MODULE_USER_BAN, reply);
                break;
            default:
                ServerProxy.Restart(Utils.IntToString(reply.code));
                break;
        }
    }

    private static void ShowMaintenance(int seconds) =>
        new ConfirmationVO(ErrorText.OfMaintenance(seconds), null, ConfirmationVO.BUTTON_NONE).ShowConfirmView();
}
