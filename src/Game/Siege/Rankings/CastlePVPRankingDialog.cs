namespace Game.Siege.Rankings;

/// <summary>A ranking of players and of guilds on two tabs, for the siege and for city events. The player's own line stands below it.</summary>
public sealed class CastlePVPRankingDialog : ArenaDialog
{
    private const int SoloTab = 0;
    private const int GuildTab = 1;

    public UITabList tabList = null!;
    public RankingList list = null!;
    public CastlePlayerRankingItem myself = null!;

    /// <summary>Says that the guilds are those of all realms.</summary>
    public ViewObject go_global = null!;

    /// <summary>No more rows are listed.</summary>
    public int nMax = 100;

    [SetByCode] public ArenaRankingListVO? avo;

    protected override bool HidesChat => true;

    public void setList()
    {
        if (avo is not { } ranking)
            return;
        Open(ranking, SoloTab);
        list.Show<CastlePlayerRankingItem, ArenaRankingVO>(
            [.. (ranking.result ?? []).Take(nMax)], (row, player) => row.SetContent(player, ranking.scoreId));
        myself.SetActive(ranking.self != null);
        if (ranking.self != null)
            myself.SetContent(ranking.self, ranking.scoreId);
    }

    public void setGuildList()
    {
        if (avo is not { } ranking)
            return;
        Open(ranking, GuildTab);
        list.Show<CastlePlayerRankingItem, CastleGuildRankVO>(
            [.. (ranking.guildresult ?? []).Take(nMax)], (row, guild) => row.SetGuildRankContent(guild, ranking.scoreId));
        myself.SetActive(true);
        myself.SetGuildRankContent(ranking.selfRank, ranking.scoreId);
    }

    /// <param name="tab">"solo"; any other name means the guilds.</param>
    public void EnableTab(string tab, bool isEnabled) => tabList.DisableTab(tab == "solo" ? SoloTab : GuildTab, !isEnabled);

    private void Open(ArenaRankingListVO ranking, int tab)
    {
        SetActive(true);
        ranking.mergeSelfData();
        go_global.Active = ranking is { hasGuild: true, isGlobal: true };
        tabList.MarkAsSelected(tab);
    }
}
