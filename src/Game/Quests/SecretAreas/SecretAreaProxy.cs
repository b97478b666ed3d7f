using System.Globalization;

namespace Game.Quests.SecretAreas;

[StartupModel(58), Battles, Destinations]
public sealed class SecretAreaProxy() : Proxy(NAME)
{
    public const string NAME = "SecretAreaProxy";

    public static SecretAreaProxy? Instance => ProxyManager.GetProxy<SecretAreaProxy>();

    private static SecretAreaMapMediator? Board => ApplicationFacade.Instance.RetrieveMediator(SecretAreaMapMediator.NAME) as SecretAreaMapMediator;

    public void RequestEntrance() => Ask<SecretAreaEntranceVO>(
        "MysteriesService.getStatus", [], reply => SendNotification(ApplicationFacade.MODULE_SECRET_AREA_ENTRANCE, reply));

    public void RequestMap() =>
        Ask<SecretAreaMapVO>("MysteriesService.enter", [], reply => SendNotification(ApplicationFacade.MODULE_SECRET_AREA_MAP, reply));

    /// <param name="pos">The cell.</param>
    /// <param name="moved">Runs once the cell is stored, or needn't be: another window has ended the run.</param>
    public void MoveTo(int pos, Action moved) => Ask<BaseVO>(
        "MysteriesService.move", new() { ["target"] = Utils.IntToString(pos) }, _ => moved(), refused: _ => moved());

    /// <param name="args">The guard's uid and arena.</param>
    public void GetVSInfo(params object?[] args)
    {
        VersusAnimMediator.StoreRequest(GetVSInfo, args);
        var guard = new Dictionary<string, string?>
        {
            ["player"] = Convert.ToString(args[0], CultureInfo.InvariantCulture),
            ["childArena"] = Convert.ToString(args[1], CultureInfo.InvariantCulture),
        };
        Ask<VersusVO>("VSService.getVSInfo", guard, OnVersus, VersusProxy.Failed);
    }

    public void Battle(int deckId, Action? failed = null) =>
        Ask<PVPInfoVO>("MysteriesService.battle", new() { ["deckId"] = Utils.IntToString(deckId) }, OnBattle, failed);

    /// <summary>The server knows which one is next.</summary>
    public void OpenTreasure() =>
        Ask<BaseVO>("MysteriesService.openTreasure", [], _ => Board?.handleAction(SecretAreaConstants.AC_MAP_CLAIM_TREASURE));

    public void Settlement() => Ask<BaseVO>("MysteriesService.drawAllRewards", [], _ => Board?.Pop(), refused: _ => Board?.Pop());

    [OpenWith(MapEntries.SecretArea)]
    private static void Enter() => Instance?.RequestEntrance();

    [Fights(BattleKind.SecretArea)]
    private static void Fight(BattleOrder order) => Instance?.Battle(order.DeckId, order.Failed);

    private void OnVersus(VersusVO reply)
    {
        reply.isSecretArea = true;
        reply.FixData();
        SendNotification(ApplicationFacade.MODULE_VERSUS_ANIM, reply);
    }

    private void OnBattle(PVPInfoVO reply)
    {
        Board?.refreshMap = true;
        reply.mergeSelfData();
        SendNotification(ApplicationFacade.GET_PVP_BATTLE_INFO_OK, reply);
    }
}
