namespace Game.Guild.Leaderboards;

/// <summary>The guilds by their might of all time, of this week or of today.</summary>
public sealed class GuildLeaderboardMightPageView : GuildLeaderboardTab
{
    /// <summary>In the order of <see cref="GuildRankType"/>.</summary>
    private static readonly string[] RankingKeys = ["guild.leaderboard.total", "guild.leaderboard.weekly", "guild.leaderboard.daily"];

    public PopupList guildRankTypeList = null!;

    private int rankType = GuildRankType.TOTAL_MIGHT;

    public override void Ask(int page) => GuildProxy.Instance?.getGuildLeaderboard("", Utils.IntToString(page), LOOKUP_COUNT, rankType);

    /// <summary>Goes back to the total ranking without asking for it.</summary>
    public void ResetRanking()
    {
        rankType = GuildRankType.TOTAL_MIGHT;
        guildRankTypeList.Items = [.. RankingKeys.Select(key => DataStr.getString(key))];
        guildRankTypeList.Selection = guildRankTypeList.Items[0];
    }

    private void OnSelectionChange(string text)
    {
        int chosen = GuildRankType.TOTAL_MIGHT + guildRankTypeList.Items.IndexOf(text);
        if (chosen == rankType)
            return;
        rankType = chosen;
        ClearList();
        Ask(page: 0);
    }
}
