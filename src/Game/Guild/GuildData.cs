namespace Game.Guild;

public class GuildData
{
}
