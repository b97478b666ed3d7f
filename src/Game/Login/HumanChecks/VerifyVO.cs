namespace Game.Login.HumanChecks;

/// <summary>A check that the player has to pass by tapping a card.</summary>
public sealed class VerifyVO
{
    /// <summary>The operation that is checked; goes back unchanged.</summary>
    public string? checkOp;

    /// <summary>How many wrong taps are allowed.</summary>
    public int canTry;

    /// <summary>Goes back unchanged.</summary>
    public string? parameter;

    public QuestRewardVO? rwd;
}
