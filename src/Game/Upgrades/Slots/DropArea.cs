namespace Game.Upgrades.Slots;

/// <summary>
/// The tray to the left of a card grid. It decides whether a card that the player lets go is in or out: a slow one by
/// whether it touches the tray, a flicked one by its direction.
/// </summary>
public sealed class DropArea : Component
{
    /// <summary>In virtual pixels a second.</summary>
    private const float FlickSpeed = 1000;

    public TouchBox area = null!;

    /// <summary>Invites the card while it is dragged.</summary>
    public ViewObject? shine;

    public FlickRule flickIn = FlickRule.Anywhere;

    /// <summary>A flick to the right takes a card out, wherever it ends.</summary>
    public bool flickOut = true;

    /// <summary>A flick that rises or falls this fast drops nothing in.</summary>
    public float steepFlickSpeed = float.MaxValue;

    private bool forceDragIn;

    /// <summary>Lets the next card in wherever it is, for screens on which a tap does what a drop does.</summary>
    public void ForceNextDrop() => forceDragIn = true;

    public void ShowShine(bool isShown) => shine?.Active = isShown;

    /// <summary>Whether a tile of the grid was dropped in.</summary>
    public bool WillCardDragIn(UIClicker tile)
    {
        if (forceDragIn)
        {
            forceDragIn = false;
            return true;
        }

        if (flickIn == FlickRule.Ignored || !tile.IsFastDraggingMomentum())
            return Touches(tile);
        var speed = tile.GetDraggingMomentum();
        return speed.X < -FlickSpeed && MathF.Abs(speed.Y) < steepFlickSpeed && (flickIn == FlickRule.Anywhere || Touches(tile));
    }

    /// <summary>Whether a slot's card was dragged out; this is a table's <see cref="StorageTable.DragOutDetectHandler"/>.</summary>
    public bool WillCardDragOut(UIClicker slot) =>
        flickOut && slot.IsFastDraggingMomentum() ? slot.GetDraggingMomentum().X > FlickSpeed : !Touches(slot);

    protected override void Disabled() => ShowShine(false);

    private bool Touches(UIClicker dragged) => dragged.IsIntersects(area.WorldBox);
}
