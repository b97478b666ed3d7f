namespace Game.Events.Forests;

public sealed class ForestConfigVO
{
    public int start;
    public int end;

    /// <summary>Minutes. An exploration takes this and the collect time.</summary>
    public int outputInterval;

    public int collectTime;
    public int predatoryTimes;

    /// <summary>The minutes in which one raid recovers.</summary>
    public int timesRecoveryTime;

    public ForestDetailVO[] forest = [];

    /// <summary>The item string of what entering costs.</summary>
    public string? ticket;
}
