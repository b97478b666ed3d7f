namespace Game.Guild.Leaderboards;

/// <summary>A ranking of guilds below the place of the player's own.</summary>
public abstract class GuildLeaderboardTab : Component
{
    public const int LOOKUP_COUNT = 16;

    private const int MostRows = LOOKUP_COUNT * 50;

    public GuildList list = null!;
    public Label? guildNameLabel;
    public Label guildRankLabel = null!;
    public GuildDetailInfo guildProfile = null!;

    private GuildLookupVO? lookupVO;

    public bool IsEmpty => list.Rows.Count == 0;

    /// <summary>Adds a page of rows.</summary>
    public void SetContent(GuildLookupVO page)
    {
        guildRankLabel.Text = "";
        if (page.guildInfo == null)
            return;

        lookupVO = page;
        if (page.IsFirstPage)
            ClearList();
        guildNameLabel?.Text = page.guildInfo.name;
        guildRankLabel.Text = page.myGuildRank < 1 ? "-" : Utils.IntToString(page.myGuildRank);

        var guilds = page.guilds ?? [];
        list.Append(guilds, hasMore: guilds.Count >= LOOKUP_COUNT && list.Rows.Count + guilds.Count < MostRows);
    }

    public void ResetDraggablePanelPosition() => list.ResetPosition();

    public void ClearList() => list.Clear();

    public abstract void Ask(int page);

    protected override void Created()
    {
        list.Chosen += LBItemClick;
        list.MoreWanted += () => Ask(lookupVO!.nextPage);
    }

    private void LBItemClick(GuildItem guild) => guildProfile.SetContent(guild);
}
