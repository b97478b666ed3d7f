namespace Game.Quests;

public class MapListVO
{
}
