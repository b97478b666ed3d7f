namespace Game.Quests;

public class CityEventRankRewardsVO
{
}
