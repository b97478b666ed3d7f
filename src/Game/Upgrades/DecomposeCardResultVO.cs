namespace Game.Upgrades;

public class DecomposeCardResultVO
{
}
