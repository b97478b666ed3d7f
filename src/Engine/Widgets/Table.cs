using System.Numerics;

namespace Engine.Widgets;

public enum HorizontalAlign { LEFT, RIGHT, CENTER }

public enum VerticalAlign { TOP, DOWN, CENTER }

/// <summary>Places its children in rows and columns that are as wide and high as what stands in them.</summary>
public class Table : Component, ILayout
{
    /// <summary>How many stand in a row; 0 for all.</summary>
    public int Columns = 1;

    /// <summary>The space on each side of a cell.</summary>
    public Vector2 Padding;

    public HorizontalAlign HorizontalAlign;
    public VerticalAlign VerticalAlign;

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

    public void Reposition() => Repositioned?.Invoke();
}
