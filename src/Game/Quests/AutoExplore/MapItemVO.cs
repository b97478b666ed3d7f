namespace Game.Quests.AutoExplore;

/// <summary>A city that can be explored.</summary>
public sealed class MapItemVO
{
    public string? id;
    public int @lock;

    /// <summary>Stamina for a step.</summary>
    public int moveCost;

    /// <summary>The player can walk there. Until they have finished a road it is locked all the same.</summary>
    public bool isOpen;

    public bool IsLocked => @lock == 1;

    public bool IsNightmare => string.CompareOrdinal(id, "2") >= 0;
}
