using System.Globalization;

namespace Game.GuildWar.Buildings;

/// <summary>The league's war for buildings: sends its requests, and keeps the buildings and the party that were loaded last.</summary>
[StartupModel(50)]
public sealed class NewGvGProxy() : Proxy(NAME)
{
    public const string NAME = "NewGvGProxy";
    public const string DeployAction = "GVGService.deployBuildingParty";
    public const string PartyAction = "GVGService.getMyDeployedParty";

    /// <summary>The versus screen that was asked for won't come.</summary>
    public const string VERSUS_FAILED = "gvg_quest_versus_failed";

    private readonly Dictionary<int, GvGBuildingVO> mBuildingsInfo = [];
    private GvGPartyEditVO mPartyEdit = new();

    public static NewGvGProxy? Instance => ProxyManager.GetProxy<NewGvGProxy>();

    /// <summary>What is sent when the party has been saved; without it only the party screen closes.</summary>
    public string? notificationAfterSave { get; private set; }

    public void RequestOwnBuildingInfo() => Ask<GvGOwnBuildingPageVO>("GVGService.getMyBuildingInfo", [], reply =>
    {
        FixBuildingsInfo(reply.buildings);
        SendNotification(ApplicationFacade.MODULE_BUILDING_OWN, reply);
    });

    public void RequestOppBuildingInfo() => Ask<GvGOppBuildingPageVO>("GVGService.getTarBuildingInfo", [], reply =>
    {
        FixBuildingsInfo(reply.buildings);
        SendNotification(ApplicationFacade.MODULE_BUILDING_OPP, reply);
    });

    public void GetSelfDefenceInfo() => Ask<GvGOppBuildingPageVO>("GVGService.getSelfDefenceInfo", [], reply =>
    {
        FixBuildingsInfo(reply.buildings);
        SendNotification(BuildingOppMediator.GET_SELF_DEFENCY_INFO, reply, NotificationType.SERVER_RESPONSE);
    });

    public void RequestDefenders() => Ask<GvGBuildingEditVO>("GVGService.getMyAllMember", [], reply =>
    {
        foreach (var defender in reply.defenders ?? [])
            defender.buildingName = mBuildingsInfo.GetValueOrDefault(defender.buildingId)?.name;
        SendNotification(ApplicationFacade.MODULE_BUILDING_EDIT, reply);
    });

    public void RemoveDefender(int buildingId, string? memUid) => Ask<GvGBuildingRemoveDefenderVO>(
        "GVGService.delMyMember",
        new() { ["buildingId"] = Utils.IntToString(buildingId), ["memUid"] = memUid },
        reply => SendNotification(ApplicationFacade.MODULE_BUILDING_EDIT_REMOVE, reply));

    /// <summary>Opens the party screen on the player's party in this building.</summary>
    public void RequestGvGParty(int buildingId) => Ask<GvGPartyEditVO>(PartyAction, new() { ["buildingId"] = Utils.IntToString(buildingId) }, reply =>
    {
        mPartyEdit = reply;
        CommonProxyProvider.DeckProxy!.SetDeckAndCards(reply);
        DeckProxy.cardSlots.Clear();
        DeckProxy.cardSlots.AddRange(reply.slots);
        SendNotification(ApplicationFacade.GET_DECK_GVG);
    });

    /// <param name="notification">Sent once the party is saved, or needs no saving.</param>
    public void SaveGvGParty(string? notification)
    {
        notificationAfterSave = notification;
        bool staysEmpty = mPartyEdit.canEmpty && GvGPartyEditVO.isEmpty(DeckProxy.cardSlots);
        if (!staysEmpty && !CommonProxyProvider.DeckProxy!.CheckCanSave())
            return;
        if (!mPartyEdit.IsModified(DeckProxy.cardSlots))
        {
            OnSaveGvGParty();
            return;
        }

        string deck = $"[{string.Join(',', mPartyEdit.result.Select(Utils.IntToString))}]";
        Ask<BaseVO>(
            DeployAction, new() { ["buildingId"] = mPartyEdit.buildingId, ["deckInfoStr"] = deck }, _ => OnSaveGvGParty());
    }

    public void OnSaveGvGParty()
    {
        if (notificationAfterSave != null)
            SendNotification(notificationAfterSave);
        else
            ProxyManager.GetProxy<ModuleStackProxy>()?.Close(ApplicationFacade.MODULE_DECK_MANAGER);
    }

    /// <param name="args">The building's id, and where its defender was met.</param>
    public void GvGEnterVersusPlayer(params object?[] args)
    {
        VersusAnimMediator.StoreRequest(GvGEnterVersusPlayer, args);
        var building = new Dictionary<string, string?> { ["buildingId"] = Convert.ToString(args[0], CultureInfo.InvariantCulture) };
        Ask<VersusVO>("GVGService.getVSInfo", building, OnVersusInfo, GiveUpVersus);
    }

    public void BattleGvG(int buildId, int deckId, Action? failed = null) => Ask<NewGVGBattleInfoVO>(
        "GVGService.battle",
        new() { ["buildingId"] = Utils.IntToString(buildId), ["deckId"] = Utils.IntToString(deckId) },
        reply =>
        {
            SendNotification(ApplicationFacade.GET_GVG_QUEST_BATTLE_INFO, reply);
            SendNotification(ApplicationFacade.GVG_BATTLE_FEAT_UPDATE, reply.battleReward + reply.buildingReward);
        },
        failed,
        address: ServerActions.AddressOf("PVEService.battle"));

    public void UpdateGvgEntryTime(int timeId) => Ask<BaseVO>(
        "GVGService.attendGVG",
        new() { ["timeID"] = Utils.IntToString(timeId) },
        _ => SendNotification(ApplicationFacade.NOTIFICATION_NEW_GUILD_BATTLE_ENTRY_COMPLETED));

    /// <summary>Numbers the buildings of each type, and keeps them for the defenders' list.</summary>
    public void FixBuildingsInfo(IEnumerable<GvGBuildingVO>? buildings)
    {
        mBuildingsInfo.Clear();
        var counts = new Dictionary<int, int>();
        foreach (var building in buildings ?? [])
        {
            building.index = counts[building.type] = counts.GetValueOrDefault(building.type) + 1;
            mBuildingsInfo[building.id] = building;
        }
    }

    private void OnVersusInfo(VersusVO reply)
    {
        reply.isGlobal = false;
        if (TutorialState.AnswersForServer)
            reply.gvgVSInfo = 1;
        reply.FixData();
        SendNotification(ApplicationFacade.MODULE_VERSUS_ANIM, reply);
    }

    private void GiveUpVersus()
    {
        ProxyManager.GetProxy<ModuleStackProxy>()?.ShowHiddenTop();
        SendNotification(VERSUS_FAILED);
    }
}
