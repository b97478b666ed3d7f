namespace Game.Upgrades;

public class GDS_Decompose_New
{
}
