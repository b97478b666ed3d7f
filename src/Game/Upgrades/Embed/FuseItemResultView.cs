namespace Game.Upgrades.Embed;

/// <summary>The stones that went into a fusion, and those that came out.</summary>
public sealed class FuseItemResultView : Component
{
    public ItemIcon otaSource = null!;
    public ItemIcon otaTarget = null!;
    public Label labelSource = null!;
    public Label labelTarget = null!;

    public void SetContent(GDS_FuseStone config, int count)
    {
        SetActive(true);
        otaSource.ShowItem(config.source_stone);
        otaTarget.ShowItem(config.target_stone);
        labelSource.Text = CommonReward.Amount(config.source_cost * count);
        labelTarget.Text = CommonReward.Amount(count);
        SoundHelper.PlaySFX(SoundName.ON_ITEMANIM);
    }

    public void OnButtonCloseClick() => SetActive(false);
}
