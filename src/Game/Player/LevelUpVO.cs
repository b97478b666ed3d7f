namespace Game.Player;

public class LevelUpVO
{
}
