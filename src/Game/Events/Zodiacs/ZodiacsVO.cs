namespace Game.Events.Zodiacs;

public class ZodiacsVO : BaseVO
{
    public ZodiacInfo[] zod = [];
}
