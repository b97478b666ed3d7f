namespace Game.Home;

public class TalkHeadIcon
{
}
