namespace Game.Quests.Maps;

/// <summary>The world map, and over it the areas of a city with that city's details.</summary>
[StartupView(4, ApplicationFacade.MODULE_QUEST)]
public sealed class QuestPanelView : Component
{
    public WorldMap worldMap = null!;
    public Label mapName = null!;
    public PlayerFigures playerFigures = null!;

    /// <summary>Dims the map behind a list.</summary>
    public ViewObject shade = null!;

    public AreaListView areaList = null!;
    public CityDetailsView cityDetails = null!;

    // Guests: the details take the AreaListVO, the guild's list the body of "guildBossList".
    public ViewObject? cityEventDetails;
    public ViewObject? worldBossDetails;
    public ViewObject? guildBossList;

    public PVPRewardDialog cityEventRewards = null!;
    public CastlePVPRankingDialog cityEventRanking = null!;

    [SetByCode] public IActionHandler? actionHandler;

    public void ShowMapList(List<QuestMapVO> maps, string? focus)
    {
        HideLists();
        shade.Active = false;
        mapName.Text = DataStr.getString("quest.worldMap");
        worldMap.SetContent(maps, focus);
    }

    public void ShowAreaList(AreaListVO areas)
    {
        if (CityEventCityDetailsView.AlertsOf(areas, bIsInMapArea: false))
            return;

        HideLists();
        shade.Active = true;
        if (areas.type is QuestType.worldBoss or QuestType.cityEvent)
        {
            mapName.Text = areas.extraCityDetails?.name ?? "";
            QuestGuests.Show(areas.type == QuestType.worldBoss ? worldBossDetails : cityEventDetails, areas);
        }
        else
        {
            mapName.Text = QuestIds.NameOf(areas.id);
            cityDetails.SetActive(true);
            cityDetails.SetContent(areas);
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.NOTIFICATION_GET_INTERSTITIAL_ADS);
        }

        areaList.SetActive(true);
        areaList.createItems(areas);
    }

    public void ShowGuildBossList(object bosses)
    {
        cityDetails.SetActive(false);
        areaList.SetActive(false);
        shade.Active = true;
        QuestGuests.Show(guildBossList, bosses);
    }

    public void ShowRankRewardsList(CityEventRankRewardsVO tiers)
    {
        if (tiers.logicCode != ELogicCode.DEFAULT)
            CityEventCityDetailsView.ShowTimeOutAlert(hideTimeOut: true, bIsInMapArea: true);
        else
            cityEventRewards.ShowCityEventRewards(tiers, cityEventDetails?.Get<CityEventCityDetailsView>()?.CurrentRank ?? 0);
    }

    public void ShowCityEventRanking(ArenaRankingListVO ranking)
    {
        if (CityEventCityDetailsView.AlertsOf(ranking, bIsInMapArea: true))
            return;

        cityEventRanking.SetActive(true);
        cityEventRanking.avo = ranking;
        cityEventRanking.EnableTab("solo", ranking.hasSolo);
        cityEventRanking.EnableTab("guild", ranking.hasGuild);
        if (ranking.hasSolo)
            cityEventRanking.setList();
        else
            cityEventRanking.setGuildList();
    }

    protected override void Created() => cityDetails.Claimed += mapId => actionHandler?.handleAction("claim", mapId, this);

    private void HideLists()
    {
        areaList.SetActive(false);
        cityDetails.SetActive(false);
        cityEventDetails?.Active = false;
        worldBossDetails?.Active = false;
        guildBossList?.Active = false;
    }
}
