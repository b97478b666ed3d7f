namespace Game.Ui.Lists;

/// <summary>Items on a circle that turns until the focused one is at the top.</summary>
public sealed class CircleScrollList : Component
{
    private const float Arrived = 0.01f;

    /// <summary>The part of the way that is made in a second, roughly.</summary>
    private const float Strength = 6f;

    /// <summary>The turning part; the items hang below it.</summary>
    public CircleScrollPanel scrollPanel = null!;

    public float radius;

    /// <summary>From one item to the next, along the circle.</summary>
    public float eachArc;

    /// <summary>The item to bring to the top.</summary>
    public int focusIndex;

    private float mEachAngle;

    public List<ViewObject> itemsList { get; } = [];

    /// <summary>The circle rests at the focused item.</summary>
    public bool isFocus { get; private set; }

    public void AddItem(ViewObject item)
    {
        item.SetParent(scrollPanel.Object);
        itemsList.Add(item);
    }

    public void RemoveItem(ViewObject item)
    {
        itemsList.Remove(item);
        item.Destroy();
    }

    public void RemoveAt(int index) => RemoveItem(itemsList[index]);

    public void RemoveAll()
    {
        foreach (var item in itemsList)
            item.Destroy();
        itemsList.Clear();
    }

    /// <summary>Places the items clockwise, the first one at the top.</summary>
    public void Layout()
    {
        for (int i = 0; i < itemsList.Count; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * mEachAngle * MathF.PI / 180f);
            itemsList[i].LocalPosition = new Vector3(radius * sin, radius * cos, 0);
            itemsList[i].LocalAngles = new Vector3(0, 0, -i * mEachAngle);
        }
    }

    protected override void Created() => mEachAngle = radius > 0 ? eachArc * 180f / (radius * MathF.PI) : 0;

    protected override void FixedStep()
    {
        if (itemsList.Count == 0)
            return;
        isFocus = false;
        if (scrollPanel.isPressed)
            return;
        // The shorter way round, also past a full turn.
        float way = MathF.IEEERemainder(mEachAngle * focusIndex - scrollPanel.LocalAngles.Z, 360f);
        if (MathF.Abs(way) > Arrived)
            scrollPanel.LocalAngles += new Vector3(0, 0, way * Clock.FixedStep * Strength);
        else
            isFocus = true;
    }
}
