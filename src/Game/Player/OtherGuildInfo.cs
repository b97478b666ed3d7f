namespace Game.Player;

public class OtherGuildInfo
{
}
