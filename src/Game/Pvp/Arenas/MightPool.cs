namespace Game.Pvp.Arenas;

/// <summary>Stored might, from which battles draw a bonus.</summary>
public sealed class MightPool
{
    public int mightPoolMax;
    public int mightPoolCurrent;
}
