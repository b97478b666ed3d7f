namespace Game.Events.DailyChests;

[StartupModel(68)]
public sealed class DailyChestProxy() : BaseModuleProxy(NAME)
{
    public const string NAME = "daily_chest_proxy";

    private const string InfoAction = "DailyChestService.getInfo";

    public void GetInfo() => Ask<DailyChest.DailyChestVO>(InfoAction, [], ShowInfo);

    public void GotoDay(int day) => Ask<DailyChest.DailyChestVO>(InfoAction, OfDay(day), ShowInfo);

    public void ClaimChest(int day) => Ask<DailyChest.ClaimVO>(
        "DailyChestService.claim", OfDay(day), reply => SendNotification(DailyChestMediator.CLAIM_CHEST, reply));

    public void Refresh() => Ask<BaseVO>("DailyChestService.refresh", [], _ => GetInfo());

    private static Dictionary<string, string?> OfDay(int day) => new() { ["testOffset"] = Utils.IntToString(day + 1) };

    private void ShowInfo(DailyChest.DailyChestVO info)
    {
        info.todayId--;
        SendNotification(DailyChestMediator.GET_DAILY_CHEST_INFO, info);
    }
}
