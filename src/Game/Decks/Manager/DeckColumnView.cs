namespace Game.Decks.Manager;

/// <summary>One squad of a <see cref="DeckTableView"/>. Any of its slots drags the whole.</summary>
public sealed class DeckColumnView : Component
{
    private const float DraggedDepth = -100;
    private const float Lifted = 1.1f;

    public DeckColumnItemView deckItemTemplate = null!;

    /// <summary>How its slots follow each other.</summary>
    public DeckTableView.Direction direction;

    public float spacing = 135;

    /// <summary>Its place in the table.</summary>
    public int mIndex;

    /// <summary>It can be dragged, and others can take its place.</summary>
    public bool isDragable = true;

    private readonly List<DeckColumnItemView> mList = [];
    private bool bDragging;

    /// <summary>The finger's last place, in the table's space.</summary>
    private Vector3 mLastPos;

    public event EventHandler? dragHandler;

    public event EventHandler? dropHandler;

    /// <summary>With the slot.</summary>
    public event EventHandler<SimpleEventArgs>? clickHandler;

    public event EventHandler<SimpleEventArgs>? dbClickHandler;

    /// <summary>The line along which it can be dragged.</summary>
    [SetByCode]
    public Vector3 DragAxis { get; set; }

    /// <summary>The finger's last step.</summary>
    public Vector2 mLastDelat { get; private set; }

    public IReadOnlyList<DeckColumnItemView> GetItems() => mList;

    public void Reposition()
    {
        for (int i = 0; i < mList.Count; i++)
            mList[i].LocalPosition = DeckTableView.AxisOf(direction) * spacing * i - Vector3.UnitZ;
    }

    public void SetAlpha(bool isFaded) => mList.ForEach(slot => slot.SetAlpha(isFaded));

    public void OnLongPress(bool isPressed) => LocalScale = isPressed && isDragable ? new Vector3(Lifted, Lifted, 1) : Vector3.One;

    /// <param name="way">The finger's whole way so far, which the squad makes up for when its drag begins.</param>
    public void OnDragging(Vector2 step, Vector2 way)
    {
        if (!isDragable)
            return;
        var finger = Pointer.OnPlaneOf(Object.Parent!);
        if (!bDragging)
        {
            bDragging = true;
            mLastPos = finger - new Vector3(way, 0);
            Tween.StopAll(Object);
        }

        LocalPosition = (LocalPosition + DragAxis * Vector3.Dot(finger - mLastPos, DragAxis)) with { Z = DraggedDepth };
        mLastPos = finger;
        mLastDelat = step;
        dragHandler?.Invoke(this, EventArgs.Empty);
    }

    public void OnDrop()
    {
        if (!bDragging)
            return;
        bDragging = false;
        dropHandler?.Invoke(this, EventArgs.Empty);
    }

    public void OnOneClick(DeckColumnItemView slot) => clickHandler?.Invoke(this, new SimpleEventArgs(slot));

    public void OnDbClick(DeckColumnItemView slot) => dbClickHandler?.Invoke(this, new SimpleEventArgs(slot));

    protected override void Created()
    {
        for (int i = 0; i < DeckProxy.nSquadSize; i++)
            mList.Add(deckItemTemplate.Copy(Object));
    }

    protected override void Disabled()
    {
        OnLongPress(false);
        OnDrop();
    }
}
