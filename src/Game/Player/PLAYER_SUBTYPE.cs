namespace Game.Player;

public class PLAYER_SUBTYPE
{
}
