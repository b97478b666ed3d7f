namespace Game.Ui.Dialogs;

/// <summary>A text that stays for a while and fades by itself.</summary>
[StartupView(75, ApplicationFacade.MODULE_COMMON_INFO, KeepsDepth = true)]
public sealed class CommonInfoView : Component
{
    public Label desc = null!;

    /// <summary>Takes the text away; its delay is how long a text usually stays.</summary>
    public TweenAlpha fade = null!;

    private float usualTime;

    public void SetContent(CommonInfoTipVO tip)
    {
        LocalPosition = LocalPosition with { Z = tip.z };
        desc.Text = tip.infoText;
        fade.Delay = tip.showTime > 0 ? tip.showTime : usualTime;
        fade.ResetToStart();
        fade.PlayForward();
    }

    /// <summary>Called by the fade at its end.</summary>
    public void FadeOutFinished()
    {
        SetActive(false);
        fade.ResetToStart();
    }

    protected override void Created() => usualTime = fade.Delay;
}
