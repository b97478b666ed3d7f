namespace Game.Home;

public class TalkVO
{
}
