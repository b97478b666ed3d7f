namespace Game.Events.DailyChests;

[StartupModel(68)]
public class DailyChestProxy() : BaseModuleProxy(NAME)
{
    public const string NAME = "daily_chest_proxy";

    private const string InfoAction = "DailyChestService.getInfo";

    public void GetInfo() => Post<DailyChest.DailyChestVO>(RequestConsts.Gateway, GenericParameter(InfoAction), ShowInfo);

    public void GotoDay(int day) => Post<DailyChest.DailyChestVO>(RequestConsts.Gateway, FormOfDay(InfoAction, day), ShowInfo);

    public void ClaimChest(int day) => Post<DailyChest.ClaimVO>(
        RequestConsts.Gateway, FormOfDay("DailyChestService.claim", day), reply => SendNotification(DailyChestMediator.CLAIM_CHEST, reply));

    public void Refresh() => Post<BaseVO>(RequestConsts.Gateway, GenericParameter("DailyChestService.refresh"), _ => GetInfo());

    private Dictionary<string, string?> FormOfDay(string action, int day)
    {
        Dictionary<string, string?> form = GenericParameter(action);
        form["testOffset"] = Utils.IntToString(day + 1);
        return form;
    }

    private void ShowInfo(DailyChest.DailyChestVO info)
    {
        info.todayId--;
        SendNotification(DailyChestMediator.GET_DAILY_CHEST_INFO, info);
    }
}
