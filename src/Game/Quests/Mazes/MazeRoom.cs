namespace Game.Quests.Mazes;

/// <summary>A room with three doors. Going through one fades to black until the next room is known.</summary>
public sealed class MazeRoom : Component
{
    private const float ResponseTimeOut = 10;

    /// <summary>The first stands for door 1.</summary>
    public List<ViewObject> arr_directions = [];

    public ViewObject hint = null!;
    public OTA_Texture ota_maps = null!;
    public OTA_Texture ota_centerDorr = null!;
    public List<OTA_Texture> ota_sideDoors = [];
    public TweenAlpha tween_move = null!;
    public MazeEventManager mazeEventManager = null!;

    /// <summary>Gets the door, and says whether the player goes through it.</summary>
    [SetByCode] public Func<int, bool>? OnDirectionSelect;

    private List<int> curAvailable = [];
    private bool inMove;

    /// <summary>The room that came before the fade had ended.</summary>
    private MazeRoomVO? pendingRoom;

    /// <summary>False from a door's tap until the event of the next room is over.</summary>
    public bool TakesTaps { get; private set; }

    public void SetContent(MazeRoomVO room)
    {
        if (inMove)
            pendingRoom = room;
        else
            Arrive(room);
    }

    public void HideDirections(bool areHidden)
    {
        hint.Active = !areHidden && curAvailable.Count > 0;
        foreach ((int index, var direction) in arr_directions.Index())
            direction.Active = !areHidden && curAvailable.Contains(index + 1);
    }

    protected override void Created() => tween_move.Finished += _ => OnMoveAnimFinished();

    private void OnDirection(int door)
    {
        if (!TakesTaps || OnDirectionSelect?.Invoke(door) != true)
            return;
        (TakesTaps, inMove) = (false, true);
        SoundHelper.PlaySFX(SoundName.BOSS_TOWER_UNLOCK);
        tween_move.ResetToStart();
        tween_move.PlayForward();
        CallLater(StopMove, ResponseTimeOut);
    }

    private void OnMoveAnimFinished()
    {
        var room = pendingRoom;
        (inMove, pendingRoom) = (false, null);
        if (room != null)
            Arrive(room);
    }

    private void Arrive(MazeRoomVO room)
    {
        CancelCall(StopMove);
        string doors = room.type == MazeEntrance.MazeType.Golden ? "Maze_Door_Gold_" : "Maze_Door_Silver_";
        ota_maps.SetMiscRes("Maze_Room");
        ota_centerDorr.SetMiscRes(doors + "Center");
        ota_sideDoors.ForEach(door => door.SetMiscRes(doors + "Side"));

        curAvailable = room.available ?? [];
        HideDirections(false);
        tween_move.PlayBackward();
        TakesTaps = false;
        mazeEventManager.ExecuteMazeEvent(room.mazeEvent, room.drop, () => TakesTaps = true);
    }

    /// <summary>No room has come, so the old one can be used again.</summary>
    private void StopMove()
    {
        (inMove, pendingRoom, TakesTaps) = (false, null, true);
        tween_move.PlayBackward();
    }
}
