namespace Game.Quests;

public class QuestMapVO
{
}
