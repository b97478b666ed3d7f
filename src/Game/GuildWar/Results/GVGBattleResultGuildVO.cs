namespace Game.GuildWar.Results;

public sealed class GVGBattleResultGuildVO
{
    public string? guildName;
    public string? guildOldLevel;
    public string? guildNewLevel;
    public CrestSetting? guildCrest;
    public List<GVGBattleResultHonourVO>? honours;
}
