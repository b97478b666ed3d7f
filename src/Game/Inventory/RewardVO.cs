namespace Game.Inventory;

public class RewardVO
{
}
