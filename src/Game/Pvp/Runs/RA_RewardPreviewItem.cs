namespace Game.Pvp.Runs;

public sealed class RA_RewardPreviewItem : Component
{
    public RewardTierRow row = null!;
    public Sprite spr_level = null!;

    public void SetContent(RA_RewardsVO tier)
    {
        spr_level.SpriteName = RunInfo.BadgeOf(tier.level);
        row.SetContent(DataStr.getString("gvg.resultRank.text.koLeft", tier.win), RewardEntries.Of(tier.card, tier.rewards));
    }
}
