namespace Game.Login.Accounts;

/// <summary>Asks where to send a new password.</summary>
[StartupView(19, ApplicationFacade.MODULE_RESET_PWD, KeepsDepth = true)]
public sealed class ResetPwdView : Component
{
    public const string AC_CLOSE = "ac_close";
    public const string AC_CONFIRM = "ac_confirm";

    public TextField inputEmail = null!;
    public PictureButton buttonConfirm = null!;
    public Label labelTip = null!;

    [SetByCode, NotCopied] public IActionHandler? actionHandler;

    public void Reset()
    {
        inputEmail.Clear();
        buttonConfirm.isEnabled = false;
        labelTip.Text = "";
    }

    public void OnClose() => actionHandler?.handleAction(AC_CLOSE, null, this);

    public void OnConfirm() => actionHandler?.handleAction(AC_CONFIRM, inputEmail.Text, this);

    protected override void Created()
    {
        inputEmail.Changed += address => buttonConfirm.isEnabled = address != "";
        inputEmail.SelectionChanged += isSelected =>
        {
            if (isSelected)
                labelTip.Text = "";
        };
    }

    protected override void Enabled() => EscapeResponseManager.RegisterResponse(Object, nameof(OnClose));

    protected override void Disabled() => EscapeResponseManager.UnRegisterResponse(Object);
}
