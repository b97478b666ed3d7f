namespace Game.GuildWar;

public sealed class GuildWarEntrancePageVO : BaseVO
{
}
