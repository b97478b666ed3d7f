namespace Game.Ui.Dialogs;

/// <summary>
/// Shows one question at a time: a new one takes the place of the one on screen, which then only hears
/// <see cref="ConfirmationVO.Dismissed"/>.
/// </summary>
[StartupMediator(27, ApplicationFacade.MODULE_CONFIRM_DIALOG)]
public sealed class ConfirmDialogMediator : Mediator
{
    public const string NAME = "ConfirmDialogMediator";

    private readonly ConfirmDialogView view;

    // Records are shown again and again, so what listens to one showing must not stay with the record.
    private ConfirmCallback? listeners;

    public ConfirmDialogMediator(ConfirmDialogView view)
        : base(NAME, view)
    {
        this.view = view;
        view.okHandler += (_, _) => Answer(true);
        view.cancelHandler += (_, _) => Answer(false);
    }

    /// <summary>The record on screen, or the last one.</summary>
    public ConfirmationVO? data { get; private set; }

    private ConfirmationVO? Open => view.Object.Active ? data : null;

    [Hears(ApplicationFacade.SHOW_CONFIRMATION)]
    private void Show(ConfirmationVO question)
    {
        var replaced = Open;
        data = question;
        listeners = null;
        view.SetActive(true);
        view.mask.SetActive(!question.bIngoreMask);
        view.SetContent(question);
        if (replaced != question)
            replaced?.Dismissed?.Invoke();
    }

    [Hears(ApplicationFacade.HIDE_CONFIRMATION)]
    private void Dismiss()
    {
        var dismissed = Open;
        Close();
        dismissed?.Dismissed?.Invoke();
    }

    [Hears(ApplicationFacade.LISTENER_CONFIRMATION)]
    private void Listen(ConfirmCallback listener)
    {
        if (view.Object.Active)
            listeners += listener;
    }

    private void Close()
    {
        listeners = null;
        view.SetActive(false);
    }

    private void Answer(bool yes)
    {
        var answered = data;
        var callbacks = answered?.confirmCallBack + listeners;
        Close();
        callbacks?.Invoke(yes);
        if (yes)
            answered?.OkClickHandler?.Invoke();
        answered?.confirmWithSenderCB?.Invoke(view, yes);
        if (!yes)
            answered?.CancelClickHandler?.Invoke();
    }
}
