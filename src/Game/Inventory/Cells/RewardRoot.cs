namespace Game.Inventory.Cells;

/// <summary>The rewards of an advert, in a centred row.</summary>
public sealed class RewardRoot : RewardStrip
{
    public const float ItemSpace = 120;

    public RewardRoot() => step = new Vector2(ItemSpace);

    public void SetReward(WatchAdInfoVO? advert)
    {
        if (advert == null)
            return;
        if (string.IsNullOrEmpty(advert.rewards))
            Log.Error("The advert brought no rewards");
        SetRewards(RewardEntries.Of(advert.rewards));
    }
}
