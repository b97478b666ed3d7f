namespace Game.Ui.Lists;

/// <summary>One cell of a <see cref="CollapsibleTable"/>.</summary>
public sealed class FieldCellConfiguration
{
    /// <summary>Zero keeps the size that the cell's view has.</summary>
    public Vector2 SpriteSize;

    public string BGSpriteName = "";

    /// <summary>The text as it is shown, or the name of a sprite.</summary>
    public string TextKeyOrSpriteName = "";

    public ERecordFieldCellContentType Type;

    /// <summary>0xRRGGBB.</summary>
    public int TextColor;

    public bool IsHighlighted;
}
