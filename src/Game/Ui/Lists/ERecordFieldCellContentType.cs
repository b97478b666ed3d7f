namespace Game.Ui.Lists;

/// <summary>What a cell of a <see cref="CollapsibleTable"/> shows.</summary>
public enum ERecordFieldCellContentType
{
    ContentType_Text = 0,
    ContentType_Sprite = 1,
}
