namespace Game.Vip.Previews;

/// <summary>Rewards in a row for each tier.</summary>
public sealed class RewardPreviewView : BaseView
{
    public RewardPreviewRateView retePrefab = null!;
    public Table rewardList = null!;
    public ScrollPanel dragPanel = null!;

    protected override bool showBlackMask => true;

    public void SetContent(PreviewBaseVO preview)
    {
        rewardList.Object.DestroyChildren();
        foreach (var tier in preview.RewardRareConfig?.RewardRare ?? [])
            retePrefab.Copy(rewardList.Object).SetContent(tier);
        rewardList.Reposition();
        dragPanel.ResetPosition();
        ShowRows();
    }

    protected override void Created() => dragPanel.OnMovingEvent += _ => ShowRows();

    protected override void Disabled() => MainContainer.ShowScreenMaskWithCounter(this, false);

    private void ShowRows() => rewardList.Object.GetAll<RewardPreviewRateView>().ForEach(row => row.ShowWithin(dragPanel));

    private void OnCloseClick() => CloseView();
}
