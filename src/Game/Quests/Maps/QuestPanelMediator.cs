namespace Game.Quests.Maps;

/// <summary>The hub of all play against the computer: leads from the world map to a city's areas, into a quest or to another feature.</summary>
[StartupMediator(5, ApplicationFacade.MODULE_QUEST)]
public sealed partial class QuestPanelMediator(QuestPanelView view) : ModuleMediator(NAME, view), IActionHandler
{
    public const string NAME = "QuestPanelMediator";

    private readonly QuestPanelState state = new();

    private string? focusCityId;

    private List<BossItemVO>? bossList;
    private MapListVO? mapListCache;

    /// <summary>The player's level when the maps came. A higher one opens towns.</summary>
    private int levelOfMaps;

    /// <summary>The items are older than the next showing, so they are drawn again then.</summary>
    private bool refreshMap = true;

    public static QuestPanelMediator? Instance => ApplicationFacade.Instance.RetrieveMediator(NAME) as QuestPanelMediator;

    /// <summary>The map whose areas or bosses are open.</summary>
    public string? selectedCityId => state.CityId;

    /// <summary>The id of the open area list; of a city event, the event's.</summary>
    public string? currentQuestId => state.ListId;

    private static int Level => PlayerInfoProxy.Instance?.PlayerLevel ?? 0;

    private bool ShowsCity => state.HasCity && view.IsRunning;

    public override string GetModuleName() => ApplicationFacade.MODULE_QUEST;

    public void SetDirty() => Miss(Change.Fight);

    public override void OnRegister()
    {
        view.actionHandler = this;
        view.worldMap.Tapped += MapListItemClickHandler;
        view.areaList.listItemClickHandler += OnAreaTapped;
        view.areaList.sweepItemClickHandler += OnSweepTapped;
    }

    public void handleAction(string actionName, object? data = null, object? sender = null)
    {
        switch (actionName)
        {
            case "claim":
                QuestProxy.Instance?.ClaimQuestRewards(data as string);
                break;
            case "OnCloseGuildBoss":
                state.CloseGuildBosses();
                view.ShowMapList(mapListCache?.maps ?? [], focus: null);
                break;
            case "RefreshBosslist":
                RefreshInPlace();
                break;
            case "UnleashBoss" when data is GuildBossVO boss:
                GuildBossProxy.Instance?.UnleashBoss(boss, RefreshInPlace);
                break;
            case "ViewBoss" when data is int battleId:
                GuildBossProxy.Instance?.ViewBoss(battleId, RefreshInPlace);
                break;
            case "GetResult" when data is int battleId:
                GuildBossProxy.Instance?.GetResult(battleId, RefreshInPlace);
                break;
        }

        // The leader may have scrolled to the next boss.
        void RefreshInPlace() => Miss(Change.Time);
    }

    public override void OnModuleSwitchedIn()
    {
        RefreshGuildBosses();
        if (state.Mode == QuestPanelMode.MapList && Level > levelOfMaps && !TutorialState.IsRunning)
            LoadAgain();
        MainContainer.SetCameraBackGround(Color.Black);
        SendNotification(ChatConstants.OPNE_CHAT_PANEL, false);
        SoundHelper.PlayDefaultBG();

        if (refreshMap)
        {
            foreach (var item in view.worldMap.Items.Where(item => item.Object.Active))
                item.RefreshOTAMapIcon();
        }

        refreshMap = true;
        RefreshSideBar();
    }

    /// <summary>The boss of a lair bars the way to other areas.</summary>
    protected override Change LoadsAgainAfter => state.Mode == QuestPanelMode.AreaList ? Change.Time | Change.Fight : Change.Time;

    /// <summary>Places that were done for the day open again, and events come and go.</summary>
    protected override void LoadAgain()
    {
        if (state.Mode == QuestPanelMode.MapList)
            QuestProxy.Instance?.GetMaps();
        else if (state.Mode == QuestPanelMode.AreaList)
            AskForAreas();
        else
            RefreshGuildBosses();
    }

    [Hears(ApplicationFacade.MAP_LIST_REPLY)]
    private void ShowWorld(MapListVO maps)
    {
        state.OpenWorld();
        refreshMap = false;
        levelOfMaps = Level;
        ClearStack(bForceClearAll: true);
        Push();

        view.ShowMapList(maps.maps ?? [], focusCityId);
        focusCityId = null;
        SendNotification(ApplicationFacade.SHOW_SIDE_TOOL_BAR, "quest_map");
        bossList = maps.bossList;
        RefreshSideBar();
        SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_worldmap");
        mapListCache = maps;
    }

    [Hears(ApplicationFacade.FOCUS_CITY_ON_MAP_WITH_TYPE)]
    private void FocusNextOn(MapListVO maps, string? mapType)
    {
        if (maps.maps?.Find(map => map.mapType == mapType) is { } focus)
            focusCityId = $"{focus.mapType}_{focus.id}";
    }

    [Hears(ApplicationFacade.ON_FOCUS_CITY_ON_MAP)]
    private void OpenWorldAt(OpenModuleWithParameterVO target)
    {
        focusCityId = target.parameter;
        QuestProxy.Instance?.GetMaps();
    }

    [Hears(ApplicationFacade.AREA_LIST_REPLY)]
    private void ShowAreas(AreaListVO areas)
    {
        state.OpenAreas(areas);
        refreshMap = areas.maps == null;
        if (!isActive)
            Push();

        if (areas.maps != null)
            view.ShowMapList(areas.maps, focus: null);
        view.ShowAreaList(areas);
        bossList = areas.bossList;
        RefreshSideBar();
        SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_arealist");
        if (areas.cityCompleting)
            SendNotification(ApplicationFacade.NOTIFICATION_INTERSTITIAL_ADS_TYPE, INTERSTITIALADS_TRIGGERTYPE.Completing_City);
        SendNotification(ApplicationFacade.NOTIFICATION_GET_INTERSTITIAL_ADS);
    }

    private void MapListItemClickHandler(QuestMapVO map)
    {
        if (state.Mode != QuestPanelMode.MapList)
            return;
        if (map.locked && !map.IsDoor())
        {
            ExplainLock(map);
            return;
        }

        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        if (!map.IsDoor())
            state.ChooseCity(map);

        if (map.IsDoor() || map.mapType == MapKinds.Guild)
            MapEntries.Open(map);
        else
            AskForAreas();
    }

    private void ExplainLock(QuestMapVO map)
    {
        if (map.mapType == MapKinds.Guild)
        {
            ConfirmationExtension.GetConfirmationVOWithOneButton("guild.boss.noGuild")
                .SetOkClickHandler(() => SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_GUILD))
                .ShowConfirmView();
            return;
        }

        SoundHelper.PlaySFX(SoundName.ON_QUEST_MAP_LOCKED);
        ConfirmationExtension.Tell("quest.map.lock");
    }

    private static void OnAreaTapped(QuestAreaVO area)
    {
        QuestProxy.Instance?.EnterQuest(area.id, area.questType);
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
    }

    [Hears(ApplicationFacade.ENTER_QUEST)]
    private void FollowIntoQuest(QuestEnterVO quest)
    {
        if (!CityEventCityDetailsView.AlertsOf(quest, bIsInMapArea: true))
            state.EnterQuest(quest);
    }

    [Hears(ApplicationFacade.MODULE_QUEST_AREA)]
    private void AskForAreas() => QuestProxy.Instance?.GetAreas(state.CityId, state.Type);

    [Hears(ApplicationFacade.QUEST_COMPLETION_REWARD)]
    private void ShowCompletionReward(AreaListVO areas) => view.cityDetails.ShowClaim(areas.claimFullRewards);

    [Hears(ApplicationFacade.MODULE_QUEST_MODE_SELECTION)]
    private void ToggleModeChoice() => QuestModeSelection.Toggle();

    [Hears(ApplicationFacade.FTE_PING_HINT_OBJECT)]
    private void PointOut(string name)
    {
        if (!view.IsRunning)
            return;
        var target = name switch
        {
            "fte_tag_first_map" => view.worldMap.Items is [var first, ..] ? first.Object : null,
            "fte_tag_first_area" => view.areaList.scrollList.itemsList.FirstOrDefault(),
            _ => null,
        };
        if (target != null)
            SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT, target);
    }

    private void RefreshSideBar()
    {
        if (state.Mode == QuestPanelMode.AreaList)
        {
            SendNotification(ApplicationFacade.SHOW_SIDE_TOOL_BAR, "quest_area");
            if (state.Type != QuestType.cityEvent)
                ToolBarPanelHelper.ShowButton(ApplicationFacade.CITY_EVENT_GET_LEADERBOARD, false);
            if (state.Type != QuestType.worldBoss)
                ToolBarPanelHelper.ShowButton(ApplicationFacade.WORLD_BOSS_GET_LEADBOARD, false);
        }

        // The button offers the other mode.
        bool isNightmare = PlayerSettingsProxy.IsNightmareQuest;
        ShowModeButton("questModeNormal", isNightmare);
        ShowModeButton("questModeNightmare", !isNightmare);
        QuestMenus.ShowBossList(state.Type, hasBosses: bossList is { Count: > 0 });
        if (!ApplicationVO.IsFeatureOn(ApplicationVO.FEATURE_QUEST_AUTO_EXPLOR))
            ToolBarPanelHelper.ShowButton("quest_auto_explore", false);
    }

    /// <summary>At home a button of the same tag counts an event down, which has no meaning here.</summary>
    private void ShowModeButton(string tag, bool isShown)
    {
        SendNotification(
            ApplicationFacade.SET_SIDE_BAR_COUNTDOWN, new SideButtonCountdownVO(tag, countdown: 0, false, false, "", "", bShowAlways: false));
        ToolBarPanelHelper.ShowButton(tag, isShown);
    }
}
