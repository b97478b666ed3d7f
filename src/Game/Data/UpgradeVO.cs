namespace Game.Data;

public class UpgradeVO
{
}
