namespace Game.Quests;

public class CityDetailsBaseVO
{
}
