namespace Game.Asleep.Login;

/// <summary>Says after each interval that it is time for the next question of the anti-bot quiz.</summary>
public sealed class GetQuestionClock(int seconds, DelayCallBackHandler due)
{
    private const int EventId = 3001;

    public int TIME => seconds;

    /// <summary>Begins an interval. One that runs begins anew.</summary>
    public void Start() => FPSDisplay.Instance.SafeAddDelayEventWithOutTimeStamp(EventId, seconds, due);
}
