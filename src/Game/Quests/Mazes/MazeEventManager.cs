namespace Game.Quests.Mazes;

/// <summary>Runs what happens in a room, and says when it is over.</summary>
public sealed class MazeEventManager : Component
{
    public MazeAngleEvent mazeAngle = null!;
    public MazeDeathEvent mazeDeath = null!;
    public MazeRewardEvent mazeReward = null!;

    /// <summary>One of these runs each time the room comes back on screen.</summary>
    private readonly Queue<MazeEventType> eventQueue = new();

    public enum MazeEventType
    {
        None = 0,
        Angle = 1,
        Death = 2,
        Chest = 3,
        Boss = 4,
        GoToEntrance = 11,
        CommonReward = 12,
    }

    [SetByCode, NotCopied]
    public IMazeScreen Screen { get; set; } = null!;

    public void ExecuteMazeEvent(MazeEventType type, DropVO? drop, Action? ended = null)
    {
        // The player may have left the maze in the middle of an event.
        ViewMazeEvent[] shows = [mazeAngle, mazeDeath, mazeReward];
        Array.ForEach(shows, show => show.SetActive(false));

        switch (type)
        {
            case MazeEventType.Angle:
                mazeAngle.Trigger(this, drop, ended);
                return;
            case MazeEventType.Death:
                mazeDeath.Trigger(this, drop, ended);
                return;
            case MazeEventType.Chest:
                mazeReward.Trigger(this, drop, ended);
                return;
            case MazeEventType.Boss when drop?.bossList is [var boss, ..]:
                ProxyManager.GetProxy<BossProxy>()?.AddBoss(boss);
                ApplicationFacade.Instance.SendNotification(
                    BossFightCommand.BOSS_FIGHT_COMMAND, new BossFightVO { bossData = boss, bossSrc = "MazeBoss" });
                break;
            case MazeEventType.GoToEntrance:
                ApplicationFacade.Instance.SendNotification(MazeMediator.MAZE_MODULE_ENTRANCE, null, NotificationType.SEND_REQUEST);
                break;
            case MazeEventType.CommonReward:
                ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_GACHA_SUMMARY, new GachaResultVO { drop = drop });
                break;
        }

        ended?.Invoke();
    }

    public void PushEvent(MazeEventType type) => eventQueue.Enqueue(type);

    protected override void Enabled()
    {
        if (eventQueue.TryDequeue(out var type))
            ExecuteMazeEvent(type, drop: null);
    }
}
