namespace Game.Upgrades;

public class FoilMarksVO
{
}
