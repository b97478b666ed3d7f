namespace Game.Quests.Mazes;

/// <summary>The two gates.</summary>
public sealed class MazeEntrance : Component
{
    public ViewObject go_goldLocker = null!;
    public ViewObject go_silverLocker = null!;
    public ViewObject go_goldenRoom = null!;
    public ViewObject go_silverRoom = null!;

    public event Action<MazeType>? OnRoomSelected;

    public enum MazeType
    {
        Golden = 1,
        Silver = 2,
    }

    public void SetContent(MazeMapVO mazes)
    {
        Open(go_goldenRoom, go_goldLocker, mazes.gold.access > 0);
        Open(go_silverRoom, go_silverLocker, mazes.silver.access > 0);
    }

    private static void Open(ViewObject gate, ViewObject locker, bool isOpen) => (gate.Get<TouchBox>()!.On, locker.Active) = (isOpen, !isOpen);

    private void Select(int type)
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        OnRoomSelected?.Invoke((MazeType)type);
    }
}
