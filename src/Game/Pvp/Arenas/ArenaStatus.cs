namespace Game.Pvp.Arenas;

/// <summary>The values of <see cref="SmallArenaVO.arenaStatus"/>.</summary>
public static class ArenaStatus
{
    public const int Unknown = 0;
    public const int Open = 1;
    public const int Ended = 2;
    public const int NotYetOpen = 3;

    /// <summary>Open, and the player has still to pay the fee.</summary>
    public const int FeeDue = 4;
}
