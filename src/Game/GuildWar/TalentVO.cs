namespace Game.GuildWar;

public class TalentVO
{
}
