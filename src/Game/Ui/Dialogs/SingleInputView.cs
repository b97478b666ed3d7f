namespace Game.Ui.Dialogs;

/// <summary>Asks for one line of text.</summary>
[StartupView(42, ApplicationFacade.MODULE_SINGLE_INPUT)]
public sealed class SingleInputView : Component
{
    public Label desc = null!;
    public UIClicker buttonOk = null!;
    public UIClicker buttonCancel = null!;
    public TextField inputBox = null!;

    public event EventHandler? okHandler;

    public event EventHandler? cancelHandler;

    public void SetContent(SingleInputVO content)
    {
        desc.Text = content.description;
        inputBox.MaxLength = content.maxChar;
        inputBox.Text = content.defaultValue;
    }

    protected override void Created()
    {
        buttonOk.singleClickHandler += (sender, args) => okHandler?.Invoke(sender, args);
        inputBox.Submitted += _ => okHandler?.Invoke(buttonOk, EventArgs.Empty);
        buttonCancel.singleClickHandler += (sender, args) => cancelHandler?.Invoke(sender, args);
    }
}
