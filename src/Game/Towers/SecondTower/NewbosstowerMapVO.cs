namespace Game.Towers.SecondTower;

/// <summary>A floor map of the newer boss tower.</summary>
public sealed class NewbosstowerMapVO
{
    public string? name;
    public string? desc;
    public string? cost;
    public string? soundName;
    public int exit_index;
    public int player_index;
    public int row;
    public int column;
    public int mapId;
    public List<NBT_MapCellVO>? map;
    public List<NBT_BarriersCellVO>? barriers;
}
