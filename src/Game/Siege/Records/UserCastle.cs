namespace Game.Siege.Records;

/// <summary>Where the player stands on the map, and where they are going.</summary>
public sealed class UserCastle
{
    public const string Nowhere = "0";

    /// <summary>The castles at both ends of the present road.</summary>
    public string from = "";

    public string to = Nowhere;
    public int step;
    public int totalSteps;
    public string destination = Nowhere;

    /// <summary>Both count from where the destination was chosen.</summary>
    public int totalMovedSteps;

    public int totalStepsToDest;
    public string? subEvent;

    /// <summary>0 for a step that is shown as a walk.</summary>
    public int moveType;

    /// <summary>The castle at which the player stands; empty on the road.</summary>
    public string ReachedCastle() => to == Nowhere || step < 1 || step > totalSteps ? from : step == totalSteps ? to : "";
}
