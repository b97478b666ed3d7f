namespace Game.Upgrades;

public class DecomposeCardsVO
{
}
