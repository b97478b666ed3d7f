namespace Game.Towers;

public class BossTowerMapExitVO
{
}
