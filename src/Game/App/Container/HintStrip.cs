namespace Game.App.Container;

/// <summary>Short messages that belong to no screen. They stand near its upper edge, and older ones rise to make room.</summary>
public sealed class HintStrip : Component
{
    private const int Step = 30;
    private const int Margin = 8;
    private const float Seconds = 4;

    /// <summary>What comes to the screen is at rest after this time, such as a dialog that springs open.</summary>
    private const float Unrest = 0.25f;

    private static readonly Color Fresh = Color.Parse("#43FF00");
    private static readonly Color Faded = Fresh.WithAlpha(0.6f);

    public Label[] labels = [];

    /// <summary>Lies behind the messages, which stand on whatever a screen has there.</summary>
    public Sprite ground = null!;

    /// <summary>The newest first.</summary>
    private readonly List<Label> shown = [];

    /// <summary>How far they are beside the middle and from the upper edge.</summary>
    private Vector2 place;

    /// <summary>Messages have come or gone in this frame.</summary>
    private bool isChanged;

    /// <summary>Tells when something new is on the screen, and when that will be at rest.</summary>
    private int screen;
    private double restsAt = double.MaxValue;

    /// <summary>The oldest message goes when all labels are taken.</summary>
    public void Show(string text)
    {
        if (Array.Find(labels, label => !shown.Contains(label)) is not { } label)
        {
            if (shown.Count == 0)
                return;
            label = shown[^1];
            shown.Remove(label);
        }

        foreach (var older in shown)
            older.LocalPosition += new Vector3(0, Step, 0);
        label.Text = text;
        shown.Insert(0, label);
        label.LocalPosition = Vector3.Zero;
        label.SetActive(true);
        Fade(label);
        isChanged = true;
    }

    public void Hide(ViewObject message)
    {
        message.Active = false;
        // The oldest stands above the others, which stay where they are read.
        place.Y += Step * shown.RemoveAll(label => label.Object == message);
        isChanged = true;
    }

    /// <summary>They get their place when all that came with them is there. Later they move once for each new thing in their way.</summary>
    protected override void LateFrame()
    {
        if (isChanged || Clock.GameTime >= restsAt)
        {
            isChanged = false;
            restsAt = double.MaxValue;
            FitGround();
        }

        if (shown.Count > 0 && screen != Display.OrderNumber)
            (screen, restsAt) = (Display.OrderNumber, Clock.GameTime + Unrest);
    }

    private void Fade(Label label)
    {
        var fade = label.Object.GetOrAdd<TweenColor>();
        fade.From = Fresh;
        fade.To = Faded;
        fade.Duration = Seconds;
        fade.Receiver = MainContainer.instance;
        fade.FinishedMethod = nameof(MainContainer.FadeOutHintMsg);
        fade.ResetToStart();
        fade.PlayForward();
    }

    private void FitGround()
    {
        ground.SetActive(shown.Count > 0);
        if (shown.Count == 0)
        {
            place = Vector2.Zero;
            return;
        }

        float width = shown.Max(label => label.PixelSize.X);
        float height = shown[^1].LocalPosition.Y + Step + Margin;
        var size = new Vector2(width + 2 * Step, height);
        ground.LocalScale = new Vector3(size, 1);
        place = HintPlace.Find(this, size, place);
        LocalPosition = LocalPosition with { X = place.X, Y = Screen.Height / 2f - place.Y - height - ground.LocalPosition.Y };
    }
}
