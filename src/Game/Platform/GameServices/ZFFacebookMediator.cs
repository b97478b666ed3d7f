namespace Game.Platform.GameServices;

/// <summary>Links the player's identity in the social network to their account, or says why that failed.</summary>
[StartupMediator(63)]
public sealed class ZFFacebookMediator : GameModuleMediator
{
    public const string NAME = "ZFFacebookMediator";

    private readonly ZFFacebook innerView = ZFFacebook.Instance;
    private bool mAuthed;

    public ZFFacebookMediator() : base(NAME) => innerView.actionHandler = this;

    public override string GetModuleName() => ApplicationFacade.MODULE_ZENFOLD_FACEBOOK;

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        mAuthed = actionName == ZFFacebook.AC_LOGIN_SUCCESS;
        if (mAuthed)
            SendNotification(ApplicationFacade.COMMAND_LOGIN_WITH_OPENID, data);
        else if (data is string { Length: > 0 } error)
            ConfirmationExtension.TellText(Label.Quote(error));
    }

    [Hears(ApplicationFacade.MODULE_ZENFOLD_FACEBOOK)]
    private void LogIn()
    {
        if (mAuthed || !string.IsNullOrEmpty(inforProxy?.data?.facebookId))
            ConfirmationExtension.Tell("facebook.alreadylogin");
        else
            innerView.Login();
    }

    [Hears(ApplicationFacade.RESULT_ERROR_POP_FINISHED)]
    private void OnRefusalRead(BaseVO refused)
    {
        if (refused.code != ServerErrorCode.OPEN_ID_CHECK_ERROR)
            return;
        mAuthed = false;
        innerView.Logout();
    }
}
