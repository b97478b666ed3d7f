namespace Game.Pvp.Runs;

public sealed class RA_RewardPreviewView : BaseView
{
    private const float MaskFade = 0.5f;

    public RA_RewardPreviewItem itemPrefab = null!;
    public Table table = null!;
    public ScrollPanel dragPanel = null!;

    private readonly List<RA_RewardPreviewItem> rows = [];

    public void SetContent(RA_RewardsVO?[] tiers)
    {
        MainContainer.ShowScreenMaskWithCounter(this, true, fadeInDuration: MaskFade);
        Utils.SetListContent(itemPrefab, table.Object, rows, tiers.OfType<RA_RewardsVO>().ToList(), (_, row, tier) => row.SetContent(tier));
        table.Reposition();
        dragPanel.ResetPosition();
    }

    protected override void Disabled() => MainContainer.ShowScreenMaskWithCounter(this, false);
}
