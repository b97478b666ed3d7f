using System.Collections;

namespace Game.Platform.StandIns;

/// <summary>An advertisement for one of the realm's tradespeople. Whoever looks at it for a few seconds has earned their reward.</summary>
public sealed class PlacardView : Component
{
    public const int Seconds = 5;

    private const int Placards = 3;

    public Sprite figure = null!;
    public Label headline = null!;
    public Label slogan = null!;
    public Label status = null!;
    public Slider progress = null!;
    public ViewObject collectButton = null!;

    private Action? closed;

    public void Play(Action watched, Action onClosed)
    {
        closed = onClosed;
        string which = Utils.IntToString(Dice.Shared.Next(Placards) + 1);
        figure.SpriteName = "placard_" + which;
        headline.Text = DataStr.getString($"placard.{which}.headline");
        slogan.Text = DataStr.getString($"placard.{which}.slogan");
        StartRoutine(CountDown(watched));
    }

    private IEnumerator CountDown(Action watched)
    {
        for (float left = Seconds; left > 0; left -= Clock.FrameTime)
        {
            progress.Value = 1 - left / Seconds;
            status.Text = DataStr.getString("placard.wait", (int)MathF.Ceiling(left));
            yield return null;
        }

        progress.SetActive(false);
        collectButton.Active = true;
        watched();
    }

    private void Close()
    {
        Object.Destroy();
        closed?.Invoke();
    }
}
