namespace Game.Quests.Modes;

/// <summary>One mode to choose; grey while it is locked.</summary>
public sealed class QuestModeIconView : Component
{
    public QuestMode Mode;
    public OTA_Texture Icon = null!;
    public OTA_Texture HeadIcon = null!;
    public ViewObject Highlight = null!;
    public ViewObject Lock = null!;
    public Label ModeNameLabel = null!;

    private QuestModeSelection? IconsGroup;
    private bool bIsActive = true;

    private TweenScale TweenEffect => Get<TweenScale>()!;

    public void SetContent(QuestModeSelection owner, bool isOpen)
    {
        (IconsGroup, bIsActive) = (owner, isOpen);
        string number = Utils.IntToString((int)Mode);
        Icon.SetMiscRes("QuestModeIcon_" + number, callback: _ => Icon.SetGray(!bIsActive));
        HeadIcon.SetMiscRes("QuestModeIconHead_" + number, callback: _ => HeadIcon.SetGray(!bIsActive));
        ModeNameLabel.Text = DataStr.getString(Mode == QuestMode.EQM_Normal ? "nightmare.mode.common" : "nightmare.mode.nightmare");
        Lock.Active = !isOpen;
        TweenEffect.Stop();
        TweenEffect.ResetToStart();
    }

    public void SetAsCurrent(bool isCurrent) => Highlight.Active = isCurrent;

    private void OnSelected()
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        if (!bIsActive)
        {
            ConfirmationExtension.Tell("nightmare.mode.locked");
            return;
        }

        IconsGroup?.OnIconSelected(Mode);
        TweenEffect.PlayForward();
    }

    private void OnScaleAnimationFinished()
    {
        if (IconsGroup is { IsRunning: true })
            IconsGroup.OnClosed(byIcon: true);
    }
}
