namespace Game.Ui.Lists;

/// <summary>
/// A horizontal list that enlarges the item at its focus point and glides until one stands there: the nearest, or the
/// one that was asked for.
/// </summary>
public sealed class HScrollListFocus : HScrollList
{
    /// <summary>What is nearer than this has arrived.</summary>
    private const float Arrived = 0.1f;

    /// <summary>Asks for a layout at the end of the frame.</summary>
    public bool repositionNow;

    /// <summary>The focus point, from where the first item stands at the start.</summary>
    public float focusOffset;

    public float focusScale = 1.5f;
    public float normalScale = 1f;

    /// <summary>The distance over which items shrink to their normal scale.</summary>
    public float focusArea = 300f;

    /// <summary>The item to bring to the focus point; -1 for the nearest.</summary>
    public int focusIndexAlways = -1;

    /// <summary>Hears of each item that comes to the focus point.</summary>
    public FocusDelegate? focusCallback;

    private float panelStart;
    private float deltFocus;

    public delegate void FocusDelegate(ViewObject item);

    /// <summary>The item asked for stands still at the focus point.</summary>
    public bool isFocusInAlways { get; private set; }

    public int focusIndex { get; private set; } = -1;

    // A list that is shorter than expected ends with its last item.
    private int Wanted => Math.Min(focusIndexAlways, itemsList.Count - 1);

    /// <summary>Forgets the focused item and shows the start.</summary>
    public void ResetFocus()
    {
        focusIndex = -1;
        deltFocus = 0;
        ResetPosition();
        repositionNow = true;
    }

    protected override void Created()
    {
        base.Created();
        panelStart = dragPanel.LocalPosition.X;
    }

    protected override void LateFrame()
    {
        if (!repositionNow)
            return;
        repositionNow = false;
        ItemsAutoLayout();
    }

    protected override void FixedStep()
    {
        if (itemsList.Count == 0)
        {
            focusIndex = -1;
            return;
        }

        if (dragPanel.isPressDown || dragPanel.IsGliding)
        {
            isFocusInAlways = false;
            Place();
            return;
        }

        // A throw carries the items on, also from where one stood at the focus point.
        if (MathF.Abs(deltFocus) > Arrived || dragPanel.IsMoving)
        {
            float pull = -0.1f * deltFocus;
            // A throw that isn't clearly stronger would only make the items tremble.
            if (MathF.Abs(dragPanel.momentum.X) * Screen.Height / 2 < 3 * MathF.Abs(pull))
                dragPanel.momentum = Vector3.Zero;
            dragPanel.MoveRelative(new Vector3(pull, 0, 0));
            Place();
        }

        if (focusIndexAlways >= 0 && Wanted != focusIndex)
            deltFocus = WayTo(Wanted);
        isFocusInAlways = focusIndexAlways >= 0 && Wanted == focusIndex && MathF.Abs(deltFocus) <= Arrived;
    }

    protected override void Place()
    {
        float scrolled = dragPanel.LocalPosition.X - panelStart;
        deltFocus = float.MaxValue;
        int nearest = -1;
        float left = 0;
        float last = 0;
        for (int i = 0; i < itemsList.Count; i++)
        {
            var item = itemsList[i];
            if (!item.Active)
                continue;
            float width = Bounds.Of(item).Width;
            float distance = scrolled + left - focusOffset;
            if (MathF.Abs(distance) < MathF.Abs(deltFocus))
            {
                deltFocus = distance;
                nearest = i;
            }

            float away = MathF.Min(MathF.Abs(scrolled + left + width * item.LocalScale.X * 0.5f) / focusArea, 1);
            float scale = normalScale + (focusScale - normalScale) * (1 - away);
            item.LocalScale = new Vector3(scale, scale, item.LocalScale.Z);
            item.LocalPosition = new Vector3(itemOffsetX + left + scale * width * 0.5f, itemOffsetY, 0);
            last = left;
            left += itemSpace + scale * width;
        }

        if (nearest < 0)
            deltFocus = 0;
        Confine(last);
        if (nearest == focusIndex)
            return;
        focusIndex = nearest;
        if (nearest >= 0)
            focusCallback?.Invoke(itemsList[nearest]);
    }

    // Both ends of the list can come to the focus point, and the panel doesn't pull them back.
    private void Confine(float last)
    {
        var window = dragPanel.ClipSize;
        float left = Start.X - focusOffset;
        var box = new Box2(left, Start.Y - window.Y, left + window.X + last, Start.Y);
        if (dragPanel.IsClipping && dragPanel.bounds != box)
            dragPanel.bounds = box;
    }

    private float WayTo(int index)
    {
        float width = Bounds.Of(itemsList[0]).Width;
        float growth = width * (focusScale - normalScale);
        return normalScale * width * (index - focusIndex) + (index < focusIndex ? -growth : growth);
    }
}
