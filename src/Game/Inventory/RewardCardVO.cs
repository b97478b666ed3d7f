namespace Game.Inventory;

public class RewardCardVO
{
}
