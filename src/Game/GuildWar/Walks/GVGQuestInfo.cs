namespace Game.GuildWar.Walks;

/// <summary>A building and the reply that let the player in.</summary>
public sealed class GVGQuestInfo
{
    public GvGBuildingVO mBuildVo = new();
    public GvGQuestEnterVO mEnterVo = new();
}
