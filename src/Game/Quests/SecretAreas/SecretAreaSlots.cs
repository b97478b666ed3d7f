namespace Game.Quests.SecretAreas;

/// <summary>A strip of items that come as counts by id.</summary>
public sealed class SecretAreaSlots : RewardStrip
{
    public void Show(Dictionary<string, int>? items) =>
        SetRewards(RewardEntries.Of(new DropVO { itemList = items }.ConvertToRewardBaseVOs()));
}
