namespace Game.Inventory.Rewards;

/// <summary>A card as a reward.</summary>
public class RewardCardVO : DeckItemVO
{
}
