namespace Game.Towers;

public class NBT_MapCellVO
{
    public string? type;
    public int eventID;
}
