namespace Game.Quests;

public class BossItemVO
{
}
