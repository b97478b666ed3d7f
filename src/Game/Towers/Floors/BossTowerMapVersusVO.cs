namespace Game.Towers.Floors;

/// <summary>Marks a fight in the boss tower on the versus screen.</summary>
public sealed class BossTowerMapVersusVO
{
    public int floorId;

    /// <summary>The opponent's cell.</summary>
    public int target;

    // From the static data.
    [NotOnWire] public string? versusBg;

    /// <summary>In endurance.</summary>
    [NotOnWire] public int cost;
}
