namespace Game.Player;

public class S_PlayerInfoFix
{
}
