namespace Game.Events.Boat;

/// <summary>The slot that makes cards of this many stars.</summary>
public sealed class SingleBoatVO
{
    /// <summary>A fusion runs, or waits to be collected.</summary>
    public const int STATUES_INMERGE = 1;

    public int star;
    public int status;

    /// <summary>The seconds until the fusion is ready.</summary>
    public int reTime;

    /// <summary>What it yields; null when there is nothing to collect.</summary>
    public FuseCardVO[]? cards;
}
