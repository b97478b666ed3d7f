using System.Collections;

namespace Game.Ui.Dialogs;

/// <summary>
/// Shows a question or a message in a small frame, or a long text in a large one that scrolls. Both the confirmation and
/// the warning dialog are views of this class.
/// </summary>
[StartupView(39, "module_confirm_dialog", KeepsDepth = true)]
[StartupView(40, "module_warning_dialog", KeepsDepth = true, Template = "Views/WarningDialogView")]
public class ConfirmDialogView : Component
{
    /// <summary>How far the OK button stands from the middle when Cancel is beside it.</summary>
    private const float OkOffset = 160;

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

    // How far the large frame has moved things apart.
    private float widthOffset;
    private float heightOffset;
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
        mask.SetActive(!content.bIngoreMask);
        MainContainer.DisableTouch(false);
        MainContainer.instance?.LowerHints();

        SetFrame(content.frameType != 0);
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

    private void SetFrame(bool isLarge)
    {
        adjustFrame(-widthOffset, -heightOffset);
        bigBG.On = isLarge;
        bg.On = !isLarge;
        widthOffset = isLarge ? bigBG.LocalScale.X - bg.LocalScale.X : 0;
        heightOffset = isLarge ? bigBG.LocalScale.Y - bg.LocalScale.Y : 0;
        adjustFrame(widthOffset, heightOffset);
        scrollBar.SetActive(isLarge);
    }

    private void adjustFrame(float wOffset, float hOffset)
    {
        Vector3 sideways = new(wOffset / 2, 0, 0);
        Vector3 down = new(0, -hOffset / 2, 0);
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
        Box2 window = DraggablePanel.ClipBox;
        Vector2 corner = desc.Pivot.Offset() * window.Size;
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
        if (cancels)
            OnClickCancel();
        else
            OnClickOK();
    }
}
