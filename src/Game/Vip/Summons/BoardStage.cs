namespace Game.Vip.Summons;

/// <summary>Whether the next reveal gathers its cards on a board.</summary>
public enum BoardStage
{
    None,
    Wanted,

    /// <summary>Another screen lies over the reveal, or it is over. What is revealed there comes without a board.</summary>
    Covered,
}
