namespace Game.Ui.Dialogs;

/// <summary>Shows short messages that ask for no answer.</summary>
[StartupMediator(79, "module_common_info")]
public class CommonInfoMediator(CommonInfoView infoView) : Mediator(NAME, infoView)
{
    public const string NAME = "CommonInfoMediator";

    /// <summary>The message on screen, or the last one.</summary>
    public CommonInfoTipVO? data { get; private set; }

    public override IList<string> ListNotificationInterests() => [ApplicationFacade.SHOW_COMMON_INFO];

    public override void HandleNotification(INotification notification)
    {
        if (notification.Body is not CommonInfoTipVO tip)
            return;
        data = tip;
        infoView.SetActive(true);
        infoView.SetContent(tip);
    }
}
