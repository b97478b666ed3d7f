namespace Game.GuildWar;

public class GvGAdjustBuildingMembersVO
{
}
