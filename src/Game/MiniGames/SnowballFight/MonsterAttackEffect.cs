using System.Collections;

namespace Game.MiniGames.SnowballFight;

/// <summary>Something that a monster throws. The fight has some ready, but its monsters hit by hand.</summary>
public sealed class MonsterAttackEffect : BaseEffect
{
    private const float Delay = 0.8f;
    private const float StepsPerFrame = 3;

    private MoveAnimation moveAnimation = null!;

    /// <param name="message">A <see cref="PositionVO"/>.</param>
    public override void Enter(object? message)
    {
        var way = (PositionVO)message!;
        moveAnimation.SetPos(way.original, way.destiny);
        SetActive(true);
        Execute();
    }

    public override void Execute() => StartRoutine(Fly());

    public override void Exit() => Finish();

    protected override void Created()
    {
        base.Created();
        moveAnimation = new MoveAnimation(Object);
    }

    private IEnumerator Fly()
    {
        yield return Wait.Seconds(Delay);
        for (float way = 0; way <= 1; way += StepsPerFrame * Clock.FixedStep)
        {
            moveAnimation.MoveDirection(way);
            yield return null;
        }

        Exit();
    }
}
