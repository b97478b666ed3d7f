namespace Game.Events.Boat;

public class FuseCardVO
{
    public int id;
    public int cnt;
}
