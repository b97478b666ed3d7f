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
        else if (reply.code == ServerErrorCode.NOT_STORED)
            TryAgain();
        else
            SendNotification(ApplicationFacade.MODULE_ZID_RELOGIN);
    }

    /// <summary>The server can't store anything. The player is known, and logging in anew wouldn't help.</summary>
    private static void TryAgain() => new ConfirmationVO(
        DataStr.getLocalString("disk.signin"), "", ConfirmationVO.BUTTON_OK, _ =>
            ProxyManager.GetProxy<ApplicationProxy>()?.signIn()).ShowConfirmView();
}
