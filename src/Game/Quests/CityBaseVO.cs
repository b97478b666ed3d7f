namespace Game.Quests;

public class CityBaseVO
{
}
