namespace Game.Events.Festivals;

/// <summary>One step of the reward track.</summary>
public sealed class FestivalRewardVO
{
    /// <summary>Null while the step is hidden.</summary>
    public DeckItemVO? card;

    public int star;
}
