using System.Collections;

namespace Game.MiniGames.SnowballFight;

/// <summary>A snowball on its way to a cell. It bursts there.</summary>
public sealed class AttackEffect : BaseEffect
{
    private const float Speed = 2;
    private const float BurstSeconds = 0.2f;

    /// <summary>Seen from the impact on, in place of the ball.</summary>
    public ViewObject? burst;

    private MoveAnimation moveAnimation = null!;

    /// <param name="message">A point of the world.</param>
    public override void Enter(object? message)
    {
        Prepare((Vector3)message!);
        Execute();
    }

    public override void Execute() => StartRoutine(Fly(Speed * Clock.FrameTime, moveAnimation.Move));

    /// <summary>Throws it in a straight line.</summary>
    public void AttackDirection(Vector3 target)
    {
        Prepare(target);
        StartRoutine(Fly(Clock.FixedStep, moveAnimation.MoveDirection));
    }

    public override void Exit() => Finish();

    protected override void Created()
    {
        base.Created();
        moveAnimation = new MoveAnimation(Object);
    }

    private void Prepare(Vector3 target)
    {
        StopRoutines();
        LocalPosition = Vector3.Zero;
        moveAnimation.SetPos(Position, target);
        ShowBurst(false);
        SetActive(true);
    }

    private IEnumerator Fly(float step, Action<float> move)
    {
        for (float way = 0; way <= 1; way += step)
        {
            move(way);
            yield return null;
        }

        ShowBurst(true);
        yield return Wait.Seconds(BurstSeconds);
        Exit();
    }

    private void ShowBurst(bool hasHit)
    {
        if (effct.IsAlive())
            effct.Active = !hasHit;
        if (burst.IsAlive())
            burst.Active = hasHit;
    }
}
