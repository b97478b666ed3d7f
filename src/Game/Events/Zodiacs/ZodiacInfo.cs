namespace Game.Events.Zodiacs;

/// <summary>A constellation, with its stars in the order of its graph's anchors.</summary>
public sealed class ZodiacInfo
{
    public int id;
    public ZodiacNodeInfo[] star = [];
}
