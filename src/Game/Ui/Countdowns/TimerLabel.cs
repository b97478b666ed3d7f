namespace Game.Ui.Countdowns;

/// <summary>Counts a time down as "25:01:01" and calls back once at its end.</summary>
public sealed class TimerLabel : Component
{
    private const float Idle = -1;

    public Label? timerLabel;

    private float startSystemTime = Idle;
    private float curRemainTime;
    private float sumRemainTime;
    private Action? callBack;

    public void Init(float remainTime, Action? finishCallBack = null)
    {
        curRemainTime = sumRemainTime = remainTime;
        startSystemTime = Clock.RealTime;
        callBack = finishCallBack;
    }

    protected override void Created() => timerLabel ??= Get<Label>();

    protected override void Frame()
    {
        if (startSystemTime == Idle)
            return;
        if (curRemainTime > 0)
        {
            curRemainTime = sumRemainTime - (Clock.RealTime - startSystemTime);
            Utils.SetLabel(timerLabel, Utils.FormatDowncountByHour(Math.Max(0, (int)curRemainTime)));
        }

        if (curRemainTime > 0)
            return;
        startSystemTime = Idle;
        callBack?.Invoke();
    }
}
