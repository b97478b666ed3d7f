namespace Game.Quests.Mazes;

/// <summary>One of the two mazes.</summary>
public sealed class MazeTypeVo
{
    /// <summary>Entries left.</summary>
    public int access;

    /// <summary>The key that each door takes.</summary>
    public int itemId;

    public int chestId;
}
