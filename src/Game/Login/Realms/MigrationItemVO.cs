namespace Game.Login.Realms;

public class MigrationItemVO
{
    public const int TYPE_X = 1;
    public const int TYPE_S = 2;

    public int type;
    public int target;

    /// <summary>The realm from which the player has applied, or 0.</summary>
    public int applied;

    /// <summary>The cards to keep.</summary>
    public List<int>? saveList;

    /// <summary>Seconds left to apply.</summary>
    public int countDown;

    /// <summary>How many cards may be kept.</summary>
    public int selectLimit;

    public List<string>? config;

    public bool AlreadyApplied => applied > 0;

    public bool IsCurrentWorld(int world) => applied > 0 && applied == world;
}
