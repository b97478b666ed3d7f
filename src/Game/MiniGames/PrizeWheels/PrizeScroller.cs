namespace Game.MiniGames.PrizeWheels;

/// <summary>Turns the wheel: fast until the result is known, then slower to the end of that turn, then easing into the result.</summary>
public sealed class PrizeScroller(ViewObject wheel)
{
    private const float FullTurn = 360;
    private const float ShortestEase = 10;
    private const float FastTurnSeconds = 1;
    private const float SlowTurnSeconds = 2;
    private const float LastTurnSeconds = 5;

    private Tween? motion;
    private float angle;

    public event Action? RotateEnd;

    public void PlayEndlessRotate()
    {
        SetAngle(0);
        TurnTo(FullTurn, FastTurnSeconds).Ease(Ease.Linear).Loops();
    }

    public void PlayRotateToAngle(float target) => TurnTo(FullTurn, SlowTurnSeconds).Ease(Ease.Linear).OnDone(() =>
    {
        SetAngle(0);
        TurnTo(target <= ShortestEase ? FullTurn : target, LastTurnSeconds).OnDone(() => RotateEnd?.Invoke());
    });

    /// <summary>Runs out at the next edge of a segment, without <see cref="RotateEnd"/>.</summary>
    public void Halt(float segment) => TurnTo((MathF.Ceiling(angle / segment) + 0.5f) * segment, SlowTurnSeconds);

    private Tween TurnTo(float target, float secondsPerTurn)
    {
        motion?.Stop();
        return motion = Tween.To(() => angle, SetAngle, target, (target - angle) / FullTurn * secondsPerTurn).Of(wheel);
    }

    private void SetAngle(float degrees)
    {
        angle = degrees;
        wheel.LocalAngles = new Vector3(0, 0, degrees);
    }
}
