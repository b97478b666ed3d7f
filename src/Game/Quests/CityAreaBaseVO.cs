namespace Game.Quests;

public class CityAreaBaseVO
{
}
