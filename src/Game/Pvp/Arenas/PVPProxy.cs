namespace Game.Pvp.Arenas;

/// <summary>The requests of the arenas, and the battle of every kind of arena and league.</summary>
[StartupModel(18)]
public sealed class PVPProxy() : Proxy(NAME)
{
    public const string NAME = "PVPProxy";

    // Arenas that the versus screen names in place of a league.
    public const string RANDOM_ARENA = "RandomArena";
    public const string GRADE_ARENA = "GradeArena";

    private const string RankListAction = "ArenaService.getRankList";
    private const float SecondsBetweenLists = 2;

    /// <summary>Requests go to a path for each action, else all to one gateway.</summary>
    public static bool ARENA_SERVICE_POST = true;

    /// <summary>The arena that the lobby selects when it opens next; 0 for none.</summary>
    public static int eventBigArenaId;

    private float LastArenaRequestTime;

    /// <summary>The arena that was entered last; null before the first.</summary>
    public string? lastBigArenaId { get; private set; }

    public string? lastSmallArenaId { get; private set; }

    /// <summary>Asks for the list of arenas, unless it has only just arrived.</summary>
    public void GetBigArena()
    {
        if (Clock.RealTime - LastArenaRequestTime <= SecondsBetweenLists)
            return;
        Ask<BigArenaVO>("ArenaService.getBigArena", [], reply =>
        {
            LastArenaRequestTime = Clock.RealTime;
            reply.FixData();
            SendNotification(ApplicationFacade.PVP_BIG_ARENA_LOADED, reply);
        });
    }

    /// <summary>Its refusals reach the screen too, which shows them itself.</summary>
    public void EnterSmallArena(int bigArenaId, int smallArenaId) =>
        GetRivals("ArenaService.enterSmallArena", bigArenaId, smallArenaId, ApplicationFacade.PVP_SMALL_ARENA_LOADED);

    public void RefreshSmallArena(int bigArenaId, int smallArenaId) =>
        GetRivals("ArenaService.refreshSmallArena", bigArenaId, smallArenaId, ApplicationFacade.PVP_SMALL_ARENA_RELOAD);

    /// <summary>The ranking for the arena's own screen.</summary>
    public void getRankingList(int arenaId, int smallArenaId) =>
        GetRanking(RankListAction, InArena(arenaId, smallArenaId), ApplicationFacade.PVP_ARENA_RANKLIST_LOADED);

    /// <summary>The same for the lobby.</summary>
    public void getRankingList2(int arenaId, int smallArenaId) =>
        GetRanking(RankListAction, InArena(arenaId, smallArenaId), ApplicationFacade.PVP_ARENA_RESULT_LOADED);

    /// <summary>Who has won the most of the special item.</summary>
    public void getRankingList_dummy() =>
        GetRanking("ArenaService.getSpecialRankList", [], ApplicationFacade.RESPONSE_GET_DUMMY_RANKLIST);

    /// <param name="tournamentArenaId">The league, or <see cref="RANDOM_ARENA"/> or <see cref="GRADE_ARENA"/>.</param>
    /// <param name="isTournament">1 for a league.</param>
    public void battleWithUser(string? uid, int serverId, int deckId, string? tournamentArenaId, int isTournament, Action? failed = null)
    {
        bool isLeague = isTournament == 1;
        if (isLeague && tournamentArenaId == RANDOM_ARENA)
        {
            RandomArenaBattle(uid, serverId, failed);
            return;
        }

        if (tournamentArenaId == GRADE_ARENA)
        {
            GradeArenaBattle(uid, serverId, failed);
            return;
        }

        var rival = new Dictionary<string, string?>(Against(uid, serverId))
        {
            ["bigArena"] = lastBigArenaId ?? "",
            ["childArena"] = lastSmallArenaId ?? "",
            ["deckId"] = Utils.IntToString(deckId),
            ["isTournament"] = Utils.IntToString(isTournament),
            ["arenaId"] = isLeague ? tournamentArenaId : lastSmallArenaId,
        };
        Ask<PVPInfoVO>(isLeague ? "ArenaService.battleTournamentArena" : "ArenaService.battle", rival, OnFought, failed);
    }

    public void RandomArenaBattle(string? rival, int rivalServerId, Action? failed = null) => Ask<PVPInfoVO>(
        "RandomArenaService.battle",
        new(Against(rival, rivalServerId)) { ["arenaId"] = RANDOM_ARENA, ["isTournament"] = "1" },
        OnFought,
        failed);

    public void GradeArenaBattle(string? rival, int rivalServerId, Action? failed = null) =>
        Ask<PVPInfoVO>("GradeArenaService.battle", Against(rival, rivalServerId), OnFought, failed);

    public void UseItem(int itemId, int arenaId, int smallArenaId) => Ask<StreakItemUsedVO>(
        "ArenaService.useItem",
        new(InArena(arenaId, smallArenaId)) { ["itemId"] = Utils.IntToString(itemId) },
        reply => SendNotification(ApplicationFacade.PVP_SMALL_ARENA_ITEM_USED, reply));

    private void GetRivals(string action, int bigArenaId, int smallArenaId, string notification)
    {
        (lastBigArenaId, lastSmallArenaId) = (Utils.IntToString(bigArenaId), Utils.IntToString(smallArenaId));
        Ask<FightingRoomVO>(action, InArena(bigArenaId, smallArenaId), reply =>
        {
            reply.FixData();
            SendNotification(notification, reply);
        });
    }

    private void GetRanking(string action, Dictionary<string, string?> parameters, string notification) =>
        Ask<ArenaRankingListVO>(action, parameters, reply =>
        {
            reply.mergeSelfData();
            SendNotification(notification, reply);
        });

    private static Dictionary<string, string?> Against(string? rival, int rivalServerId) =>
        new() { ["rival"] = rival, ["rivalServerId"] = Utils.IntToString(rivalServerId) };

    private static Dictionary<string, string?> InArena(int bigArenaId, int smallArenaId) =>
        new() { ["bigArena"] = Utils.IntToString(bigArenaId), ["childArena"] = Utils.IntToString(smallArenaId) };

    private void OnFought(PVPInfoVO reply)
    {
        reply.mergeSelfData();
        SendNotification(ApplicationFacade.GET_PVP_BATTLE_INFO_OK, reply);
        SocialEventLogger.logEvent(
            "arena_battle", 1, new() { ["uid"] = PlayerInfoProxy.GetPlayerInfo()?.uid, ["arenaId"] = lastSmallArenaId ?? "globalArena" });
    }
}
