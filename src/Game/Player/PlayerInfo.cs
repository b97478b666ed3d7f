namespace Game.Player;

public class PlayerInfo
{
}
