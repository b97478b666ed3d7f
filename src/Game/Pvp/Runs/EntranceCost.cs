namespace Game.Pvp.Runs;

public class EntranceCost
{
    public string? costType;

    /// <summary>Gems.</summary>
    public string? costCount;
}
