namespace Game.Events.Zodiacs;

public sealed class ZodiacNodeInfo
{
    public int id;
    public ZodiacSealStatus status;
}
