namespace Game.Siege.Panels;

/// <summary>Counts down behind a caption, "Recovering:00:09:59". It is seen only while it runs.</summary>
public class CastleTimer : Component
{
    [SetByCode] public Func<long, string> format = Utils.FormatDowncountByHour;

    private string caption = "";
    private float end;
    private long shown;

    public event Action? TimeUp;

    /// <param name="seconds">0 or less hides it, and is no time that runs out.</param>
    public void Begin(string caption, float seconds)
    {
        (this.caption, end, shown) = (caption, Clock.RealTime + seconds, -1);
        SetActive(seconds > 0);
    }

    protected override void Frame()
    {
        const float over = 0.01f;

        float left = end - Clock.RealTime;
        if (left < over)
        {
            SetActive(false);
            TimeUp?.Invoke();
        }
        else if (shown != (long)left)
        {
            shown = (long)left;
            Get<Label>()!.Text = caption + format(shown);
        }
    }
}
