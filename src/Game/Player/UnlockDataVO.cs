namespace Game.Player;

public class UnlockDataVO
{
}
