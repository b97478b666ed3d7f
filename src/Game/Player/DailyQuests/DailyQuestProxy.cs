namespace Game.Player.DailyQuests;

/// <summary>The daily quests and their rewards.</summary>
[StartupModel(44)]
public sealed class DailyQuestProxy() : Proxy(NAME)
{
    public const string NAME = "DailyQuestProxy";

    public void GetDailyQuestInfo() => GetDailyQuestInfoOnlyData<DailyQuestVO>(reply => MainContainer.instance?.ShowDailyQuest(reply));

    public void GetDailyQuestInfoOnlyData<T>(CompleteCallBack<T> callback) where T : BaseVO => Ask("DailyService.getinfo", [], callback);

    public void ClaimDailyQuest(int index) => Change("DailyService.claim", index, ApplicationFacade.NOTIFICATION_DAILY_QUEST_CLAIM_REPLY);

    public void RefreshDailyQuest(int index) => Change("DailyService.refresh", index, ApplicationFacade.NOTIFICATION_DAILY_QUEST_REFRESH_REPLY);

    private void Change(string action, int index, string notification) =>
        Ask<DailyQuestClaimRefreshVO>(action, new() { ["index"] = Utils.IntToString(index) }, reply => SendNotification(notification, reply));
}
