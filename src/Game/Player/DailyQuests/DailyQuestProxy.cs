namespace Game.Player.DailyQuests;

/// <summary>The daily quests and their rewards.</summary>
[StartupModel(44)]
public class DailyQuestProxy() : BaseProxy(NAME)
{
    public const string NAME = "DailyQuestProxy";

    public void GetDailyQuestInfo() => GetDailyQuestInfoOnlyData<DailyQuestVO>(reply => MainContainer.instance?.ShowDailyQuest(reply));

    public void GetDailyQuestInfoOnlyData<T>(CompleteCallBack<T> callback) where T : BaseVO => Post(GenDic("DailyService.getinfo"), callback);

    public void ClaimDailyQuest(int index) => Change("DailyService.claim", index, ApplicationFacade.NOTIFICATION_DAILY_QUEST_CLAIM_REPLY);

    public void RefreshDailyQuest(int index) => Change("DailyService.refresh", index, ApplicationFacade.NOTIFICATION_DAILY_QUEST_REFRESH_REPLY);

    private void Change(string action, int index, string notification)
    {
        Dictionary<string, string?> form = GenDic(action);
        form["index"] = Utils.IntToString(index);
        Post<DailyQuestClaimRefreshVO>(form, reply => SendNotification(notification, reply));
    }
}
