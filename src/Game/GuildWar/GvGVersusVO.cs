namespace Game.GuildWar;

public class GvGVersusVO
{
}
