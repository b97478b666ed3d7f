namespace Game.Inventory;

public class RewardItemVO
{
}
