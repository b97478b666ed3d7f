namespace Game.Towers;

public class BossTowerMapStateVO
{
}
