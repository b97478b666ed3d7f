namespace Game.Quests;

public class CityEventSweepCheck
{
}
