namespace Game.Quests;

public class QuestEnterVO
{
}
