namespace Game.Pvp.Drafts;

public sealed class RandomArenaEnrollView : Component
{
    private const float MaskFade = 0.3f;

    public Label m_gemCostLable = null!;
    public PlayerBattleRewardRankItem m_userRankView = null!;

    public event Action? ViewClosed;

    public event Action? EnrollWithGems;

    public event Action? EnrollWithItem;

    public void SetContent(EntranceStatusVO step)
    {
        Utils.SetLabel(m_gemCostLable, step.entrancePrice);
        m_userRankView.SetContent(step.userrank);
    }

    protected override void Enabled() => MainContainer.ShowScreenMaskWithCounter(this, true, fadeInDuration: MaskFade);

    protected override void Disabled() => MainContainer.ShowScreenMaskWithCounter(this, false);

    private void OnViewClose()
    {
        SetActive(false);
        ViewClosed?.Invoke();
    }

    private void OnEnrollWithGemsClick() => EnrollWithGems?.Invoke();

    private void OnEnrollWithItemsClick() => EnrollWithItem?.Invoke();
}
