namespace Game.Inventory.Rewards;

public sealed class RewardCardVO : DeckItemVO
{
}
