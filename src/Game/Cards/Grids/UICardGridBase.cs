namespace Game.Cards.Grids;

/// <summary>The things in a strip that scrolls sideways, in their order.</summary>
public abstract class UICardGridBase : Component
{
    /// <summary>Stands at both ends, so that the first and the last thing can come to the front.</summary>
    public ViewObject? paddingPrefab;

    /// <summary>The width of a padding.</summary>
    public int paddingPixels;

    public float cellWidth = 95;

    /// <summary>The strip has to be laid out anew before the next frame.</summary>
    [SetByCode, NotCopied] public bool repositionNow = true;

    private readonly List<ViewObject> goList = [];

    /// <summary>The things, in the order of the strip. Whoever reorders them asks for a new layout.</summary>
    public List<ViewObject> elements => goList;

    protected ViewObject? paddingAhead { get; private set; }

    protected ViewObject? paddingTail { get; private set; }

    /// <summary>The panel that scrolls the strip; none until it is first shown.</summary>
    protected ScrollPanel dragPanel { get; private set; } = null!;

    /// <summary>Where the panel lies while the first thing is in front.</summary>
    protected Vector3 initPosition { get; private set; }

    /// <summary>How far the strip has been scrolled to the left.</summary>
    protected float scrolled => initPosition.X - dragPanel.LocalPosition.X;

    public void AddItem(ViewObject go)
    {
        if (goList.Contains(go))
            return;
        goList.Add(go);
        // The layout shows what is near enough to be seen.
        go.Active = false;
        go.SetParent(Object);
        repositionNow = true;
    }

    public void RemoveItem(ViewObject go)
    {
        goList.Remove(go);
        go.Destroy();
        repositionNow = true;
    }

    public virtual void Clear()
    {
        goList.ForEach(thing => thing.Destroy());
        goList.Clear();
        repositionNow = true;
    }

    public int FindIndex(ViewObject go) => goList.IndexOf(go);

    protected override void Created()
    {
        goList.AddRange(Object.Children);
        if (paddingPrefab == null)
        {
            paddingPixels = 0;
            return;
        }

        paddingAhead = paddingPrefab.CopyInPlace(Object);
        paddingTail = paddingPrefab.CopyInPlace(Object);
    }

    protected override void FirstShown()
    {
        dragPanel = GetInParents<ScrollPanel>()!;
        initPosition = dragPanel.LocalPosition;
    }

    protected override void Enabled() => repositionNow = true;
}
