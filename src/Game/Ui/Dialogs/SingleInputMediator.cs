namespace Game.Ui.Dialogs;

[StartupMediator(30, "module_single_input")]
public class SingleInputMediator : ModuleMediator
{
    public const string NAME = "SingleInputMediator";

    private const float MaskAlpha = 0.6f;

    private readonly SingleInputView view;

    public SingleInputMediator(SingleInputView view)
        : base(NAME, view)
    {
        this.view = view;
        view.okHandler += (_, _) => Answer(true, view.inputBox.Text);
        view.cancelHandler += (_, _) => Answer(false, "");
    }

    public SingleInputVO? data { get; private set; }

    public override string GetModuleName() => ApplicationFacade.MODULE_SINGLE_INPUT;

    public override IList<string> ListNotificationInterests() => [.. base.ListNotificationInterests(), ApplicationFacade.MODULE_SINGLE_INPUT];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        if (notification.Name != ApplicationFacade.MODULE_SINGLE_INPUT || notification.Body is not SingleInputVO question)
            return;
        data = question;
        Push();
        view.SetContent(question);
    }

    public override void OnModuleSwitchedIn()
    {
        MainContainer.ShowScreenMask(true, defaultAlpha: MaskAlpha);
        MainContainer.HideSideBar();
    }

    public override void OnModuleSwitchedOut() => MainContainer.ShowScreenMask(false, defaultAlpha: MaskAlpha);

    private void Answer(bool ok, string input)
    {
        Pop();
        data?.inputResultCallBack?.Invoke(ok, input);
    }
}
