namespace Game.Ui.Dialogs;

/// <summary>A dialog that is all in its view file; it darkens the screen while it is shown.</summary>
public class CommonDialog : Component
{
    private const float MaskAlpha = 0.6f;

    public bool bShowScreenMask = true;

    public void ShowDialog()
    {
        SetActive(true);
        OnShowDialog();
    }

    /// <summary>For buttons that explain the graded arena.</summary>
    public void ShowDialogGradeArena() => SetActive(true);

    public void OnCloseClick()
    {
        OnCloseDialog();
        SetActive(false);
    }

    protected virtual void OnShowDialog() { }

    protected virtual void OnCloseDialog() { }

    protected override void Enabled() => ShowMask(true);

    protected override void Disabled() => ShowMask(false);

    private void ShowMask(bool show)
    {
        if (bShowScreenMask)
            MainContainer.ShowScreenMask(show, defaultAlpha: MaskAlpha);
    }
}
