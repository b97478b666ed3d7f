namespace Game.Guild.Hall;

/// <summary>The guild's hall: a header, a row of tabs and one page at a time.</summary>
[StartupView(71, ApplicationFacade.MODULE_GUILD_MAIN)]
public sealed class GuildMainView : Component
{
    public const string AC_MAIN_PAGE_CLICKED = "action_main_page_clicked";
    public const string AC_MEMBERS_PAGE_CLICKED = "action_members_page_clicked";
    public const string AC_LEADERBOARD_PAGE_CLICKED = "action_leaderboard_page_clicked";
    public const string AC_OPTIONS_PAGE_CLICKED = "action_options_page_clicked";
    public const string AC_GIFT_PAGE_CLICKED = "action_gift_page_clicked";
    public const string AC_CLOSE_BTN_CLICKED = "action_close_btn_clicked";
    public const string AC_MAIN_PAGE_EDIT_CREST_CLICKED = "action_main_page_edit_crest_clicked";

    public CheckBox mainBtn = null!;
    public GuildMainInfo guildMainInfo = null!;
    public OTA_Texture classIcon = null!;
    public GuildMainPages mainPageView = null!;
    public GuildChatView chatView = null!;
    public GuildMembersPageView membersPageView = null!;
    public GuildLeaderboardPageView leaderboardPageView = null!;
    public GuildOptionsPageView optionsPageView = null!;
    public GuildGiftPageView giftPageView = null!;
    public GuildWarLeaderboardRewardDialog leagueRewards = null!;
    [SetByCode] public IActionHandler? actionHandler;

    public GuildVO? mGetVO { get; private set; }

    private Component[] Pages => [mainPageView, chatView, membersPageView, leaderboardPageView, optionsPageView, giftPageView];

    public void SetContent(GuildVO guild, bool activeMainPage)
    {
        mGetVO = guild;
        guildMainInfo.SetContent(guild);
        mainPageView.SetContent(guild);
        if (!activeMainPage)
            return;
        OnTabPressed(mainPageView);
        mainBtn.IsChecked = true;
    }

    public void ActiveMembersPage(GuildMembersVO members)
    {
        membersPageView.SetContent(members);

        // A promotion or a removal shows in the header too, and may have cost the player the lead.
        if (mGetVO == null || members.guildInfo == null)
            return;
        mGetVO.guildInfo = members.guildInfo;
        guildMainInfo.UpdateContent();
    }

    /// <summary>Shows the header anew, and the player's class, if they have one.</summary>
    public void UpdateContent()
    {
        guildMainInfo.UpdateContent();
        int playerClass = mGetVO?.myClass ?? 0;
        classIcon.Object.Parent!.Active = playerClass >= 1;
        if (playerClass >= 1)
            classIcon.SetMiscRes(ClassesMediator.GetSmallClassSpriteName(playerClass), needActive: true, AssetPoolId.GVG_OTHERS);
    }

    public void Report(string action, object? data = null) => actionHandler?.handleAction(action, data, this);

    protected override void Disabled() => leagueRewards.SetActive(false);

    private void OnTabPressed(Component page)
    {
        guildMainInfo.UpdateContent();
        leaderboardPageView.ResetPositions();
        if (page != giftPageView)
            giftPageView.SetInvisible();
        foreach (var other in Pages)
            other.SetActive(other == page);
    }

    /// <summary>The page that is left goes first, so that what it saves is in the next one's reply.</summary>
    private void Turn(bool isTicked, Component page, string action)
    {
        if (!isTicked || page.Object.Active)
            return;
        OnTabPressed(page);
        Report(action);
    }

    private void OnMainPageClicked(bool isTicked) => Turn(isTicked, mainPageView, AC_MAIN_PAGE_CLICKED);

    private void OnChatPageClicked(bool isTicked)
    {
        if (isTicked)
            OnTabPressed(chatView);
    }

    private void OnMembersPageClicked(bool isTicked) => Turn(isTicked, membersPageView, AC_MEMBERS_PAGE_CLICKED);

    private void OnLeaderboardPageClicked(bool isTicked) => Turn(isTicked, leaderboardPageView, AC_LEADERBOARD_PAGE_CLICKED);

    private void OnOptionsPageClicked(bool isTicked) => Turn(isTicked, optionsPageView, AC_OPTIONS_PAGE_CLICKED);

    private void OnGiftPageClicked(bool isTicked) => Turn(isTicked, giftPageView, AC_GIFT_PAGE_CLICKED);

    private void K_Close() => guildMainInfo.UpdateContent();

    private void OnCloseClicked() => Report(AC_CLOSE_BTN_CLICKED);
}
