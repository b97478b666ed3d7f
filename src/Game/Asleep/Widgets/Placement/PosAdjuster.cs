namespace Game.Asleep.Widgets.Placement;

/// <summary>Keeps a row in the middle that was laid out for more entries than it has.</summary>
public sealed class PosAdjuster : Component
{
    /// <summary>The number of entries that the row was laid out for.</summary>
    public int capacity;

    private float initListX;
    private bool adjusted = true;
    private int itemCount;

    /// <summary>Centres the row in the next frame.</summary>
    public void AdjustToCenter(int itemCount)
    {
        this.itemCount = itemCount;
        adjusted = false;
    }

    protected override void FirstShown() => initListX = LocalPosition.X;

    protected override void Frame()
    {
        if (adjusted || itemCount == 0)
            return;
        adjusted = true;
        float slot = Bounds.Of(Object).Width * LocalScale.X / itemCount;
        LocalPosition = LocalPosition with { X = initListX + slot * 0.5f * (capacity - itemCount) };
    }
}
