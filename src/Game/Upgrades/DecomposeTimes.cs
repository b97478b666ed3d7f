namespace Game.Upgrades;

public class DecomposeTimes
{
}
