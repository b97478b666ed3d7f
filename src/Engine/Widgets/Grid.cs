namespace Engine.Widgets;

public enum Arrangement { Horizontal, Vertical }

/// <summary>Places its children in cells of one size, from its own position to the right and down.</summary>
public sealed class Grid : ChildLayout
{
    public float CellWidth = 200f;
    public float CellHeight = 200f;

    /// <summary>How many stand in a line before the next one begins; 0 for all.</summary>
    public int MaxPerLine;

    /// <summary>Whether lines run to the right or down.</summary>
    public Arrangement Arrangement;

    protected override void Place(List<ViewObject> children)
    {
        for (int i = 0; i < children.Count; i++)
        {
            int line = MaxPerLine > 0 ? i / MaxPerLine : 0;
            int place = MaxPerLine > 0 ? i % MaxPerLine : i;
            (int column, int row) = Arrangement == Arrangement.Horizontal ? (place, line) : (line, place);
            children[i].LocalPosition = children[i].LocalPosition with { X = column * CellWidth, Y = -row * CellHeight };
        }
    }
}
