using System.Collections;

namespace Game.Ui.Dialogs;

/// <summary>
/// Shows a question or a message in a small frame, or a long text in a large one that scrolls. Both the confirmation and
/// the warning dialog are views of this class.
/// </summary>
[StartupView(39, ApplicationFacade.MODULE_CONFIRM_DIALOG, KeepsDepth = true)]
[StartupView(40, ApplicationFacade.MODULE_WARNING_DIALOG, KeepsDepth = true, Template = "Views/WarningDialogView")]
public sealed class ConfirmDialogView : Component
{
    /// <summary>How far the OK button stands from the middle when Cancel is beside it.</summary>
    private const float OkOffset = 160;

    /// <summary>The room of a message that is shorter still, and what is kept free around a longer one.</summary>
    private const float LeastMessage = 60;

    private const float MessageMargin = 8;

    /// <summary>What the frame needs for the check box.</summary>
    private const float ToggleRoom = 40;

    /// <summary>Darkens the screen behind a question that wants it.</summary>
    public Sprite mask = null!;

    public Label desc = null!;
    public Label bottomTips = null!;
    public PictureButton buttonOk = null!;
    public PictureButton buttonCancel = null!;
    public Label okLabel = null!;
    public Label cancelLabel = null!;

    /// <summary>The window on the message.</summary>
    public ScrollPanel DraggablePanel = null!;

    /// <summary>Takes the drags that scroll the message.</summary>
    public TouchBox DragCollider = null!;

    /// <summary>The usual and the large frame.</summary>
    public Sprite bg = null!;

    public Sprite bigBG = null!;
    public Sprite crest = null!;
    public ScrollBar scrollBar = null!;
    public ToggleButton? toggle_dontShowAgain;

    private Vector3 usualSize;
    private Vector3 largeSize;

    // How far the frame has moved things apart.
    private float widthOffset;
    private float heightOffset;
    private float toggleOffset;
    private Routine? timeOut;

    public event EventHandler? okHandler;

    public event EventHandler? cancelHandler;

    /// <summary>Whether the player doesn't want to be asked again.</summary>
    public bool IsToggleChecked => toggle_dontShowAgain.IsAlive() && toggle_dontShowAgain.IsChecked;

    public void SetContent(ConfirmationVO content)
    {
        bool hasOk = (content.buttonFlag & ConfirmationVO.BUTTON_OK) != 0;
        bool hasCancel = (content.buttonFlag & ConfirmationVO.BUTTON_CANCEL) != 0;
        desc.Text = content.description;
        bottomTips.Text = content.bottomtips;
        okLabel.Text = content.okKey;
        cancelLabel.Text = content.cancelKey;
        buttonOk.SetActive(hasOk);
        buttonCancel.SetActive(hasCancel);
        MainContainer.DisableTouch(false);

        SetFrame(content.frameType != 0, content.ShowToggle);
        PlaceMessage(content);
        buttonOk.LocalPosition = buttonOk.LocalPosition with { X = hasCancel ? -0.5f * widthOffset - OkOffset : 0 };
        StartTimeOut(content.TimeOut, hasCancel);
        if (!toggle_dontShowAgain.IsAlive())
            return;
        toggle_dontShowAgain.SetActive(content.ShowToggle);
        toggle_dontShowAgain.SetCheckSprite = false;
    }

    public void OnClickOK()
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        okHandler?.Invoke(this, EventArgs.Empty);
    }

    public void OnClickCancel()
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        cancelHandler?.Invoke(this, EventArgs.Empty);
    }

    protected override void Created() => (usualSize, largeSize) = (bg.LocalScale, bigBG.LocalScale);

    /// <summary>The frame is as high as the message needs, up to its own height.</summary>
    private void SetFrame(bool isLarge, bool hasToggle)
    {
        adjustFrame(-widthOffset, -heightOffset);
        MoveToToggle(-toggleOffset);
        bigBG.On = isLarge;
        bg.On = !isLarge;
        widthOffset = isLarge ? largeSize.X - usualSize.X : 0;
        heightOffset = isLarge ? largeSize.Y - usualSize.Y : 0;
        adjustFrame(widthOffset, heightOffset);

        float spare = MathF.Max(0, DraggablePanel.ClipSize.Y - MathF.Max(desc.PixelSize.Y + MessageMargin, LeastMessage));
        scrollBar.SetActive(isLarge);
        adjustFrame(0, -spare);
        heightOffset -= spare;
        toggleOffset = hasToggle ? 0 : ToggleRoom;
        MoveToToggle(toggleOffset);
        var frame = isLarge ? bigBG : bg;
        frame.LocalScale = (isLarge ? largeSize : usualSize) - new Vector3(0, spare + toggleOffset, 0);
    }

    /// <summary>Brings message and buttons closer together where no check box stands between them.</summary>
    private void MoveToToggle(float room)
    {
        var up = new Vector3(0, room / 2, 0);
        DraggablePanel.LocalPosition -= up;
        DragCollider.LocalPosition -= up;
        scrollBar.LocalPosition -= up;
        crest.LocalPosition -= up;
        buttonOk.LocalPosition += up;
        buttonCancel.LocalPosition += up;
        bottomTips.LocalPosition += up;
    }

    private void adjustFrame(float wOffset, float hOffset)
    {
        var sideways = new Vector3(wOffset / 2, 0, 0);
        var down = new Vector3(0, -hOffset / 2, 0);
        buttonOk.LocalPosition += down - sideways;
        buttonCancel.LocalPosition += down + sideways;
        crest.LocalPosition -= down;
        bottomTips.LocalPosition += down;
        if (toggle_dontShowAgain.IsAlive())
            toggle_dontShowAgain.LocalPosition += down;
        desc.LineWidth += (int)wOffset;
        DraggablePanel.ClipSize += new Vector2(wOffset, hOffset);
        DragCollider.Size += new Vector3(wOffset, hOffset, 0);
    }

    /// <summary>A short message stands in the frame as its record says; one that doesn't fit starts with its first line.</summary>
    private void PlaceMessage(ConfirmationVO content)
    {
        bool isLarge = content.frameType != 0;
        DraggablePanel.ResetPosition();
        desc.Pivot = isLarge ? Pivot.Left : content.DescPivot;
        var window = DraggablePanel.ClipBox;
        var corner = desc.Pivot.Offset() * window.Size;
        desc.LocalPosition = new Vector3(window.Left - corner.X, window.Top - corner.Y, desc.LocalPosition.Z);
        if (desc.PixelSize.Y > window.Height)
            DraggablePanel.ResetPosition();
    }

    // It belongs to this showing: hidden or shown with something else, the dialog must not answer any more.
    private void StartTimeOut(int milliseconds, bool cancels)
    {
        timeOut?.Stop();
        timeOut = milliseconds < 1 ? null : StartRoutine(AnswerAfter(milliseconds / 1000f, cancels));
    }

    private IEnumerator AnswerAfter(float seconds, bool cancels)
    {
        yield return Wait.Seconds(seconds);
        // A press that was meant for the button would hit what lies beneath.
        MainContainer.DisableTouchForAWhile();
        if (cancels)
            OnClickCancel();
        else
            OnClickOK();
    }
}
