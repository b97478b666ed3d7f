namespace Game.Ui.Lists;

/// <summary>What a <see cref="CollapsibleTable"/> shows.</summary>
public sealed class CollapsibleTableConfiguration
{
    /// <summary>The cells, row by row.</summary>
    public FieldCellConfiguration[] FieldsConfigurations = [];

    /// <summary>Rows, the frozen ones too.</summary>
    public int RecordsNum;

    /// <summary>Columns, the frozen ones too.</summary>
    public int FieldsNumOfRecord;

    /// <summary>Frozen columns.</summary>
    public int ConstantFieldsNum;

    /// <summary>Frozen rows.</summary>
    public int ConstantRowNum;

    public float RowHeight;

    /// <summary>The width of each column.</summary>
    public float[] CellWidth = [];

    /// <summary>The space on each side of a cell.</summary>
    public Vector2 Padding;
}
