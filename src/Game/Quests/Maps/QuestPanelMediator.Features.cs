namespace Game.Quests.Maps;

// What city events, world bosses, the guild and the tower need of the map, which knows the chosen city.
public partial class QuestPanelMediator
{
    private static readonly string[] featureInterests =
    [
        ApplicationFacade.GUILD_BOSS_LIST,
        ApplicationFacade.CITY_EVENT_GET_RANK_REWARDS_LIST,
        ApplicationFacade.CITY_EVENT_GET_RANK_REWARDS_LIST_REPLY,
        ApplicationFacade.CITY_EVENT_GET_LEADERBOARD,
        ApplicationFacade.CITY_EVENT_GET_LEADERBOARD_REPLY,
        ApplicationFacade.GET_CITY_EVENT_BOSS_LIST,
        ApplicationFacade.WORLD_BOSS_GET_LIST,
        ApplicationFacade.WORLD_BOSS_GET_LEADBOARD,
        ApplicationFacade.QUEST_MAP_UPDATE_TOWER_STAR_COUNT,
    ];

    private void HandleFeature(INotification notification)
    {
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.GUILD_BOSS_LIST, { } bosses):
                currMode = QuestPanelMode.GuildBossList;
                view.ShowGuildBossList(bosses);
                break;
            case (ApplicationFacade.CITY_EVENT_GET_RANK_REWARDS_LIST, { } eventId):
                QuestProxy.Instance?.GetCityEventRankRewards(eventId.ToString());
                break;
            case (ApplicationFacade.CITY_EVENT_GET_RANK_REWARDS_LIST_REPLY, CityEventRankRewardsVO tiers):
                view.ShowRankRewardsList(tiers);
                break;
            case (ApplicationFacade.CITY_EVENT_GET_LEADERBOARD, _):
                QuestProxy.Instance?.GetCityEventLeadBoard(currentQuestId);
                break;
            case (ApplicationFacade.CITY_EVENT_GET_LEADERBOARD_REPLY, ArenaRankingListVO ranking):
                view.ShowCityEventRanking(ranking);
                break;
            case (ApplicationFacade.GET_CITY_EVENT_BOSS_LIST, _) when ShowsCity:
                SendNotification(ApplicationFacade.GET_CRT_CITY_EVENT_BOSS_LIST, selectedCityId);
                break;
            case (ApplicationFacade.WORLD_BOSS_GET_LIST, _) when ShowsCity:
                MapEntries.Open(MapEntries.WorldBosses, selectedCityId);
                break;
            case (ApplicationFacade.WORLD_BOSS_GET_LEADBOARD, _):
                MapEntries.Open(MapEntries.WorldBossRanking, selectedCityId);
                break;
            case (ApplicationFacade.QUEST_MAP_UPDATE_TOWER_STAR_COUNT, int stars):
                ShowTowerStars(stars);
                break;
        }
    }

    private void ShowTowerStars(int stars)
    {
        mapListCache?.maps?.Find(map => map.mapType == MapKinds.BossTower)?.extraMapInfo?.starCount = stars;
        foreach (MapListItemView item in view.worldMap.Items)
            item.RefreshTowerStarCount(stars);
    }

    private void RefreshGuildBosses()
    {
        if (currMode == QuestPanelMode.GuildBossList && !string.IsNullOrEmpty(selectedCityId))
            MapEntries.Open(MapEntries.GuildBosses, selectedCityId);
    }

    private void OnSweepTapped()
    {
        MapEntries.Open(MapEntries.Sweep, currentQuestId);
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
    }
}
