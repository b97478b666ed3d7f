namespace Game.GuildWar;

public class GuildWarRewardSeasonVO
{
}
