namespace Game.GuildWar;

public class GuildWarRewardVO
{
}
