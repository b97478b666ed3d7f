namespace Game.GuildWar.Results;

public class GVGBattleResultGuildVO
{
    public string? guildName;
    public string? guildOldLevel;
    public string? guildNewLevel;
    public CrestSetting? guildCrest;
    public List<GVGBattleResultHonourVO>? honours;
}
