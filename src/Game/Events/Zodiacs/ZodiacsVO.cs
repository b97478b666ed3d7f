namespace Game.Events.Zodiacs;

public sealed class ZodiacsVO : BaseVO
{
    public ZodiacInfo[] zod = [];
}
