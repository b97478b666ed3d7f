namespace Game.Quests;

public class GetBossListTypeVO
{
}
