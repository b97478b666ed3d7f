namespace Game.Towers;

public class TowerMapVO
{
}
