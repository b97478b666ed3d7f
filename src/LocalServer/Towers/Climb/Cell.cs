namespace LocalServer.Towers.Climb;

/// <summary>What stands on a cell of a floor.</summary>
public enum Cell
{
    Free,
    Chest,

    /// <summary>A single beast, which keeps its wounds.</summary>
    Monster,

    /// <summary>A party, whole again in each battle.</summary>
    Guards,

    /// <summary>The stairs, and until it is beaten the keeper before them.</summary>
    Stairs,
    Entrance,
    Stove,
}
