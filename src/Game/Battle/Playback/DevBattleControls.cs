namespace Game.Battle.Playback;

/// <summary>Lets a developer stop a battle and play it round by round. Only development builds show it.</summary>
public sealed class DevBattleControls : Component
{
    /// <summary>The buttons for when automatic play is off.</summary>
    public ViewObject go_manual = null!;

    public Label lb_step = null!;
    public Label lb_round = null!;

    private BaseFighting Battle => GetInParents<BaseFighting>()!;

    protected override void Created() => SetActive(Versions.isDevelop);

    protected override void Frame()
    {
        var state = Battle.m_devData;
        go_manual.Active = !state.AutoPlay;
        lb_step.Text = FormattableString.Invariant($"{state.CurrentStep}/{state.StepSize - 1}");
        lb_round.Text = FormattableString.Invariant($"round {Battle.mRoundIndex}/{Battle.RoundCount - 1}");
    }

    private void OnAuto(bool isOn) => Battle.m_devData.AutoPlay = isOn;

    private void OnStart() => Battle.Play(_play: true);

    private void OnNext() => Battle.StartOneRound(isBegin: false, _play: true);
}
