namespace Game.Quests.Maps;

/// <summary>The hub of all play against the computer: leads from the world map to a city's areas, into a quest or to another feature.</summary>
[StartupMediator(5, ApplicationFacade.MODULE_QUEST)]
public partial class QuestPanelMediator(QuestPanelView view) : ModuleMediator(NAME, view), IActionHandler
{
    public const string NAME = "QuestPanelMediator";

    private const int RefreshDelayMs = 350;

    private string? focusCityId;

    /// <summary>The last city whose areas were open.</summary>
    private string? lastCityId;

    /// <summary>A fight has changed the areas: they are fetched again when the map returns.</summary>
    private bool dataIsDirty;

    private List<BossItemVO>? bossList;
    private MapListVO? mapListCache;
    private QuestType currentQuestType;

    /// <summary>The items are older than the next showing, so they are drawn again then.</summary>
    private bool refreshMap = true;

    private QuestPanelMode currMode;

    public static QuestPanelMediator? Instance => ApplicationFacade.Instance.RetrieveMediator(NAME) as QuestPanelMediator;

    /// <summary>The map whose areas or bosses are open.</summary>
    public string? selectedCityId { get; private set; }

    /// <summary>The id of the open area list; of a city event, the event's.</summary>
    public string? currentQuestId { get; private set; }

    private bool ShowsCity => !string.IsNullOrEmpty(selectedCityId) && view.IsRunning;

    public override string GetModuleName() => ApplicationFacade.MODULE_QUEST;

    public void SetDirty() => dataIsDirty = true;

    public override void OnRegister()
    {
        view.actionHandler = this;
        view.worldMap.Tapped += MapListItemClickHandler;
        view.areaList.listItemClickHandler += OnAreaTapped;
        view.areaList.sweepItemClickHandler += OnSweepTapped;
    }

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.MAP_LIST_REPLY,
        ApplicationFacade.AREA_LIST_REPLY,
        ApplicationFacade.FOCUS_CITY_ON_MAP_WITH_TYPE,
        ApplicationFacade.ON_FOCUS_CITY_ON_MAP,
        ApplicationFacade.MODULE_QUEST_AREA,
        ApplicationFacade.ENTER_QUEST,
        ApplicationFacade.QUEST_COMPLETION_REWARD,
        ApplicationFacade.USER_INFO_UPDATE,
        ApplicationFacade.MODULE_QUEST_MODE_SELECTION,
        ApplicationFacade.FTE_PING_HINT_OBJECT,
        .. featureInterests,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.MAP_LIST_REPLY, MapListVO maps):
                ShowWorld(maps);
                break;
            case (ApplicationFacade.AREA_LIST_REPLY, AreaListVO areas):
                ShowAreas(areas);
                break;
            case (ApplicationFacade.FOCUS_CITY_ON_MAP_WITH_TYPE, MapListVO maps):
                if (maps.maps?.Find(map => map.mapType == notification.Type) is { } focus)
                    focusCityId = $"{focus.mapType}_{focus.id}";
                break;
            case (ApplicationFacade.ON_FOCUS_CITY_ON_MAP, OpenModuleWithParameterVO target):
                focusCityId = target.parameter;
                QuestProxy.Instance?.GetMaps();
                break;
            case (ApplicationFacade.MODULE_QUEST_AREA, _):
                AskForAreas();
                break;
            case (ApplicationFacade.ENTER_QUEST, QuestEnterVO quest):
                OnQuestEntered(quest);
                break;
            case (ApplicationFacade.QUEST_COMPLETION_REWARD, AreaListVO areas):
                view.cityDetails.ShowClaim(areas.claimFullRewards);
                new GiftVO { reward = QuestRewardsUtility.Instance.ConvertToRewardVO(areas.newCollectFullRewards) }.Show("quest.details.reward");
                break;
            case (ApplicationFacade.USER_INFO_UPDATE, _):
                view.playerFigures.Refresh();
                break;
            case (ApplicationFacade.MODULE_QUEST_MODE_SELECTION, _):
                QuestModeSelection.Toggle();
                break;
            case (ApplicationFacade.FTE_PING_HINT_OBJECT, string name) when view.IsRunning:
                AnswerTutorial(name);
                break;
            default:
                HandleFeature(notification);
                break;
        }
    }

    public void handleAction(string actionName, object? data = null, object? sender = null)
    {
        switch (actionName)
        {
            case "claim":
                QuestProxy.Instance?.ClaimQuestRewards(data as string);
                break;
            case "OnCloseGuildBoss":
                currMode = QuestPanelMode.MapList;
                ShowMapList(mapListCache?.maps, focus: null);
                break;
            case "RefreshBosslist":
                RefreshGuildBosses();
                break;
            case "UnleashBoss" when data is GuildBossVO boss:
                GuildBossProxy.Instance?.UnleashBoss(boss);
                break;
            case "ViewBoss" when data is int battleId:
                GuildBossProxy.Instance?.ViewBoss(battleId);
                break;
            case "GetResult" when data is int battleId:
                GuildBossProxy.Instance?.GetResult(battleId);
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        if (dataIsDirty)
            FPSDisplay.SetTimeout(RefreshDelayMs, RefreshAreas);
        RefreshGuildBosses();
        MainContainer.SetCameraBackGround(Color.Black);
        SendNotification(ChatConstants.OPNE_CHAT_PANEL, false);
        SoundHelper.PlayDefaultBG();

        if (refreshMap)
        {
            foreach (MapListItemView item in view.worldMap.Items.Where(item => item.Object.Active))
                item.RefreshOTAMapIcon();
        }

        refreshMap = true;
        RefreshSideBar();
    }

    /// <summary>Places that were done for the day open again, and events come and go.</summary>
    protected override void OnNewDay()
    {
        if (currMode == QuestPanelMode.MapList)
            QuestProxy.Instance?.GetMaps();
        else if (currMode == QuestPanelMode.AreaList)
            AskForAreas();
    }

    private void ShowWorld(MapListVO maps)
    {
        selectedCityId = null;
        dataIsDirty = refreshMap = false;
        currentQuestType = QuestType.normal;
        currMode = QuestPanelMode.MapList;
        ClearStack(bForceClearAll: true);
        Push();

        ShowMapList(maps.maps, focusCityId);
        focusCityId = null;
        SendNotification(ApplicationFacade.SHOW_SIDE_TOOL_BAR, "quest_map");
        bossList = maps.bossList;
        RefreshSideBar();
        SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_worldmap");
        mapListCache = maps;
    }

    /// <summary>Unless a place is asked for, the map stays with the city from which the player returns.</summary>
    private void ShowMapList(List<QuestMapVO>? maps, string? focus)
    {
        if (focus == null && maps?.Find(map => map.id == lastCityId && !map.IsDoor()) is { } left)
            focus = $"{left.mapType}_{left.id}";
        view.ShowMapList(maps ?? [], focus);
    }

    private void ShowAreas(AreaListVO areas)
    {
        currMode = QuestPanelMode.AreaList;
        currentQuestType = areas.type;
        currentQuestId = lastCityId = areas.id;

        // A sweep returns here without a tap on the map.
        selectedCityId ??= areas.id;
        refreshMap = areas.maps == null;
        if (!isActive)
            Push();

        if (areas.maps != null)
            ShowMapList(areas.maps, focus: null);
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
        if (currMode != QuestPanelMode.MapList)
            return;
        if (map.locked && !map.IsDoor())
        {
            ExplainLock(map);
            return;
        }

        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        if (!map.IsDoor())
        {
            selectedCityId = map.id;
            currentQuestType = map.mapType switch
            {
                MapKinds.Guild => QuestType.boss,
                MapKinds.CityEvent => QuestType.cityEvent,
                MapKinds.WorldBoss => QuestType.worldBoss,
                _ => QuestType.normal,
            };
        }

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

    private void OnQuestEntered(QuestEnterVO quest)
    {
        if (CityEventCityDetailsView.AlertsOf(quest, bIsInMapArea: true))
            return;
        selectedCityId = QuestIds.MapOf(quest.id);
        currentQuestType = quest.questType;
        dataIsDirty = isActive && quest is { questType: QuestType.boss, limitedBoss.Count: > 0 };
    }

    private void AskForAreas() => QuestProxy.Instance?.GetAreas(selectedCityId, currentQuestType);

    /// <summary>The answer would pull the map over whatever the player has opened meanwhile, so that waits for their return.</summary>
    private void RefreshAreas()
    {
        if (!isActive || !dataIsDirty)
            return;
        dataIsDirty = false;
        if (!string.IsNullOrEmpty(selectedCityId))
            AskForAreas();
    }

    private void AnswerTutorial(string name)
    {
        ViewObject? target = name switch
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
        if (currMode == QuestPanelMode.AreaList)
        {
            SendNotification(ApplicationFacade.SHOW_SIDE_TOOL_BAR, "quest_area");
            if (currentQuestType != QuestType.cityEvent)
                ToolBarPanelHelper.ShowButton(ApplicationFacade.CITY_EVENT_GET_LEADERBOARD, false);
            if (currentQuestType != QuestType.worldBoss)
                ToolBarPanelHelper.ShowButton(ApplicationFacade.WORLD_BOSS_GET_LEADBOARD, false);
        }

        // The button offers the other mode.
        bool isNightmare = PlayerSettingsProxy.IsNightmareQuest;
        ShowModeButton("questModeNormal", isNightmare);
        ShowModeButton("questModeNightmare", !isNightmare);
        QuestMenus.ShowBossList(currentQuestType, hasBosses: bossList is { Count: > 0 });
        if (!ApplicationVO.IsFeatureOn(ApplicationVO.FEATURE_QUEST_AUTO_EXPLOR))
            ToolBarPanelHelper.ShowButton("quest_auto_explore", false);
    }

    /// <summary>At home a button of the same tag counts an event down, which has no meaning here.</summary>
    private void ShowModeButton(string tag, bool isShown)
    {
        SendNotification(ApplicationFacade.SET_SIDE_BAR_COUNTDOWN, new SideButtonCountdownVO(tag, countdown: 0, false, false, "", "", bShowAlways: false));
        ToolBarPanelHelper.ShowButton(tag, isShown);
    }
}
