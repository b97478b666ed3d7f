namespace Game.Inventory.Rewards;

/// <summary>A reward that is no card, as most replies send it.</summary>
public class RewardItemVO : RewardBaseVO
{
}
