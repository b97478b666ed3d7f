namespace Game.Home;

public class DelayEventId
{
}
