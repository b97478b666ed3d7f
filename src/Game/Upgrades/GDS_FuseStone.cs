namespace Game.Upgrades;

public class GDS_FuseStone
{
}
