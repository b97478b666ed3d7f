namespace Game.Quests.Mazes;

public sealed class MazeEntranceVO : BaseVO
{
    public MazeMapVO? map;

    /// <summary>Where the player stands; null at the entrance.</summary>
    public MazeRoomVO? room;

    /// <summary>Above 0 while a boss of the maze waits.</summary>
    public int hasBoss;
}
