namespace Game.Towers;

public class BossTowerMapEnterVO
{
}
