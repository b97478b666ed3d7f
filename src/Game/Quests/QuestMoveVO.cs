namespace Game.Quests;

public class QuestMoveVO
{
}
