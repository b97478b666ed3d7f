namespace Game.Towers;

public class BossTowerMapVO
{
}
