namespace Game.Ui.Countdowns;

/// <summary>Counts down to 0 in big digits, one a second.</summary>
public sealed class CountDownView : BaseView
{
    private const float HalfPulse = 0.5f;

    public Label m_labCountDown = null!;

    /// <summary>Grows and shrinks with each number.</summary>
    public ViewObject m_root = null!;

    private int m_countDownValue;
    private Tween? pulse;

    /// <summary>The pulse of the 0 is over.</summary>
    public event Action? Finished;

    /// <summary>Shows a number and those below it. A count that runs already ends without a word.</summary>
    public void StartCountDown(int value)
    {
        pulse?.Stop();
        m_countDownValue = value;
        Utils.SetLabel(m_labCountDown, value);
        pulse = new TweenSequence()
            .Then(Tween.Scale(m_root, new Vector3(2, 2, 1), HalfPulse))
            .Then(Tween.Scale(m_root, new Vector3(0.5f, 0.5f, 1), HalfPulse))
            .OnDone(GoOn);
    }

    private void GoOn()
    {
        if (m_countDownValue > 0)
            StartCountDown(m_countDownValue - 1);
        else
            Finished?.Invoke();
    }
}
