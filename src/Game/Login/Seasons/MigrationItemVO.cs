namespace Game.Login.Seasons;

/// <summary>One offer to move to another realm.</summary>
public sealed class MigrationItemVO
{
    /// <summary>The hero moves with everything.</summary>
    public const int TYPE_X = 1;

    /// <summary>The hero begins afresh with some chosen cards.</summary>
    public const int TYPE_S = 2;

    public int type;

    /// <summary>The realm that it leads to.</summary>
    public int target;

    /// <summary>The realm from which the player has applied; 0 for none.</summary>
    public int applied;

    public int[]? saveList;

    /// <summary>Seconds left to apply.</summary>
    public int countDown;

    public int selectLimit;
    public string[]? config;

    public bool AlreadyApplied() => applied > 0;

    public bool IsCurrentWorld(int world) => AlreadyApplied() && applied == world;
}
