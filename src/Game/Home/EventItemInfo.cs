namespace Game.Home;

public class EventItemInfo
{
}
