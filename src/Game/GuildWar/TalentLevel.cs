namespace Game.GuildWar;

public class TalentLevel
{
}
