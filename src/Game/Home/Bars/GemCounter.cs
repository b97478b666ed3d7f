namespace Game.Home.Bars;

/// <summary>Shows a number of gems; larger changes run up or down within a second.</summary>
public sealed class GemCounter : Component
{
    private const int SmallChange = 99;

    public Label label = null!;

    private int shown;
    private int start;
    private int target;
    private float elapsed = 1;

    public void CountTo(int gems)
    {
        start = shown;
        target = gems;
        // Whoever doesn't see it needn't wait for it.
        elapsed = Math.Abs(target - start) <= SmallChange || !IsRunning ? 1 : 0;
        Show();
    }

    protected override void Frame()
    {
        if (elapsed >= 1)
            return;
        elapsed += Clock.FrameTime;
        Show();
    }

    private void Show()
    {
        shown = elapsed >= 1 ? target : (int)(start + (target - (double)start) * elapsed);
        label.Text = Utils.IntToString(shown);
    }
}
