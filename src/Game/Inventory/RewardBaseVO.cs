namespace Game.Inventory;

public class RewardBaseVO
{
}
