namespace Game.Battle.Results;

/// <summary>Lets a row of a result slide in, after those above it.</summary>
public sealed class RowEntrance : Panel
{
    private const float FirstDelay = 0.25f;
    private const float DelayOfRow = 0.15f;
    private const float Duration = 0.3f;
    private const float Way = 60;

    public void Play(int place)
    {
        float delay = FirstDelay + place * DelayOfRow;
        Tween.StopAll(Object);
        Alpha = 0;
        LocalPosition = new Vector3(Way, 0, 0);
        Tween.Fade(Object, 1, Duration).Delay(delay);
        Tween.Move(Object, Vector3.Zero, Duration).Delay(delay);
    }
}
