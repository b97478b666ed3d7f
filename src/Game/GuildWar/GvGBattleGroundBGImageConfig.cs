namespace Game.GuildWar;

public class GvGBattleGroundBGImageConfig
{
}
