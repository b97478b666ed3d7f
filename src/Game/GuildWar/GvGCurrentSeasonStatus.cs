namespace Game.GuildWar;

public class GvGCurrentSeasonStatus
{
}
