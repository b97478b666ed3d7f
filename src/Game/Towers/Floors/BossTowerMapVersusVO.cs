namespace Game.Towers.Floors;

/// <summary>Marks a fight in the boss tower on the versus screen.</summary>
public class BossTowerMapVersusVO
{
    public int floorId;

    /// <summary>The opponent's cell.</summary>
    public int target;

    /// <summary>From the static data.</summary>
    [NotOnWire]
    public string? versusBg;
}
