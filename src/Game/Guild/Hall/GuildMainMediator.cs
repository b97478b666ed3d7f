namespace Game.Guild.Hall;

/// <summary>The guild's hall: asks for each of its pages and hands the replies to them.</summary>
[StartupMediator(74, ApplicationFacade.MODULE_GUILD_MAIN)]
public sealed class GuildMainMediator(GuildMainView view) : GuildModuleMediator(NAME, view)
{
    public const string NAME = "GuildMainMediator";

    /// <summary>Refusals of the war after which the hall is out of date.</summary>
    private static readonly int[] WarMovedOn =
        [ServerErrorCode.GVG_SWITCH_CLOSE, ServerErrorCode.GVG_OUT_OF_SIGNUP_TIME, ServerErrorCode.GVG_OUT_OF_BATTLE_TIME];

    private static readonly string[] ChangeMainPage =
    [
        ApplicationFacade.MODULE_NEW_GUILD_BATTLE_ENTRY, ApplicationFacade.MODULE_BUILDING_OWN, ApplicationFacade.MODULE_BUILDING_OPP,
        ApplicationFacade.MODULE_SHOP,
    ];

    /// <summary>The period after whose end the guild has been asked for already.</summary>
    private GvGInfo? endedPeriod;

    /// <summary>By the player's newest record.</summary>
    private bool isMember;

    public override string GetModuleName() => ApplicationFacade.MODULE_GUILD_MAIN;

    public override void OnRegister()
    {
        view.actionHandler = this;
        ApplicationFacade.Instance.RegisterMediator(new GuildChatMediator(view.chatView));
    }

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        switch (actionName)
        {
            case GuildMainView.AC_MAIN_PAGE_CLICKED:
                guildProxy?.openGuildMainPage();
                break;
            case GuildMainView.AC_MEMBERS_PAGE_CLICKED when view.mGetVO?.guildInfo is { } guild:
                guildProxy?.getGuildMembers(Utils.IntToString(guild.id), "0", GuildMembersRankType.LEVEL);
                break;
            case GuildMainView.AC_LEADERBOARD_PAGE_CLICKED:
                view.leaderboardPageView.warPage.Ask(page: 0);
                break;
            case GuildMainView.AC_OPTIONS_PAGE_CLICKED:
                guildProxy?.getGuildOption();
                break;
            case GuildMainView.AC_GIFT_PAGE_CLICKED:
                GuildGiftPageView.AskForGifts();
                break;
            case GuildMainView.AC_MAIN_PAGE_EDIT_CREST_CLICKED when data is GuildVO guild:
                Pop();
                guildProxy?.CheckCrestRes(guild);
                break;
            case GuildMainView.AC_CLOSE_BTN_CLICKED:
                GoHome();
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        SoundHelper.PlayDefaultBG();
        MainContainer.SetBackground("Bg/bg_deck");
        MainContainer.HideSideBar();
        view.UpdateContent();

        // The rankings empty while another screen covers them.
        if (view.leaderboardPageView is { Object.Shown: true, warPage.IsEmpty: true })
            handleAction(GuildMainView.AC_LEADERBOARD_PAGE_CLICKED);
    }

    public override void OnModuleSwitchedOut() => GuildCrest.ReleaseArt();

    public override void OnModuleReturned(string lastModuleName)
    {
        if (ChangeMainPage.Contains(lastModuleName))
            Miss(Change.Time);
    }

    /// <summary>Others have fought and joined meanwhile. What members pay for brings gifts to all, and the chests are a week's.</summary>
    protected override Change LoadsAgainAfter => Change.Time | Change.Means | Change.Offer;

    protected override void LoadAgain()
    {
        guildProxy?.openGuildMainPage();
        if (view.giftPageView.Object.Shown)
            GuildGiftPageView.AskForGifts();
        else if (view.membersPageView.Object.Shown)
            view.membersPageView.LoadAgain();
    }

    [Hears(ApplicationFacade.NOTIFICATION_OPEN_GUILD_MAIN)]
    private void Open(GuildVO guild)
    {
        PlayerSettingsProxy.IsGuildModuleEntered = true;
        view.SetContent(guild, activeMainPage: true);

        // The editor hears of its saved crest only after the hall has covered it.
        if (moduleStackProxy?.PeekModule() == ApplicationFacade.MODULE_GUILD_EDIT_CREST)
            PopTop(bShowNext: false);
        if (!isPeek)
            Push();
    }

    [Hears(ApplicationFacade.NOTIFICATION_REFRESH_GUILD_REPLY)]
    private void Refresh(GuildVO guild)
    {
        if (isPeek)
            view.SetContent(guild, activeMainPage: false);
    }

    [Hears(ApplicationFacade.MODULE_SAVE_GUILD_FLAG_OK)]
    private void ShowFlag(int flagId) => view.guildMainInfo.UpdateFlag(flagId);

    [Hears(ApplicationFacade.RESULT_ERROR_POP_FINISHED)]
    private void OnRefusalRead(BaseVO refused)
    {
        if (WarMovedOn.Contains(refused.code))
            SendNotification(ApplicationFacade.BACK_TO_GUILD_MAIN);
    }

    [Hears(ApplicationFacade.BACK_TO_GUILD_MAIN)]
    private void ComeBack() => guildProxy?.getGuild(clearModule: true);

    [Hears(ApplicationFacade.NOTIFICATION_OPEN_GUILD_MAIN_PAGE)]
    private void ShowMainPage(GuildVO guild)
    {
        view.SetContent(guild, activeMainPage: false);
        if (view.optionsPageView is { Object.Shown: true, IsReadOnly: true } options)
            options.SetContent(guild);
    }

    [Hears(ApplicationFacade.NOTIFICATION_OPEN_GUILD_MEMBERS_PAGE)]
    private void ShowMembers(GuildMembersVO members) => view.ActiveMembersPage(members);

    [Hears(ApplicationFacade.NOTIFICATION_OPEN_GUILD_LEADERBOARD_PAGE)]
    private void ShowMightBoard(GuildLookupVO page) => view.leaderboardPageView.mightPage.SetContent(page);

    [Hears(ApplicationFacade.NOTIFICATION_GUILD_WAR_REFRESH_RESPONSE)]
    private void ShowWarBoard(GuildLookupVO page) => view.leaderboardPageView.warPage.SetContent(page);

    [Hears(ApplicationFacade.KEEP_WORK)]
    private void KeepWork() => view.optionsPageView.KeepWork();

    [Hears(ApplicationFacade.NOTIFICATION_OPEN_GUILD_OPTIONS_PAGE)]
    private void ShowOptions(GuildOptionVO options) => view.optionsPageView.SetContent(options);

    [Hears(ApplicationFacade.NOTIFICATION_DISBAND_GUILD_SUCCESS, ApplicationFacade.NOTIFICATION_UNDISBAND_GUILD_SUCCESS)]
    private void ShowDisband(GuildInfoVO reply)
    {
        if (reply.guildInfo is { IsLeader: true } guild)
            view.optionsPageView.ShowDisband(guild);
    }

    [Hears(ApplicationFacade.NOTIFICATION_OPEN_GUILD_GIFT_PAGE)]
    private void ShowGifts(GuildGiftsVO gifts) => view.giftPageView.SetContent(gifts);

    [Hears(ApplicationFacade.NOTIFICATION_COLLECT_GUILD_GIFT)]
    private void ShowChest(GuildChestItemsVO chest) => view.giftPageView.ShowGifts(chest);

    [Hears(ApplicationFacade.NOTIFICATION_GUILD_GIFT_CHECK)]
    private void ShowGift(GuildGiftItemVO gift) => view.giftPageView.giftCheckContent.CheckGiftInformation(gift);

    [Hears(ApplicationFacade.MODULE_GVG_SELECT_TIME)]
    private void ShowWarTimes(GvGGetTimeVO times) => view.mainPageView.battleground.schedule.OnTimeChange(times, wasChosen: false);

    [Hears(ApplicationFacade.GVG_SELECT_TIME_REPLY)]
    private void ShowChosenTime(GvGGetTimeVO times)
    {
        view.mainPageView.battleground.schedule.OnTimeChange(times, wasChosen: true);

        // The war's own times have changed with it. They redraw the page, so the player is told again.
        if (isPeek)
            guildProxy?.RefreshGuildExplicitly(() => view.mainPageView.battleground.schedule.OnTimeChange(times, wasChosen: true));
    }

    [Hears(ApplicationFacade.NOTIFICATION_GUILD_WAR_REWARD_RESPONSE)]
    private void ShowLeagueRewards(GuildWarRewardVO rewards)
    {
        if (isActive)
            view.leagueRewards.SetContent(rewards);
    }

    [Hears(ApplicationFacade.NOTIFICATION_GVGBATTLE_USE_BP)]
    private void RefillMana() => view.mainPageView.battleground.BuyAndUseBP();

    [Hears(ApplicationFacade.FTE_GVGBATTLE_CHANGETAB)]
    private void ShowBattleground() => view.mainPageView.ShowBattleground();

    [Hears(ApplicationFacade.FTE_GVGBATTLE_ENTERBATTLEGROUND)]
    private void EnterBattleground() => GvGProxy.Instance?.GetBattleGroundData(1);

    /// <summary>The player has chosen another class, which the hall shows when they come back.</summary>
    [Hears(ApplicationFacade.CLASS_INFO_OK)]
    private void FollowClass(ClassInfo info) => view.mGetVO?.myClass = info.selectedClass;

    [Hears(ApplicationFacade.MODULE_SWITCH_CLASS_FINISH)]
    private void FollowClass(SimpleClassVO choice) => view.mGetVO?.myClass = choice.selectedClass;

    [Hears(ApplicationFacade.GAME_TICK)]
    private void RefreshAfterPeriod()
    {
        if (!view.mainPageView.Object.Shown || !isPeek)
            return;
        if (view.mGetVO?.gvgInfo is not { period: not GvGPeriod.None, remainTime: 0 } ended || ended == endedPeriod)
            return;
        endedPeriod = ended;
        Miss(Change.Time);
    }

    /// <summary>Others can remove the player, whichever screen is open.</summary>
    [Hears(ApplicationFacade.USER_INFO_UPDATE)]
    private void FollowMembership(PlayerInfo player)
    {
        bool wasMember = isMember;
        isMember = player.guildStatus == StatuesCode.IN_A_GUILD;
        if (wasMember && !isMember && guildProxy is not { IsLeaving: true })
            GuildTexts.TellOfLostGuild();
    }

    [Hears(ApplicationFacade.NOTIFICAITON_LEAVE_GUILD_SUCCESS)]
    private void GoHome() => SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_HOME);
}
