namespace Game.Pvp.Runs;

public sealed class EntranceCost
{
    public string? costType;

    /// <summary>Gems.</summary>
    public string? costCount;
}
