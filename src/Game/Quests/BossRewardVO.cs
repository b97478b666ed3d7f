namespace Game.Quests;

public class BossRewardVO
{
}
