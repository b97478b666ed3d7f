namespace Game.Player.FirstDays;

/// <summary>The reward of one of a new player's first days.</summary>
public sealed class GDS_DailyReward
{
    /// <summary>The first one is the day's card.</summary>
    public List<DeckItemVO>? card;

    /// <summary>Id of the combo skill that the card belongs to.</summary>
    public string? combo;
}
