namespace Game.Quests.Mazes;

public sealed class MazeMapVO
{
    public MazeTypeVo gold = new();
    public MazeTypeVo silver = new();

    public MazeTypeVo Of(MazeEntrance.MazeType type) => type == MazeEntrance.MazeType.Golden ? gold : silver;
}
