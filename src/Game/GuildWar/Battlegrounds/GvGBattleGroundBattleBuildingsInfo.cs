namespace Game.GuildWar.Battlegrounds;

/// <summary>The buildings of one side of the battleground.</summary>
public sealed class GvGBattleGroundBattleBuildingsInfo
{
    public int RowNum;
    public int ColNum;
    public int GridWid;
    public int GridHei;
    public List<GvGBuildingData>? Buildings;
}
