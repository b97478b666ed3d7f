namespace Game.Quests.Mazes;

public sealed class MazeRoomVO : BaseVO
{
    /// <summary>The open doors, numbered from 1.</summary>
    public List<int>? available;

    public MazeEventManager.MazeEventType mazeEvent;

    /// <summary>Chests found in this maze so far.</summary>
    public int mazeChests;

    public MazeEntrance.MazeType type;
    public int hasBoss;

    /// <summary>What the room's event gives.</summary>
    public DropVO? drop;
}
