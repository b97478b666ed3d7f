namespace Game.GuildWar;

public class GvGBattleGroundVO
{
}
