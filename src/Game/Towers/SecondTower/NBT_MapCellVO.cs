namespace Game.Towers.SecondTower;

public class NBT_MapCellVO
{
    public string? type;
    public int eventID;
}
