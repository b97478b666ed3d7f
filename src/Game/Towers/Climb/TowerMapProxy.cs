namespace Game.Towers.Climb;

[StartupModel(46), Destinations]
public sealed class TowerMapProxy() : Proxy(NAME)
{
    public const string NAME = "TowerMapProxy";

    public static TowerMapProxy? Instance => ProxyManager.GetProxy<TowerMapProxy>();

    /// <summary>Item ids of the tower's keys.</summary>
    public List<int> keyList { get; private set; } = [];

    public void getTowerMap() => Ask<TowerMapVO>("TowerService.getTower", [], reply =>
    {
        keyList = reply.towerKeys ?? [];
        SendNotification(ApplicationFacade.TOWER_MAP_RET, reply);
    });

    public void claimReward(int floorId) => Ask<TowerMapClaimRet>(
        "TowerService.claim", new() { ["floorId"] = Utils.IntToString(floorId) },
        reply => SendNotification(ApplicationFacade.TOWER_MAP_CLAIM_SUCCEED, reply));

    [OpenWith(MapEntries.BossTower)]
    private static void OpenFromMap(string? id) => Instance?.getTowerMap();
}
