namespace Game.Events.Boat;

public sealed class MagicBoatTimeVO
{
    public string? start;
    public string? end;

    /// <summary>The seconds until the event ends.</summary>
    public int countdown;
}
