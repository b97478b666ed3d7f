namespace Game.Guild.Joining;

/// <summary>The realm's guilds with a search field. A tap on one shows its profile.</summary>
[StartupView(69, ApplicationFacade.MODULE_GUILD_JOIN, KeepsDepth = true)]
public sealed class GuildJoinView : Component
{
    public const int LOOKUP_COUNT = 16;
    public const string AC_SEARCH_BTN_CLICKED = "action_search_btn_clicked";
    public const string AC_REFRESH_PAGE = "action_refresh_page";
    public const string AC_CLOSE_BTN_CLICKED = "action_close_btn_clicked";
    public const string AC_JOIN_BTN_CLICKED = "action_join_btn_clicked";

    public TextField searchInput = null!;
    public GuildList joinList = null!;
    public GuildDetailInfo detail = null!;
    public ViewObject nothingFound = null!;
    [SetByCode] public IActionHandler? actionHandler;

    private GuildLookupVO? vo;
    private bool bIsToEnd;

    /// <summary>The search that the list belongs to.</summary>
    public string lastPrefix { get; private set; } = "";

    public void SetContent(GuildLookupVO page)
    {
        var guilds = page.guilds ?? [];
        bIsToEnd = guilds.Count == 0;
        if (page.IsFirstPage && (!bIsToEnd || !string.IsNullOrEmpty(page.prefix)))
            ClearJoinList();

        if (bIsToEnd)
        {
            joinList.ShowEnd();
        }
        else
        {
            vo = page;
            joinList.Append(guilds, hasMore: guilds.Count >= LOOKUP_COUNT);
        }

        nothingFound.Active = joinList.Rows.Count == 0;
    }

    public void ClearJoinList() => joinList.Clear();

    protected override void Created()
    {
        joinList.Chosen += ClickHappened;
        joinList.MoreWanted += OnClickSeemore;
        detail.Joining += OnJoinClicked;
    }

    protected override void Disabled() => ResetSearch();

    private void OnSearchClicked()
    {
        string prefix = searchInput.Text.Trim();
        if (!Utils.IsValidGuildString(prefix))
        {
            GuildTexts.Tell("guild.create.nameTip");
            return;
        }

        lastPrefix = prefix;
        actionHandler?.handleAction(AC_SEARCH_BTN_CLICKED, searchInput.Text, this);
    }

    private void OnClickSeemore()
    {
        if (!bIsToEnd)
            actionHandler?.handleAction(AC_REFRESH_PAGE, vo?.nextPage, this);
    }

    private void ClickHappened(GuildItem guild)
    {
        ResetSearch();
        detail.SetContent(guild);
        Highlight(guild);
    }

    private void Highlight(GuildItem? chosen)
    {
        foreach (var row in joinList.Rows.OfType<GuildJoinScrollViewItem>())
            row.hightLightBGSprite.SetActive(row.vo == chosen);
    }

    private void ResetSearch()
    {
        lastPrefix = "";
        searchInput.Clear();
    }

    private void OnBGClicked() => Highlight(null);

    private void OnJoinClicked() => actionHandler?.handleAction(AC_JOIN_BTN_CLICKED, null, this);

    private void OnCloseClicked() => actionHandler?.handleAction(AC_CLOSE_BTN_CLICKED, null, this);
}
