namespace Game.Home;

public class EventCenterVO
{
}
