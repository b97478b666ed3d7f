namespace Game.Platform.GameServices;

/// <summary>Fetches the reward for a quest of the platform's game service, and then lets the service mark it as claimed.</summary>
[StartupModel(42)]
public sealed class GoogleQuestProxy() : Proxy(NAME)
{
    public const string NAME = "GoogleQuestProxy";

    private const int Granted = 1;

    private static string token = "";

    /// <summary>The quests that wait for a token, the oldest first.</summary>
    private readonly Queue<string> questStack = new();

    /// <summary>Ties a claim to the last token. Every client knows the salt, so it proves nothing about the player.</summary>
    public static string getClientCrypt(string? uid, string questId) => ZUtil.getMD5Hash(uid + questId + token + LabConfig.ZGlobal.QuestSalt);

    public void GetQuestToken(string questId)
    {
        questStack.Enqueue(questId);
        Ask<GoogleQuestTokenVO>("ThirdPartService.getQuestToken", [], reply =>
        {
            token = reply.token ?? "";
            if (questStack.TryDequeue(out string? oldest) && oldest != "")
                RequestQuestReward(ApplicationVO.uid, oldest);
        });
    }

    public void RequestQuestReward(string? uid, string questId)
    {
        var claim = new Dictionary<string, string?> { ["questId"] = questId, ["clientEncrypt"] = getClientCrypt(uid, questId) };
        Ask<GoogleQuestRewardResultVO>("ThirdPartService.completeQuest", claim, reply =>
        {
            if (reply.status == Granted)
                ZGoogleService.getInstance().ClaimQuestReward(reply.questId);
        });
    }
}
