namespace Game.Home.EventCentre;

// The description of an event, and above it what the event demands of those who take part.
public partial class EventCenterPanel
{
    private const float GapBelowDemands = 30;
    private const float BlinkSeconds = 0.5f;

    public Label desText = null!;
    public ScrollPanel textPanel = null!;
    public Label arenaReqLabelPrefab = null!;

    /// <summary>Where the first line stands.</summary>
    public Vector3 contentStartPos;

    private readonly List<Label> demandLines = [];

    /// <summary>Makes a line for each demand and moves the description below them. What the player doesn't meet blinks.</summary>
    public void SetText(IEnumerable<ArenaReqVO>? demands, Label description)
    {
        foreach (var line in demandLines)
            line.Object.DestroyNow();
        demandLines.Clear();

        var next = contentStartPos;
        foreach (var demand in demands ?? [])
        {
            if (demand.GetText() is not { } text)
                continue;
            var line = arenaReqLabelPrefab.Copy(textPanel.Object, next);
            line.LocalScale = description.LocalScale;
            line.Text = text;
            DoTwinkling(line.Object, demand.locked);
            demandLines.Add(line);
            next.Y -= line.RelativeSize.Y * line.LocalScale.Y;
        }

        if (demandLines.Count > 0)
            next.Y -= GapBelowDemands;
        description.LocalPosition = next;
    }

    /// <summary>Lets a line blink, or leaves it steady.</summary>
    public static void DoTwinkling(ViewObject line, bool on)
    {
        if (line.Get<TweenAlpha>() is not { } blinking)
        {
            if (!on)
                return;
            blinking = line.Add<TweenAlpha>();
            blinking.From = 0;
            blinking.To = 1;
            blinking.Style = TweenStyle.PingPong;
            blinking.Duration = BlinkSeconds;
        }

        if (on)
        {
            blinking.ResetToStart();
            blinking.PlayForward();
            return;
        }

        blinking.Stop();
        if (line.Get<Label>() is { } label)
            label.Alpha = 1;
    }
}
