namespace Game.Inventory.Rewards;

public class RewardCardVO : DeckItemVO
{
}
