namespace Game.Upgrades;

public class FuseCardVO
{
    public int id;
    public int cnt;
}
