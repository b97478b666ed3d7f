using System.Globalization;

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

    public override IList<string> ListNotificationInterests() =>
        [.. base.ListNotificationInterests(), ApplicationFacade.MODULE_RESET_PWD, ApplicationFacade.MODULE_RESET_PWD_REP];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name)
        {
            case ApplicationFacade.MODULE_RESET_PWD:
                mInnerView.Reset();
                if (!isPeek)
                    Push(needBottom: true);
                break;
            case ApplicationFacade.MODULE_RESET_PWD_REP when notification.Body is ResetPwdVO { returnCode: not Sent } reply:
                mInnerView.labelTip.Text = string.Create(
                    CultureInfo.InvariantCulture, $"{ErrorText.Get("error.signup.email.invaild")} ({reply.returnCode})");
                break;
            case ApplicationFacade.MODULE_RESET_PWD_REP:
                if (isPeek)
                    Pop(bShowNext: false);
                if (notification.Body is ResetPwdVO { letterPlace: { } place })
                    ConfirmationExtension.TellText(place);
                break;
        }
    }

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        if (actionName == ResetPwdView.AC_CLOSE)
            Pop(bShowNext: false);
        else if (actionName == ResetPwdView.AC_CONFIRM && data is string address)
            playerProxy?.ResetPwd(address);
    }
}
