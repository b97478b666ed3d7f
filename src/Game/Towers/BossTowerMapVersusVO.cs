namespace Game.Towers;

public class BossTowerMapVersusVO
{
}
