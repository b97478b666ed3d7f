namespace Game.Siege.Records;

/// <summary>The reply to a step, to a new destination and to a retreat.</summary>
public sealed class CastleMoveVO : BaseVO
{
    /// <summary>The status of a step that the player has no stamina for.</summary>
    public const int TooTired = 2;

    public UserCastle? userCastle;
    public bool moveSucc;
    public int baseStatus;
    public List<RewardBaseVO>? drop;
    public int eventLeftSecs;

    // Only when a rival bars the way.
    public VersusSideVO? self;
    public List<VersusSideVO>? newSelf;
    public VersusSideVO? rivalCastle;
    public int costLimit;
    public string? rivalName;
}
