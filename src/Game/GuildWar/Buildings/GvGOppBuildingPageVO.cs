namespace Game.GuildWar.Buildings;

/// <summary>The running battle, with the buildings of one side.</summary>
public sealed class GvGOppBuildingPageVO : BaseVO
{
    public List<GvGBuildingVO>? buildings;
    public int rivalFeat;
    public int ourFeat;
    public int myFeat;
    public int myMaterials;
    public int fullMaterials;

    /// <summary>The seconds that were left when the reply came.</summary>
    public int surpluseTime;

    public string? guildName;
    public string? rivalGuild;

    private readonly float fixTime = Clock.RealTime;

    public int remainTime => Math.Max(0, surpluseTime - (int)(Clock.RealTime - fixTime));
}
