namespace Game.Events.Zodiacs;

public class ZodiacNodeInfo
{
    public int id;
    public ZodiacSealStatus status;
}
