namespace Game.Inventory;

/// <summary>A card as a reward.</summary>
public class RewardCardVO : DeckItemVO
{
}
