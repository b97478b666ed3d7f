namespace Game.Towers;

public class NBT_MapCellVO
{
}
