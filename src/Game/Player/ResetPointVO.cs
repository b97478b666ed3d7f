namespace Game.Player;

public class ResetPointVO
{
}
