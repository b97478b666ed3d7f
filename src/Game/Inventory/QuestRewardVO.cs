namespace Game.Inventory;

public class QuestRewardVO
{
}
