namespace Engine.Widgets;

public enum Arrangement { Horizontal, Vertical }

/// <summary>Places its children in cells of one size, from its own position to the right and down.</summary>
public class Grid : Component, ILayout
{
    public float CellWidth = 200f;
    public float CellHeight = 200f;

    /// <summary>How many stand in a line before the next one begins; 0 for all.</summary>
    public int MaxPerLine;

    /// <summary>Whether lines run to the right or down.</summary>
    public Arrangement Arrangement;

    /// <summary>Orders the children by their names.</summary>
    public bool Sorted;

    /// <summary>Hidden children take no cell.</summary>
    public bool HideInactive = true;

    /// <summary>Orders the children, in place of their names.</summary>
    public Comparison<ViewObject>? Order;

    public event Action? Repositioned;

    /// <summary>Asks for a layout before the frame is drawn.</summary>
    [NotCopied]
    public bool repositionNow
    {
        set
        {
            if (value)
                Layouts.Request(this);
        }
    }

    public void Reposition()
    {
        List<ViewObject> children = ChildOrder.Of(Object, !HideInactive, Sorted, Order);
        for (int i = 0; i < children.Count; i++)
        {
            int line = MaxPerLine > 0 ? i / MaxPerLine : 0;
            int place = MaxPerLine > 0 ? i % MaxPerLine : i;
            (int column, int row) = Arrangement == Arrangement.Horizontal ? (place, line) : (line, place);
            children[i].LocalPosition = children[i].LocalPosition with { X = column * CellWidth, Y = -row * CellHeight };
        }

        ChildOrder.Announce(Object);
        Repositioned?.Invoke();
    }

    protected internal override void FirstShown()
    {
        Reposition();
        // Who made the grid may fill it in the same frame.
        Layouts.Request(this);
    }
}
