namespace Game.Ui.Motion;

/// <summary>Layers of a background, named by their numbers, that shift by different amounts when the device is tilted.</summary>
public class PerspectiveLayer : Component
{
    private const int MaxHistory = 10;
    private const float Relaxation = 0.95f;

    public float[] layerScales = [1f, 0.6f, 0.3f, 0.1f];

    /// <summary>The largest shift in virtual pixels.</summary>
    public Vector2 margin = new(100, 100);

    /// <summary>For a device that is held the other way.</summary>
    public bool InvertAcc;

    public Vector2 offsetSensitive = new(40, 30);

    private readonly Vector3[] frameAccHistory = new Vector3[MaxHistory];
    private (ViewObject Layer, Vector3 Place)?[] layers = [];
    private int currHistoryIndex;
    private Vector2 offsetPos;

    /// <summary>The device's acceleration; a desktop doesn't tilt.</summary>
    protected virtual Vector3 Acceleration => Vector3.Zero;

    protected override void FirstShown()
    {
        layers = new (ViewObject, Vector3)?[Object.Children.Count];
        foreach (var child in Object.Children)
        {
            if (Utils.NumberOf(child.Name) is { } number && number >= 0 && number < layers.Length)
                layers[number] = (child, child.LocalPosition);
        }
    }

    protected override void Frame()
    {
        currHistoryIndex++;
        frameAccHistory[currHistoryIndex % MaxHistory] = Acceleration;
        var change = Mean(0) - Mean(MaxHistory / 2);
        var tilt = InvertAcc ? new Vector2(change.Y, -change.X) : new Vector2(change.X, -change.Y);
        offsetPos = Vector2.Clamp(offsetPos * Relaxation + tilt * offsetSensitive * Clock.FrameTime, -Vector2.One, Vector2.One);
        for (int i = 0; i < Math.Min(layers.Length, layerScales.Length); i++)
        {
            if (layers[i] is var (layer, place) && layer.IsAlive())
                layer.LocalPosition = place + new Vector3(offsetPos * layerScales[i] * margin, 0);
        }
    }

    /// <summary>Of half the history, beginning this many frames ago.</summary>
    private Vector3 Mean(int age)
    {
        var sum = Vector3.Zero;
        for (int i = age; i < age + MaxHistory / 2; i++)
            sum += frameAccHistory[(currHistoryIndex - i + MaxHistory) % MaxHistory];
        return sum / (MaxHistory / 2);
    }
}
