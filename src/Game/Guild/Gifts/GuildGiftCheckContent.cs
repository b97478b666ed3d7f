namespace Game.Guild.Gifts;

/// <summary>What a chest may hold.</summary>
public sealed class GuildGiftCheckContent : Component
{
    public Label title = null!;
    public RewardStrip rewards = null!;

    public void CheckGiftInformation(GuildGiftItemVO gift)
    {
        SetActive(true);
        title.Text = GDS_GuildChest.OfKind(gift.chestid).Name;
        rewards.SetRewards(gift.reward?.Where(reward => reward.card != null || reward.extra != null));
    }

    private void OnCloseGuildGiftCheck() => SetActive(false);
}
