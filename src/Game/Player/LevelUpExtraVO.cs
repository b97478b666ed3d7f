namespace Game.Player;

public class LevelUpExtraVO
{
}
