namespace Game.Guild.Hall;

/// <summary>The guild's hall: asks for each of its pages and hands the replies to them.</summary>
[StartupMediator(74, ApplicationFacade.MODULE_GUILD_MAIN)]
public class GuildMainMediator(GuildMainView view) : GuildModuleMediator(NAME, view)
{
    public const string NAME = "GuildMainMediator";

    /// <summary>Refusals of the war after which the hall is out of date.</summary>
    private static readonly int[] WarMovedOn = [10377, 10632, 10634];

    private static readonly string[] ChangeMainPage =
    [
        ApplicationFacade.MODULE_NEW_GUILD_BATTLE_ENTRY, ApplicationFacade.MODULE_BUILDING_OWN, ApplicationFacade.MODULE_BUILDING_OPP,
        ApplicationFacade.MODULE_SHOP,
    ];

    /// <summary>The period after whose end the guild has been asked for already.</summary>
    private GvGInfo? endedPeriod;

    public override string GetModuleName() => ApplicationFacade.MODULE_GUILD_MAIN;

    public override void OnRegister()
    {
        view.actionHandler = this;
        ApplicationFacade.Instance.RegisterMediator(new GuildChatMediator(view.chatView));
    }

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.NOTIFICATION_OPEN_GUILD_MAIN, ApplicationFacade.NOTIFICATION_OPEN_GUILD_MAIN_PAGE,
        ApplicationFacade.NOTIFICATION_REFRESH_GUILD_REPLY, ApplicationFacade.NOTIFICATION_OPEN_GUILD_MEMBERS_PAGE,
        ApplicationFacade.NOTIFICATION_OPEN_GUILD_LEADERBOARD_PAGE, ApplicationFacade.NOTIFICATION_GUILD_WAR_REFRESH_RESPONSE,
        ApplicationFacade.NOTIFICATION_OPEN_GUILD_OPTIONS_PAGE, ApplicationFacade.NOTIFICATION_OPEN_GUILD_GIFT_PAGE,
        ApplicationFacade.NOTIFICATION_COLLECT_GUILD_GIFT, ApplicationFacade.NOTIFICATION_GUILD_GIFT_CHECK,
        ApplicationFacade.NOTIFICATION_UNDISBAND_GUILD_SUCCESS, ApplicationFacade.NOTIFICATION_DISBAND_GUILD_SUCCESS,
        ApplicationFacade.NOTIFICAITON_LEAVE_GUILD_SUCCESS, ApplicationFacade.MODULE_SAVE_GUILD_FLAG_OK,
        ApplicationFacade.MODULE_GVG_SELECT_TIME, ApplicationFacade.GVG_SELECT_TIME_REPLY, ApplicationFacade.NOTIFICATION_GVGBATTLE_USE_BP,
        ApplicationFacade.FTE_GVGBATTLE_CHANGETAB, ApplicationFacade.FTE_GVGBATTLE_ENTERBATTLEGROUND,
        ApplicationFacade.RESULT_ERROR_POP_FINISHED, ApplicationFacade.BACK_TO_GUILD_MAIN, ApplicationFacade.GAME_TICK,
        ApplicationFacade.NOTIFICATION_GUILD_WAR_REWARD_RESPONSE,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.NOTIFICATION_OPEN_GUILD_MAIN, GuildVO guild):
                Open(guild);
                break;
            case (ApplicationFacade.NOTIFICATION_REFRESH_GUILD_REPLY, GuildVO guild) when isPeek:
                view.SetContent(guild, activeMainPage: false);
                break;
            case (ApplicationFacade.NOTIFICAITON_LEAVE_GUILD_SUCCESS, _):
                GoHome();
                break;
            case (ApplicationFacade.MODULE_SAVE_GUILD_FLAG_OK, int flagId):
                view.guildMainInfo.UpdateFlag(flagId);
                break;
            case (ApplicationFacade.RESULT_ERROR_POP_FINISHED, BaseVO refused) when WarMovedOn.Contains(refused.code):
                SendNotification(ApplicationFacade.BACK_TO_GUILD_MAIN);
                break;
            case (ApplicationFacade.BACK_TO_GUILD_MAIN, _):
                guildProxy?.getGuild(clearModule: true);
                break;
            default:
                FillPage(notification);
                FollowWar(notification);
                break;
        }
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
        MainContainer.SetBackground("Bg/bg_guild");
        MainContainer.HideSideBar();
        view.UpdateContent();
    }

    public override void OnModuleSwitchedOut() => GuildCrest.ReleaseArt();

    public override void OnModuleReturned(string lastModuleName)
    {
        if (ChangeMainPage.Contains(lastModuleName))
            handleAction(GuildMainView.AC_MAIN_PAGE_CLICKED);
    }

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

    private void FillPage(INotification notification)
    {
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.NOTIFICATION_OPEN_GUILD_MAIN_PAGE, GuildVO guild):
                view.SetContent(guild, activeMainPage: false);
                break;
            case (ApplicationFacade.NOTIFICATION_OPEN_GUILD_MEMBERS_PAGE, GuildMembersVO members):
                view.ActiveMembersPage(members);
                break;
            case (ApplicationFacade.NOTIFICATION_OPEN_GUILD_LEADERBOARD_PAGE, GuildLookupVO page):
                view.leaderboardPageView.mightPage.SetContent(page);
                break;
            case (ApplicationFacade.NOTIFICATION_GUILD_WAR_REFRESH_RESPONSE, GuildLookupVO page):
                view.leaderboardPageView.warPage.SetContent(page);
                break;
            case (ApplicationFacade.NOTIFICATION_OPEN_GUILD_OPTIONS_PAGE, GuildOptionVO options):
                view.optionsPageView.SetContent(options);
                break;
            case (ApplicationFacade.NOTIFICATION_DISBAND_GUILD_SUCCESS or ApplicationFacade.NOTIFICATION_UNDISBAND_GUILD_SUCCESS,
                GuildInfoVO { guildInfo: { IsLeader: true } guild }):
                view.optionsPageView.ShowDisband(guild);
                break;
            case (ApplicationFacade.NOTIFICATION_OPEN_GUILD_GIFT_PAGE, GuildGiftsVO gifts):
                view.giftPageView.SetContent(gifts);
                break;
            case (ApplicationFacade.NOTIFICATION_COLLECT_GUILD_GIFT, GuildChestItemsVO chest):
                view.giftPageView.ShowGifts(chest);
                break;
            case (ApplicationFacade.NOTIFICATION_GUILD_GIFT_CHECK, GuildGiftItemVO gift):
                view.giftPageView.giftCheckContent.CheckGiftInformation(gift);
                break;
        }
    }

    private void FollowWar(INotification notification)
    {
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.MODULE_GVG_SELECT_TIME, GvGGetTimeVO times):
                view.mainPageView.battleground.schedule.OnTimeChange(times, wasChosen: false);
                break;
            case (ApplicationFacade.GVG_SELECT_TIME_REPLY, GvGGetTimeVO times):
                view.mainPageView.battleground.schedule.OnTimeChange(times, wasChosen: true);

                // The war's own times have changed with it. They redraw the page, so the player is told again.
                if (isPeek)
                    guildProxy?.RefreshGuildExplicitly(() => view.mainPageView.battleground.schedule.OnTimeChange(times, wasChosen: true));
                break;
            case (ApplicationFacade.NOTIFICATION_GUILD_WAR_REWARD_RESPONSE, GuildWarRewardVO rewards) when isActive:
                view.leagueRewards.SetContent(rewards);
                break;
            case (ApplicationFacade.NOTIFICATION_GVGBATTLE_USE_BP, _):
                view.mainPageView.battleground.BuyAndUseBP();
                break;
            case (ApplicationFacade.FTE_GVGBATTLE_CHANGETAB, _):
                view.mainPageView.ShowBattleground();
                break;
            case (ApplicationFacade.FTE_GVGBATTLE_ENTERBATTLEGROUND, _):
                ProxyManager.GetProxy<GvGProxy>()?.GetBattleGroundData(1);
                break;
            case (ApplicationFacade.GAME_TICK, _) when view.mainPageView.Object.Shown && isPeek:
                RefreshAfterPeriod();
                break;
        }
    }

    private void RefreshAfterPeriod()
    {
        if (view.mGetVO?.gvgInfo is not { period: not GvGPeriod.None, remainTime: 0 } ended || ended == endedPeriod)
            return;
        endedPeriod = ended;
        handleAction(GuildMainView.AC_MAIN_PAGE_CLICKED);
    }

    private void GoHome() => SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_HOME);
}
