namespace Game.Vip.Privileges;

/// <summary>What a cell of the table of privileges shows.</summary>
public enum ERecordFieldCellContentType
{
    ContentType_Text = 0,
    ContentType_Sprite = 1,
}
