namespace Game.Pvp.Arenas;

/// <summary>The requests of the arenas, and the battle of every kind of arena and league.</summary>
[StartupModel(18)]
public class PVPProxy() : BaseProxy(NAME)
{
    public const string NAME = "PVPProxy";

    // Arenas that the versus screen names in place of a league.
    public const string RANDOM_ARENA = "RandomArena";
    public const string GRADE_ARENA = "GradeArena";

    private const string RankListPath = "api/arena/getranklist.php";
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
        Post<BigArenaVO>(Form("ArenaService.getBigArena", "api/arena/getbigarena.php"), reply =>
        {
            LastArenaRequestTime = Clock.RealTime;
            reply.FixData();
            SendNotification(ApplicationFacade.PVP_BIG_ARENA_LOADED, reply);
        });
    }

    /// <summary>Its refusals reach the screen too, which shows them itself.</summary>
    public void EnterSmallArena(int bigArenaId, int smallArenaId) =>
        GetRivals("ArenaService.enterSmallArena", "api/arena/enter.php", bigArenaId, smallArenaId, ApplicationFacade.PVP_SMALL_ARENA_LOADED);

    public void RefreshSmallArena(int bigArenaId, int smallArenaId) =>
        GetRivals("ArenaService.refreshSmallArena", "api/arena/refresh.php", bigArenaId, smallArenaId, ApplicationFacade.PVP_SMALL_ARENA_RELOAD);

    /// <summary>The ranking for the arena's own screen.</summary>
    public void getRankingList(int arenaId, int smallArenaId) =>
        GetRanking(ArenaForm("ArenaService.getRankList", RankListPath, arenaId, smallArenaId), ApplicationFacade.PVP_ARENA_RANKLIST_LOADED);

    /// <summary>The same for the lobby.</summary>
    public void getRankingList2(int arenaId, int smallArenaId) =>
        GetRanking(ArenaForm("ArenaService.getRankList", RankListPath, arenaId, smallArenaId), ApplicationFacade.PVP_ARENA_RESULT_LOADED);

    /// <summary>Who has won the most of the special item.</summary>
    public void getRankingList_dummy() =>
        GetRanking(Form("ArenaService.getSpecialRankList", "api/arena/getspecialranklist.php"), ApplicationFacade.RESPONSE_GET_DUMMY_RANKLIST);

    /// <param name="tournamentArenaId">The league, or <see cref="RANDOM_ARENA"/> or <see cref="GRADE_ARENA"/>.</param>
    /// <param name="isTournament">1 for a league.</param>
    public void battleWithUser(string? uid, int serverId, int deckId, string? tournamentArenaId, int isTournament, ErrorCallBack? failed = null)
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

        Dictionary<string, string?> form = Against(Form(isLeague ? "ArenaService.battleTournamentArena" : "ArenaService.battle", "api/arena/battle.php"), uid, serverId);
        form["bigArena"] = lastBigArenaId ?? "";
        form["childArena"] = lastSmallArenaId ?? "";
        form["deckId"] = Utils.IntToString(deckId);
        form["isTournament"] = Utils.IntToString(isTournament);
        form["arenaId"] = isLeague ? tournamentArenaId : lastSmallArenaId;
        Post<PVPInfoVO>(form, OnFought, failed);
    }

    public void RandomArenaBattle(string? rival, int rivalServerId, ErrorCallBack? failed = null)
    {
        Dictionary<string, string?> form = Against(GenDic("RandomArenaService.battle"), rival, rivalServerId);
        form["arenaId"] = RANDOM_ARENA;
        form["isTournament"] = "1";
        Post<PVPInfoVO>(form, OnFought, failed);
    }

    public void GradeArenaBattle(string? rival, int rivalServerId, ErrorCallBack? failed = null) =>
        Post<PVPInfoVO>(Against(GenDic("GradeArenaService.battle"), rival, rivalServerId), OnFought, failed);

    public void UseItem(int itemId, int arenaId, int smallArenaId)
    {
        Dictionary<string, string?> form = ArenaForm("ArenaService.useItem", "api/arena/useitem.php", arenaId, smallArenaId);
        form["itemId"] = Utils.IntToString(itemId);
        Post<StreakItemUsedVO>(form, reply => SendNotification(ApplicationFacade.PVP_SMALL_ARENA_ITEM_USED, reply));
    }

    private void GetRivals(string action, string path, int bigArenaId, int smallArenaId, string notification)
    {
        (lastBigArenaId, lastSmallArenaId) = (Utils.IntToString(bigArenaId), Utils.IntToString(smallArenaId));
        Post<FightingRoomVO>(ArenaForm(action, path, bigArenaId, smallArenaId), reply =>
        {
            reply.FixData();
            SendNotification(notification, reply);
        });
    }

    private void GetRanking(Dictionary<string, string?> form, string notification) => Post<ArenaRankingListVO>(form, reply =>
    {
        reply.mergeSelfData();
        SendNotification(notification, reply);
    });

    private static Dictionary<string, string?> Against(Dictionary<string, string?> form, string? rival, int rivalServerId)
    {
        form["rival"] = rival;
        form["rivalServerId"] = Utils.IntToString(rivalServerId);
        return form;
    }

    private void OnFought(PVPInfoVO reply)
    {
        reply.mergeSelfData();
        SendNotification(ApplicationFacade.GET_PVP_BATTLE_INFO_OK, reply);
        SocialEventLogger.logEvent(
            "arena_battle", 1, new() { ["uid"] = PlayerInfoProxy.GetPlayerInfo()?.uid, ["arenaId"] = lastSmallArenaId ?? "globalArena" });
    }

    private Dictionary<string, string?> Form(string action, string path) => GenDic(action, ARENA_SERVICE_POST ? path : RequestConsts.Gateway);

    private Dictionary<string, string?> ArenaForm(string action, string path, int bigArenaId, int smallArenaId)
    {
        Dictionary<string, string?> form = Form(action, path);
        form["bigArena"] = Utils.IntToString(bigArenaId);
        form["childArena"] = Utils.IntToString(smallArenaId);
        return form;
    }
}
