using System.Globalization;

namespace Game.GuildWar.Buildings;

/// <summary>The league's war for buildings: sends its requests, and keeps the buildings and the party that were loaded last.</summary>
[StartupModel(50)]
public class NewGvGProxy() : Proxy(NAME)
{
    public const string NAME = "NewGvGProxy";
    public const string DeployAction = "GVGService.deployBuildingParty";
    public const string PartyAction = "GVGService.getMyDeployedParty";

    /// <summary>The versus screen that was asked for won't come.</summary>
    public const string VERSUS_FAILED = "gvg_quest_versus_failed";

    private readonly Dictionary<int, GvGBuildingVO> mBuildingsInfo = [];
    private GvGPartyEditVO mPartyEdit = new();

    public static NewGvGProxy? Instance => ProxyManager.GetProxy<NewGvGProxy>();

    /// <summary>What is sent when the party has been saved.</summary>
    public string notificationAfterSave { get; private set; } = ApplicationFacade.POP_MODULE_STACK;

    public void RequestOwnBuildingInfo() => Post<GvGOwnBuildingPageVO>(Form("GVGService.getMyBuildingInfo"), reply =>
    {
        FixBuildingsInfo(reply.buildings);
        SendNotification(ApplicationFacade.MODULE_BUILDING_OWN, reply);
    });

    public void RequestOppBuildingInfo() => Post<GvGOppBuildingPageVO>(Form("GVGService.getTarBuildingInfo"), reply =>
    {
        FixBuildingsInfo(reply.buildings);
        SendNotification(ApplicationFacade.MODULE_BUILDING_OPP, reply);
    });

    public void GetSelfDefenceInfo() => Post<GvGOppBuildingPageVO>(Form("GVGService.getSelfDefenceInfo"), reply =>
    {
        FixBuildingsInfo(reply.buildings);
        SendNotification(BuildingOppMediator.GET_SELF_DEFENCY_INFO, reply, BuildingOppMediator.ServerResponse);
    });

    public void RequestDefenders() => Post<GvGBuildingEditVO>(Form("GVGService.getMyAllMember"), reply =>
    {
        foreach (GvGBuildingDefenderVO defender in reply.defenders ?? [])
            defender.buildingName = mBuildingsInfo.GetValueOrDefault(defender.buildingId)?.name;
        SendNotification(ApplicationFacade.MODULE_BUILDING_EDIT, reply);
    });

    public void RemoveDefender(int buildingId, string? memUid) => Post<GvGBuildingRemoveDefenderVO>(
        new(Form("GVGService.delMyMember", buildingId)) { ["memUid"] = memUid },
        reply => SendNotification(ApplicationFacade.MODULE_BUILDING_EDIT_REMOVE, reply));

    /// <summary>Opens the party screen on the player's party in this building.</summary>
    public void RequestGvGParty(int buildingId) => Post<GvGPartyEditVO>(Form(PartyAction, buildingId), reply =>
    {
        mPartyEdit = reply;
        CommonProxyProvider.DeckProxy!.SetDeckAndCards(reply);
        DeckProxy.cardSlots.Clear();
        DeckProxy.cardSlots.AddRange(reply.slots);
        SendNotification(ApplicationFacade.GET_DECK_GVG);
    });

    /// <param name="notification">Sent once the party is saved, or needs no saving.</param>
    public void SaveGvGParty(string notification)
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

        Post<BaseVO>(
            new(Form(DeployAction, mPartyEdit.buildingId)) { ["deckInfoStr"] = $"[{string.Join(',', mPartyEdit.result.Select(Utils.IntToString))}]" },
            _ => OnSaveGvGParty());
    }

    public void OnSaveGvGParty() => SendNotification(notificationAfterSave);

    /// <param name="args">The building's id, and where its defender was met.</param>
    public void GvGEnterVersusPlayer(params object?[] args)
    {
        VersusAnimMediator.StoreRequest(GvGEnterVersusPlayer, args);
        DServerConnection.instance.Post<VersusVO>("api/gvg/vs.php", Form("GVGService.getVSInfo", args[0]), OnVersusInfo, OnVersusRefused, GiveUpVersus);
    }

    public void BattleGvG(int buildId, int deckId, ErrorCallBack? failed = null) => DServerConnection.instance.Post<NewGVGBattleInfoVO>(
        ApplicationProxy.GAME_SERVICE_POST ? "api/pve/battle.php" : RequestConsts.Gateway,
        new(Form("GVGService.battle", buildId)) { ["deckId"] = Utils.IntToString(deckId) },
        reply =>
        {
            SendNotification(ApplicationFacade.GET_GVG_QUEST_BATTLE_INFO, reply);
            SendNotification(ApplicationFacade.GVG_BATTLE_FEAT_UPDATE, reply.battleReward + reply.buildingReward);
        },
        failed);

    public void UpdateGvgEntryTime(int timeId) => Post<BaseVO>(
        new(Form("GVGService.attendGVG")) { ["timeID"] = Utils.IntToString(timeId) },
        _ => SendNotification(ApplicationFacade.NOTIFICATION_NEW_GUILD_BATTLE_ENTRY_COMPLETED));

    /// <summary>Numbers the buildings of each type, and keeps them for the defenders' list.</summary>
    public void FixBuildingsInfo(IEnumerable<GvGBuildingVO>? buildings)
    {
        mBuildingsInfo.Clear();
        Dictionary<int, int> counts = [];
        foreach (GvGBuildingVO building in buildings ?? [])
        {
            building.index = counts[building.type] = counts.GetValueOrDefault(building.type) + 1;
            mBuildingsInfo[building.id] = building;
        }
    }

    private static Dictionary<string, string?> Form(string action) => new() { ["action"] = action };

    private static Dictionary<string, string?> Form(string action, object? buildingId) =>
        new(Form(action)) { ["buildingId"] = Convert.ToString(buildingId, CultureInfo.InvariantCulture) };

    private static void Post<T>(Dictionary<string, string?> form, CompleteCallBack<T> callback) where T : BaseVO =>
        DServerConnection.instance.Post(RequestConsts.Gateway, form, callback);

    private void OnVersusInfo(VersusVO reply)
    {
        reply.isGlobal = false;
        if (TutorialState.AnswersForServer)
            reply.gvgVSInfo = 1;
        reply.FixData();
        SendNotification(ApplicationFacade.MODULE_VERSUS_ANIM, reply);
    }

    private bool OnVersusRefused(object refusal)
    {
        GiveUpVersus();
        return true;
    }

    private void GiveUpVersus()
    {
        ProxyManager.GetProxy<ModuleStackProxy>()?.ShowHiddenTop();
        SendNotification(VERSUS_FAILED);
    }
}
