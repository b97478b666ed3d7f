using System.Collections;
using System.Globalization;

namespace Game.Asleep.Login;

/// <summary>A bar that counts by itself while something unknown takes its time.</summary>
public sealed class LoadingView : Component
{
    private const int Rest = 10;
    private const float CountSeconds = 0.1f;

    public Slider slider_progress = null!;
    public Label lab_counter = null!;
    public int MaxCounter = 100;

    /// <summary>Set from outside, it makes the last steps quick.</summary>
    [SetByCode] public bool loadingDone;

    /// <summary>Runs when the count is complete.</summary>
    [SetByCode, NotCopied] public Action? LoadingSuccessHandler;

    public void ShowLoading()
    {
        loadingDone = false;
        SetActive(true);
        StartRoutine(Count());
    }

    public void ProgressDone()
    {
        Show(MaxCounter);
        SetActive(false);
        LoadingSuccessHandler?.Invoke();
    }

    private IEnumerator Count()
    {
        Show(0);
        for (int counter = 0; counter <= MaxCounter - Rest;)
        {
            Show(++counter);
            yield return loadingDone ? null : Wait.Seconds(CountSeconds);
        }

        ProgressDone();
    }

    private void Show(int value)
    {
        lab_counter.Text = value.ToString(CultureInfo.InvariantCulture);
        slider_progress.Value = value * 0.01f;
    }
}
