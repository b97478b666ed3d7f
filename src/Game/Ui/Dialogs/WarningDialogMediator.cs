namespace Game.Ui.Dialogs;

/// <summary>
/// Shows warnings above everything, a confirmation included, which it leaves as it is, and darkens nothing. Only the record's
/// <see cref="ConfirmationVO.confirmCallBack"/> hears of the answer.
/// </summary>
[StartupMediator(28, ApplicationFacade.MODULE_WARNING_DIALOG)]
public sealed class WarningDialogMediator : Mediator
{
    public const string NAME = "WarningDialogMediator";

    private readonly ConfirmDialogView view;

    public WarningDialogMediator(ConfirmDialogView view)
        : base(NAME, view)
    {
        this.view = view;
        view.okHandler += (_, _) => Answer(true);
        view.cancelHandler += (_, _) => Answer(false);
    }

    /// <summary>The record on screen, or the last one.</summary>
    public ConfirmationVO? data { get; private set; }

    public bool IsOpen => view.Object.Active;

    [Hears(ApplicationFacade.SHOW_WARNING)]
    private void Show(ConfirmationVO warning)
    {
        data = warning;
        view.SetActive(true);
        view.SetContent(warning);
    }

    private void Answer(bool yes)
    {
        view.SetActive(false);
        data?.confirmCallBack?.Invoke(yes);
    }
}
