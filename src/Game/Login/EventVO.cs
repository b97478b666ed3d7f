namespace Game.Login;

public class EventVO
{
}
