namespace Game.Login;

/// <summary>Leads on from the answer to a sign-in, good or bad.</summary>
[CommandFor(15, ApplicationFacade.SIGNIN_RESPONSE)]
public sealed class SigninErrorCommand : SimpleCommand
{
    public override void Execute(INotification notification)
    {
        if (notification.Body is not UserVO reply)
            return;
        if (reply.success)
            SendNotification(reply.track?.upgrade > TrackVO.UP_NONE ? ApplicationFacade.GAME_TRACK : ApplicationFacade.PRE_SIGN_UP_OK, reply);
        else if (ServerErrorCode.GetErrorLevel(reply.code) == ErrorLevel.Fatal)
            SendNotification(ApplicationFacade.RESULT_ERROR, reply);
        else if (ApplicationFacade.Instance.HasObserver(ApplicationFacade.MODULE_ZID_RELOGIN))
            SendNotification(ApplicationFacade.MODULE_ZID_RELOGIN);
        else
            LetGuestIn();
    }

    /// <summary>While there is no screen to log in on, the device's guest is the only one who can play.</summary>
    private void LetGuestIn() => SendNotification(ApplicationFacade.SHOW_CONFIRMATION, new ConfirmationVO(
        DataStr.getLocalString("zid.reloginTip"), "", ConfirmationVO.BUTTON_OK, _ =>
        {
            ProxyManager.GetProxy<PlayerSettingsProxy>(PlayerSettingsProxy.NAME)?.clearNaids();
            SendNotification(ApplicationFacade.SIGN_IN);
        }));
}
