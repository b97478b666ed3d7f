namespace Game.Login.Accounts;

[StartupMediator(57, ApplicationFacade.MODULE_RESET_PWD)]
public sealed class ResetPwdMediator : GameModuleMediator
{
    public const string NAME = "ResetPwdMediator";

    /// <summary>The letter with the new password is on its way.</summary>
    private const int Sent = 1;

    private readonly ResetPwdView mInnerView;

    public ResetPwdMediator(ResetPwdView view)
        : base(NAME, view)
    {
        mInnerView = view;
        view.actionHandler = this;
    }

    public override string GetModuleName() => ApplicationFacade.MODULE_RESET_PWD;

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        if (actionName == ResetPwdView.AC_CLOSE)
            Pop(bShowNext: false);
        else if (actionName == ResetPwdView.AC_CONFIRM && data is string address)
            playerProxy?.ResetPwd(address);
    }

    [Hears(ApplicationFacade.MODULE_RESET_PWD)]
    private void Open()
    {
        mInnerView.Reset();
        if (!isPeek)
            Push(needBottom: true);
    }

    [Hears(ApplicationFacade.MODULE_RESET_PWD_REP)]
    private void TakeReply(ResetPwdVO reply)
    {
        if (reply.returnCode != Sent)
        {
            mInnerView.labelTip.Text = FormattableString.Invariant($"{ErrorText.Get("error.signup.email.invaild")} ({reply.returnCode})");
            return;
        }

        if (isPeek)
            Pop(bShowNext: false);
        if (reply.letterPlace is { } place)
            ConfirmationExtension.TellText(place);
    }
}
