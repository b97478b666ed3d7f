namespace Game.Siege;

/// <summary>Sends all requests of the siege, and keeps the season's map between runs.</summary>
[StartupModel(34)]
public sealed partial class CastleSiegeProxy() : LocalStorageProxy(NAME)
{
    public const string NAME = "CastleSiegeProxy";

    private const string EventKey = "CastleSiegeEventID";
    private const string CacheType = "castlesiege";

    /// <summary>The season that <see cref="castleSiegeDataPack"/> or the stored map belongs to; 0 without one.</summary>
    private int castleSiegeEventID = Preferences.GetInt(EventKey, 0);

    private string subEvent = "0";

    /// <summary>Off sends every action to the gateway in place of its own path.</summary>
    public static bool CASTLE_SERVICE_POST { get; set; } = true;

    public static CastleSiegeProxy? Instance => ProxyManager.GetProxy<CastleSiegeProxy>();

    public static CastleGDS? castleSiegeDataPack { get; private set; }

    /// <summary>How many castles the player's clan holds.</summary>
    public static int CastleNumber { get; private set; }

    public static string CacheFile => CacheFilePath(CacheType, "castle_siege_gds");

    private (string, string?) EventId => ("eventId", Utils.IntToString(castleSiegeEventID));

    private (string, string?) SubEvent => ("subEvent", subEvent);

    /// <summary>Opens the map.</summary>
    public void getCastles() => Ask<CastleSiegeVO>("CastleService.getCastles", Form(EventId, SubEvent), getCastles_completedHandler);

    public void getCastleRank() => Ask<ArenaRankingListVO>(
        "CastleService.getRankList", Form(EventId, SubEvent), reply => SendNotification(ApplicationFacade.MODULE_CASTLE_SIEGE_RANK_RESPONSE, reply));

    public void openMiniMap() => Ask<CastleBaseStatusVO>(
        "CastleService.getCastleStatus", Form(EventId, SubEvent, ("castles", "")),
        reply => SendNotification(ApplicationFacade.NOTIFICIATION_GET_CASTLES_INFO_RESPONSE, reply));

    /// <summary>One step. The versus screen of an encounter sends it again after the player has changed a party.</summary>
    public void march(CastleWay way, Action failed)
    {
        VersusAnimMediator.StoreRequest(_ => march(way, failed));
        Ask<CastleMoveVO>(
            "CastleService.move", Describe(way), reply => SendNotification(ApplicationFacade.NOTIFICATION_CASTLES_MARCH_RESPONSE, reply), failed);
    }

    public void changeDestination(CastleWay way) =>
        Ask<CastleMoveVO>("CastleService.saveDest", Describe(way), reply => SendNotification(ApplicationFacade.SAVE_DEST_RESPONSE, reply));

    public void encounterBattle(int deckId) => Ask<CastleSiegeEncounterBattleVO>(
        "CastleService.encounterBattle", Form(EventId, SubEvent, ("deckId", Utils.IntToString(deckId))),
        reply => SendNotification(ApplicationFacade.GET_CASTLE_SIEGE_ENCOUNTER_BATTLE_INFO_OK, reply), ShowScreenBeneath);

    public void encounterRetreat() => Ask<CastleMoveVO>(
        "CastleService.encounterRetreat", Form(EventId, SubEvent),
        reply => SendNotification(ApplicationFacade.NOTIFICATION_CASTLE_RETREAT_RESPONSE, reply));

    private static void ShowScreenBeneath() => ProxyManager.GetProxy<ModuleStackProxy>()?.ShowHiddenTop();

    private static CastleGDS? ReadMap()
    {
        try
        {
            if (CacheFileExists(CacheFile) && Json.TryRead(ReadFromCacheFile(CacheFile)!, out CastleGDS? map) && map.castleList.Count > 0)
                return map;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The siege's map can't be read: {error.Message}");
        }

        deleteFile(CacheFile);
        return null;
    }

    private static void RememberSeason(int eventId)
    {
        Preferences.SetInt(EventKey, eventId);
        Preferences.Save();
    }

    private void getCastles_completedHandler(CastleSiegeVO reply)
    {
        if (reply.castleGDS != null)
        {
            // The season is only remembered with its map, or the server would never send that again.
            bool isKept = WriteToCacheFile(CacheType, CacheFile, Json.Write(reply.castleGDS));
            RememberSeason(castleSiegeEventID = isKept ? reply.newEventId : 0);
        }
        else if ((reply.castleGDS = ReadMap()) == null)
        {
            AskWithoutMap();
            return;
        }

        // Steps and attacks take ordinary stamina and mana, which the bars and the versus screen only reckon with in the normal mode.
        PlayerSettingsProxy.VisitNormalQuests();
        castleSiegeDataPack = reply.castleGDS;
        subEvent = reply.userCastle.subEvent ?? subEvent;
        if (reply.playerInfo is { castlesNumber: not -1 } player)
            CastleNumber = player.castlesNumber;
        SendNotification(ApplicationFacade.NOTIFICATION_GET_CASTLES_RESPONSE, reply);
    }

    private void AskWithoutMap()
    {
        if (castleSiegeEventID == 0)
        {
            Log.Error("The server has sent no map of the siege");
            return;
        }

        RememberSeason(castleSiegeEventID = 0);
        getCastles();
    }

    private Dictionary<string, string?> Describe(CastleWay way) => Form(
        EventId, ("from", way.From), ("to", way.To), ("destination", way.Destination), SubEvent,
        ("totalMovedSteps", Utils.IntToString(way.MovedSteps)), ("totalStepsToDest", Utils.IntToString(way.StepsToDestination)));

    private static Dictionary<string, string?> Form(params IEnumerable<(string, string?)> fields) => fields.ToDictionary();
}
