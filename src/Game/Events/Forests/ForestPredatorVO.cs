namespace Game.Events.Forests;

public sealed class ForestPredatorVO
{
    /// <summary>The raids that are spent.</summary>
    public int total;

    public int totalWin;
    public int totalLose;

    /// <summary>The second from which the next raid recovers.</summary>
    public int recoverNumberTime;
}
