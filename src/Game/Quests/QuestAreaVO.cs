namespace Game.Quests;

public class QuestAreaVO
{
}
