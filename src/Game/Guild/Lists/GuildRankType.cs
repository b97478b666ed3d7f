namespace Game.Guild.Lists;

/// <summary>The lists of guilds that can be looked up.</summary>
public static class GuildRankType
{
    public const int TOTAL_MIGHT = 1;
    public const int WEEKLY_MIGHT = 2;
    public const int DAILY_MIGHT = 3;
    public const int NAME_SEARCH = 4;
    public const int LEAGUE = 5;
}
