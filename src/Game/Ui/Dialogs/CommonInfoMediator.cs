namespace Game.Ui.Dialogs;

/// <summary>Shows short messages that ask for no answer.</summary>
[StartupMediator(79, ApplicationFacade.MODULE_COMMON_INFO)]
public sealed class CommonInfoMediator(CommonInfoView infoView) : Mediator(NAME, infoView)
{
    public const string NAME = "CommonInfoMediator";

    /// <summary>The message on screen, or the last one.</summary>
    public CommonInfoTipVO? data { get; private set; }

    [Hears(ApplicationFacade.SHOW_COMMON_INFO)]
    private void Show(CommonInfoTipVO tip)
    {
        data = tip;
        infoView.SetActive(true);
        infoView.SetContent(tip);
    }
}
