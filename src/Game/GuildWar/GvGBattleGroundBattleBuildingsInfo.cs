namespace Game.GuildWar;

public class GvGBattleGroundBattleBuildingsInfo
{
}
