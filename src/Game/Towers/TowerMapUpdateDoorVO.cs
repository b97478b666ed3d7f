namespace Game.Towers;

public class TowerMapUpdateDoorVO
{
}
