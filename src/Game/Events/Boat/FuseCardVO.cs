namespace Game.Events.Boat;

public sealed class FuseCardVO
{
    public int id;
    public int cnt;
}
