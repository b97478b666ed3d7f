namespace Game.Events.Zodiacs;

/// <summary>A card that a star asks for.</summary>
public sealed class ZodiacDesealerInfo
{
    public int id;
    public int got;
}
