namespace Game.Quests.Maps;

// What city events, world bosses, the guild and the tower need of the map, which knows the chosen city.
public partial class QuestPanelMediator
{
    [Hears(ApplicationFacade.GUILD_BOSS_LIST)]
    private void ShowGuildBosses(object bosses)
    {
        state.OpenGuildBosses();
        view.ShowGuildBossList(bosses);
    }

    [Hears(ApplicationFacade.CITY_EVENT_GET_RANK_REWARDS_LIST)]
    private void AskForRankRewards(object eventId) => QuestProxy.Instance?.GetCityEventRankRewards(eventId.ToString());

    [Hears(ApplicationFacade.CITY_EVENT_GET_RANK_REWARDS_LIST_REPLY)]
    private void ShowRankRewards(CityEventRankRewardsVO tiers) => view.ShowRankRewardsList(tiers);

    [Hears(ApplicationFacade.CITY_EVENT_GET_LEADERBOARD)]
    private void AskForRanking() => QuestProxy.Instance?.GetCityEventLeadBoard(state.ListId);

    [Hears(ApplicationFacade.CITY_EVENT_GET_LEADERBOARD_REPLY)]
    private void ShowRanking(ArenaRankingListVO ranking) => view.ShowCityEventRanking(ranking);

    [Hears(ApplicationFacade.GET_CITY_EVENT_BOSS_LIST)]
    private void OpenCityEventBosses()
    {
        if (ShowsCity)
            SendNotification(ApplicationFacade.GET_CRT_CITY_EVENT_BOSS_LIST, state.CityId);
    }

    [Hears(ApplicationFacade.WORLD_BOSS_GET_LIST)]
    private void OpenWorldBosses()
    {
        if (ShowsCity)
            MapEntries.Open(MapEntries.WorldBosses, state.CityId);
    }

    [Hears(ApplicationFacade.WORLD_BOSS_GET_LEADBOARD)]
    private void OpenWorldBossRanking() => MapEntries.Open(MapEntries.WorldBossRanking, state.CityId);

    [Hears(ApplicationFacade.QUEST_MAP_UPDATE_TOWER_STAR_COUNT)]
    private void ShowTowerStars(int stars)
    {
        mapListCache?.maps?.Find(map => map.mapType == MapKinds.BossTower)?.extraMapInfo?.starCount = stars;
        foreach (var item in view.worldMap.Items)
            item.RefreshTowerStarCount(stars);
    }

    private void RefreshGuildBosses()
    {
        if (state is { Mode: QuestPanelMode.GuildBossList, HasCity: true })
            MapEntries.Open(MapEntries.GuildBosses, state.CityId);
    }

    private void OnSweepTapped()
    {
        MapEntries.Open(MapEntries.Sweep, state.ListId);
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
    }
}
