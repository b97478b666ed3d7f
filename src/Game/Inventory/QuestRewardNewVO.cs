namespace Game.Inventory;

public class QuestRewardNewVO
{
}
