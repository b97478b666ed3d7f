namespace Game.GuildWar;

public class GDS_Talent
{
}
