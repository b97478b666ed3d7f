namespace Game.Ui.Dialogs;

[StartupMediator(30, ApplicationFacade.MODULE_SINGLE_INPUT)]
public sealed class SingleInputMediator : ModuleMediator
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

    public override void OnModuleSwitchedIn()
    {
        MainContainer.ShowScreenMask(true, defaultAlpha: MaskAlpha);
        MainContainer.HideSideBar();
    }

    public override void OnModuleSwitchedOut() => MainContainer.ShowScreenMask(false, defaultAlpha: MaskAlpha);

    [Hears(ApplicationFacade.MODULE_SINGLE_INPUT)]
    private void Open(SingleInputVO question)
    {
        data = question;
        Push();
        view.SetContent(question);
    }

    private void Answer(bool ok, string input)
    {
        Pop();
        data?.inputResultCallBack?.Invoke(ok, input);
    }
}
