namespace Game.Towers;

public class BossTowerMapIndexState
{
}
