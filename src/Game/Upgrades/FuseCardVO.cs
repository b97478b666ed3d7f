namespace Game.Upgrades;

public class FuseCardVO
{
}
