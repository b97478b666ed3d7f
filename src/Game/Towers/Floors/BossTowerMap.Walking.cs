namespace Game.Towers.Floors;

// The marker's way from a tap to its cell, a step at a time.
public partial class BossTowerMap
{
    public const string BTM_MOVE = "btm_move";
    public const string BTM_INTERACT = "btm_interact";

    private const float moveTime = 0.3f, waitTime = 0.2f;

    /// <summary>Hears <see cref="BTM_MOVE"/> and <see cref="BTM_INTERACT"/> with an <see cref="InteractInfo"/>.</summary>
    [SetByCode] public IActionHandler? actionHandler;

    /// <summary>Asked before each step.</summary>
    [SetByCode] public Func<bool>? TryDecreaseEndurance;

    /// <summary>Told after each step.</summary>
    [SetByCode] public Action? DecreaseEndurance;

    private Queue<Position> steps = [];
    private Position targetPos = new();
    private Tween? playerMove;
    private bool isMoving;

    /// <summary>A tap came during a step.</summary>
    private bool needMove;
    private bool interactWhenCompleted;

    private bool StandsBeforeTarget => interactWhenCompleted && steps.Count == 1 && steps.Peek() == targetPos;

    /// <summary>Takes back the step that is under way.</summary>
    public void Stop()
    {
        playerMove?.Stop();
        (playerMove, isMoving, needMove) = (null, false, false);
        player?.LocalPosition = PlaceIn(playerPos);
    }

    protected override void Disabled() => Stop();

    private void OnClickCell(Position cell, bool interacts)
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        (targetPos, interactWhenCompleted) = (cell, interacts);
        if (isMoving)
            needMove = true;
        else
            Move();
    }

    private void Move()
    {
        Stop();
        steps = BossTowerMapFindPath.FindPath(mapVO, playerPos, targetPos, interactWhenCompleted) ?? [];
        if (steps.Count == 0)
        {
            Log.Warning($"Couldn't reach the point: {targetPos.x} : {targetPos.y}");
            if (targetPos != playerPos)
                MainContainer.instance?.ShowHintMsg(new ServerTipMsg { key = IsTargetTaken() ? "bosstower.taken" : "bosstower.blocked" });
        }

        DoMove();
    }

    /// <summary>The way is free, but something stands at its end, perhaps under the fog.</summary>
    private bool IsTargetTaken() => BossTowerMapFindPath.FindPath(mapVO, playerPos, targetPos, ignoreDestination: true) != null;

    private void DoMove()
    {
        if (StandsBeforeTarget)
        {
            Interact();
            return;
        }

        if (steps.Count == 0 || TryDecreaseEndurance?.Invoke() == false)
            return;
        isMoving = true;
        var next = steps.Dequeue();
        Animate(next, moveTime, () => DoWait(next));
        SoundHelper.PlaySFX(SoundName.BOSS_TOWER_MOVE);
    }

    private void DoWait(Position reached)
    {
        playerPos = reached;
        DecreaseEndurance?.Invoke();
        actionHandler?.handleAction(BTM_MOVE, new InteractInfo(mapVO.IndexOf(reached), mapVO.IndexOf(targetPos)), this);
        (playerMove, isMoving) = (null, false);
        Record(reached);
        Explore(reached);
        if (needMove)
            Move();
        else if (StandsBeforeTarget)
            Interact();
        else if (steps.Count > 0)
            Animate(reached, waitTime, DoMove);
    }

    private void Animate(Position to, float seconds, Action done) =>
        playerMove = Tween.Move(player!.Object, PlaceIn(to), seconds).OnDone(done);

    private void Interact()
    {
        interactWhenCompleted = false;
        Log.Warning($"Interact with {targetPos.x} : {targetPos.y}");
        steps.Clear();
        actionHandler?.handleAction(BTM_INTERACT, new InteractInfo(mapVO.IndexOf(playerPos), mapVO.IndexOf(targetPos)), this);
    }

    /// <summary>The indexes of the marker's cell and of the tapped one.</summary>
    public sealed record InteractInfo(int to, int target);
}
