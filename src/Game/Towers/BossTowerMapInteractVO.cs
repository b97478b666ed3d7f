namespace Game.Towers;

public class BossTowerMapInteractVO
{
}
