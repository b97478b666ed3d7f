namespace Game.Towers.Floors;

/// <summary>What stands on a cell of a floor map.</summary>
public sealed class GDS_TowerEvent
{
    /// <summary>A card id for a monster or boss, a picture's name for a chest.</summary>
    public string? imageId;

    /// <summary>Endurance that the event costs.</summary>
    public int cost;
}
