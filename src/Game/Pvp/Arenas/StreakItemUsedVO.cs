namespace Game.Pvp.Arenas;

public sealed class StreakItemUsedVO : BaseVO
{
    /// <summary>Seconds in which the item still works.</summary>
    public int chainEnd;
}
