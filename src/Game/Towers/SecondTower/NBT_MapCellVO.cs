namespace Game.Towers.SecondTower;

public sealed class NBT_MapCellVO
{
    public string? type;
    public int eventID;
}
