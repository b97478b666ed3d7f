namespace Game.Inventory.Rewards;

/// <summary>A set of rewards in its older form.</summary>
public sealed class QuestRewardVO
{
    public List<RewardCardVO>? card;
    public List<RewardItemVO>? extra;
}
