namespace Game.Guild.Hall;

/// <summary>The war on the battleground, in five tabs: its timers, the base, the classes, the raid and the battle time.</summary>
public sealed class GuildNewMain : BaseMainPageView
{
    public const int TAB_War = 0;
    public const int TAB_Base = 1;
    public const int TAB_Class = 2;
    public const int TAB_Boss = 3;
    public const int TAB_Schedule = 4;

    private const string NotCreated = "gvg.guildMainPageBattleground.text.bgNotCreate";
    private const string IsCreated = "gvg.guildMainPageBattleground.text.bgCreated";
    private const string NotStarted = "gvg.guildMainPageBattleground.text.battleNotStart";
    private const string Started = "gvg.guildMainPageBattleground.text.battleStarted";

    // Both in the order of the tabs.
    public List<CheckBox> checkBoxList = [];
    public List<ViewObject> goList = [];

    public OTA_Texture ota_warBG = null!;
    public OTA_Texture ota_baseBG = null!;
    public OTA_Texture ota_clsBG = null!;
    public ViewObject goCost = null!;
    public Label lCost = null!;
    public Label lTime1 = null!;
    public Label lTime2 = null!;
    public Label lWarPageText = null!;
    public PictureButton goJoinWar = null!;
    public Label lBtnText = null!;
    public PictureButton? goReward;
    public List<MainClassItem> classList = [];
    public GuildSchedule schedule = null!;

    private GuildVO? guildVO;

    /// <summary>Null from the start or the end of a battle until the next reply.</summary>
    private GuildWarInfo? warInfo;

    /// <summary>The end of the stage after which the guild has been asked for already.</summary>
    private long endedStage;

    private int curTabIndex;
    private bool isLastWin;

    private static GvGProxy? War => GvGProxy.Instance;

    /// <summary>A text with the hours and minutes that are left until a second of the server's clock.</summary>
    public static string TimeUntil(string key, long time)
    {
        long left = Math.Max(0, time - ApplicationProxy.GameTime);
        return DataStr.getString(key, Utils.getH(left), Utils.getM(left));
    }

    public override void SetContent(GuildVO guild)
    {
        guildVO = guild;
        warInfo = guild.warInfo;
        UpdateWar();
        ShowWarTime();
        schedule.SetContent(guild);
        SetOTA();
    }

    public void OnTabActivated(int index) => checkBoxList[index].IsChecked = true;

    /// <summary>Offers a potion when the player lacks the mana to enter the battleground.</summary>
    public void BuyAndUseBP()
    {
        if (PlayerInfoProxy.GetPlayerInfo()?.maxBP < guildVO?.warInfo?.mpCost)
            ConfirmationExtension.Tell("deck.saveTip.exceed");
        else
            ABP.OfferRefill(isAP: false, guildVO?.warInfo?.mpCost ?? 0, QuestMode.EQM_Normal);
    }

    protected override void Enabled()
    {
        CallLater(OnSecondTick, after: 0.5f, every: 1);
        if (guildVO != null)
            SetOTA();
    }

    protected override void Disabled() => CancelCalls();

    /// <summary>Whoever hasn't been drilled for the war is now, and comes back to the hall from there.</summary>
    /// <returns>The drill has begun, so nothing else may open.</returns>
    private static bool BeginsDrill()
    {
        FTEProxy.playerName = PlayerInfoProxy.GetPlayerInfo()?.name ?? "";
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_gvgbattleground_tab");
        return TutorialState.AnswersForServer;
    }

    private static long EndOfStage(GuildWarInfo war) => war.status switch
    {
        GuildWarInfo.ST_WAIT_BF => war.battleFieldStartTime,
        GuildWarInfo.ST_BF_NOWAR => war.warStartTime,
        _ => war.warEndTime,
    };

    private static void OnClassClick(int position)
    {
        if (!BeginsDrill())
            SideBarClickCommand.Open(ApplicationFacade.MODULE_CLASS_VIEW, position);
    }

    private void UpdateWar()
    {
        bool hasSeason = guildVO is { warResult: not null, warInfo: not null };
        bool looksBack = hasSeason && guildVO!.warInfo!.status is GuildWarInfo.ST_WAIT_BF or GuildWarInfo.ST_BF_NOWAR;
        isLastWin = hasSeason && guildVO!.warResult!.status != -1;
        lWarPageText.Text = DataStr.getString(
            hasSeason ? "gvg.guildMainPageBattleground.title.battlecontent" : "gvg.guildMainPageBattleground.text.noSeason");
        lBtnText.Text = DataStr.getString(looksBack ? "gvg.guildMainPageBattleground.btn.enterLast" : "gvg.guildMainPageBattleground.btn.enter");
        goCost.Active = warInfo is { status: GuildWarInfo.ST_WAR_NOJOIN, entered: false };
        goJoinWar.isEnabled = warInfo != null;
        goReward?.isEnabled = warInfo != null;
    }

    private void SetOTA()
    {
        ota_warBG.SetMiscRes("guild_war", poolID: AssetPoolId.GVG_OTHERS, callback: _ => ota_warBG.SetGray(!isLastWin));
        ota_baseBG.SetMiscRes("guild_base", poolID: AssetPoolId.GVG_OTHERS);
        ota_clsBG.SetMiscRes("guild_class", poolID: AssetPoolId.GVG_OTHERS);
        foreach ((int position, var item) in classList.Index())
        {
            item.SetClass(position);
            item.clickAction = OnClassClick;
        }
    }

    private void OnSecondTick()
    {
        if (curTabIndex != TAB_War)
            return;
        ShowWarTime();
        if (warInfo == null || EndOfStage(warInfo) is var end && (end > ApplicationProxy.GameTime || end == endedStage))
            return;
        endedStage = end;
        warInfo = null;
        GuildProxy.Instance?.RefreshGuildExplicitly();
    }

    private void ShowWarTime()
    {
        switch (warInfo?.status)
        {
            case null:
                lTime1.Text = DataStr.getString(NotCreated, "-", "-");
                lTime2.Text = DataStr.getString(NotStarted, "-", "-");
                break;
            case GuildWarInfo.ST_WAIT_BF:
                lTime1.Text = TimeUntil(NotCreated, warInfo.battleFieldStartTime);
                lTime2.Text = TimeUntil(NotStarted, warInfo.warStartTime);
                break;
            case GuildWarInfo.ST_BF_NOWAR:
                lTime1.Text = DataStr.getString(IsCreated);
                lTime2.Text = TimeUntil(NotStarted, warInfo.warStartTime);
                break;
            case GuildWarInfo.ST_WAR_NOJOIN or GuildWarInfo.ST_WAR_JOINED:
                lCost.Text = DataStr.getString("gvg.guildMainPageBattleground.text.battleCost", warInfo.mpCost);
                lTime1.Text = DataStr.getString(IsCreated);
                lTime2.Text = TimeUntil(Started, warInfo.warEndTime);
                break;
        }
    }

    private void OnCheckClick(bool isTicked)
    {
        if (!isTicked)
            return;
        curTabIndex = checkBoxList.FindLastIndex(box => box.IsChecked);
        foreach ((int i, var content) in goList.Index())
            content.Active = i == curTabIndex;
        if (curTabIndex == TAB_Schedule)
            schedule.UpdateSchedule();
    }

    private void OnTabClick()
    {
        if (BeginsDrill())
            return;

        switch (curTabIndex)
        {
            case TAB_War:
                War?.GetBattleGroundData(1);
                break;
            case TAB_Base:
                War?.EnterGvGBase();
                break;
            case TAB_Class:
                SideBarClickCommand.Open(ApplicationFacade.MODULE_CLASS_VIEW, null);
                break;
        }
    }

    /// <summary>The raids lie in the guild's city, which the nightmare's map doesn't have.</summary>
    private void OnRaidClick()
    {
        PlayerSettingsProxy.VisitNormalQuests();
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_QUEST, MapKinds.Guild);
    }

    private void OnRewardClick() => GuildProxy.Instance?.GetGuildWarReward();

    private void OnHelpClick() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, curTabIndex switch
    {
        TAB_Base => HelpPages.HELP_TYPE.GVG_BASE,
        TAB_Class => HelpPages.HELP_TYPE.GVG_CLASS,
        _ => HelpPages.HELP_TYPE.GVG_BATTLE,
    });
}
