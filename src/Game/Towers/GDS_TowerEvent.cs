namespace Game.Towers;

public class GDS_TowerEvent
{
}
