namespace Game.Quests.Mazes;

/// <summary>The two gates.</summary>
public class MazeEntrance : Component
{
    public ViewObject go_goldLocker = null!;
    public ViewObject go_silverLocker = null!;
    public Label goldEntries = null!;
    public Label silverEntries = null!;

    public event Action<MazeType>? OnRoomSelected;

    public enum MazeType
    {
        Golden = 1,
        Silver = 2,
    }

    public void SetContent(MazeMapVO mazes)
    {
        go_goldLocker.Active = mazes.gold.access < 1;
        go_silverLocker.Active = mazes.silver.access < 1;
        goldEntries.Text = DataStr.getString("maze.entries", mazes.gold.access);
        silverEntries.Text = DataStr.getString("maze.entries", mazes.silver.access);
    }

    private void Select(int type)
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        OnRoomSelected?.Invoke((MazeType)type);
    }
}
