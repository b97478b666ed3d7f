namespace Game.Quests;

/// <summary>The requests of the world map, its areas and their quests. Nothing is kept between them: each screen asks again.</summary>
[StartupModel(3)]
public sealed class QuestProxy() : Proxy(NAME)
{
    public const string NAME = "QuestProxy";

    // Sets of open quest modes, a bit for each.
    private const int AllModesOpen = 7;
    private const int NightmareLocked = 3;

    /// <summary>Requests go to a path for each action, else all to one gateway.</summary>
    public static bool QUEST_SERVICE_POST = true;

    private string? mFocusCity;

    public static QuestProxy? Instance => ProxyManager.GetProxy<QuestProxy>();

    /// <summary>Keeps the bosses of the current quest mode, and those that belong to neither.</summary>
    public static void FixBossByQuestMode(ref List<BossItemVO>? bossList)
    {
        string[] otherSets = PlayerSettingsProxy.IsNightmareQuest ? ["0_", "1_"] : ["2_"];
        bossList = bossList?.FindAll(boss => !otherSets.Any(set => boss.quest?.StartsWith(set, StringComparison.Ordinal) == true));
    }

    /// <param name="focus">The type of the map to centre.</param>
    public void GetMaps(string? focus = null)
    {
        mFocusCity = focus;
        if (QuestModeSelection.isNightMareLocked)
            PlayerSettingsProxy.VisitNormalQuests();
        Ask<MapListVO>("QuestService.getMaps", new() { ["id"] = PlayerSettingsProxy.IsNightmareQuest ? "2" : "0" }, OnMaps);
    }

    public void GetAreas(string? id, QuestType type) => Ask<AreaListVO>(
        ActionsOf(type).Areas,
        new() { [type == QuestType.cityEvent ? "eventId" : "id"] = id },
        reply =>
        {
            FixBossByQuestMode(ref reply.bossList);
            foreach (var map in reply.maps ?? [])
                map.FixData();
            SendNotification(ApplicationFacade.AREA_LIST_REPLY, reply);
        });

    /// <param name="notEntered">The request was refused or lost.</param>
    public void EnterQuest(string? id, QuestType type, Action? notEntered = null) => Ask<QuestEnterVO>(
        ActionsOf(type).Enter,
        new() { ["id"] = id },
        reply =>
        {
            if (reply.success)
                SendNotification(ApplicationFacade.ENTER_QUEST, reply);
        },
        notEntered);

    /// <summary>Takes a step, without the waiting overlay and without a time limit.</summary>
    /// <param name="isAwaited">Whether the answer, when it comes at last, is still wanted.</param>
    /// <param name="noAnswer">The line broke; the server may have taken the step all the same.</param>
    public void Move(string? id, QuestType type, Func<bool> isAwaited, Action<BaseVO>? refused = null, Action? noAnswer = null) => Ask<QuestMoveVO>(
        ActionsOf(type).Move,
        new() { ["id"] = id },
        reply =>
        {
            if (isAwaited())
                SendNotification(ApplicationFacade.MOVE_REPLY, reply);
        },
        refused: refused,
        noAnswer: noAnswer,
        inBackground: true,
        isSentAgain: true);

    public void ClaimQuestRewards(string? mapId) => Ask<AreaListVO>(
        "QuestService.claimFullReward", new() { ["id"] = mapId }, reply => SendNotification(ApplicationFacade.QUEST_COMPLETION_REWARD, reply));

    public void GetCityEventRankRewards(string? eventId) => Ask<CityEventRankRewardsVO>(
        "CityEventService.getRankRewards", new() { ["eventId"] = eventId },
        reply => SendNotification(ApplicationFacade.CITY_EVENT_GET_RANK_REWARDS_LIST_REPLY, reply));

    public void GetCityEventLeadBoard(string? eventId) => Ask<ArenaRankingListVO>(
        "CityEventService.getRankList", new() { ["eventId"] = eventId },
        reply => SendNotification(ApplicationFacade.CITY_EVENT_GET_LEADERBOARD_REPLY, reply));

    private static (string Areas, string Enter, string Move) ActionsOf(QuestType type) => type switch
    {
        QuestType.cityEvent => ("CityEventService.getAreas", "CityEventService.enter", "CityEventService.move"),
        QuestType.worldBoss => ("WorldBossService.getAreas", "WorldBossService.enter", "WorldBossService.move"),
        _ => ("QuestService.getAreas", "QuestService.enter", "QuestService.move"),
    };

    private void OnMaps(MapListVO reply)
    {
        reply.FixData();
        if (reply is { success: true, sweep.sweepstate: not 0 })
        {
            MapEntries.Open(MapEntries.Sweep, Utils.IntToString(reply.sweep.eventId));
            return;
        }

        PlayerInfoProxy.Instance?.UpdateQuestModeLockedFlag(reply.QuestModeLockedFlag == 1 ? AllModesOpen : NightmareLocked);
        FixBossByQuestMode(ref reply.bossList);
        if (!string.IsNullOrEmpty(mFocusCity))
            SendNotification(ApplicationFacade.FOCUS_CITY_ON_MAP_WITH_TYPE, reply, mFocusCity);
        SendNotification(ApplicationFacade.MAP_LIST_REPLY, reply);
    }
}
