namespace Game.Platform.GameServices;

/// <summary>The bridge to the platform's game service: calls go out by their numbers, messages come back as named actions.</summary>
public sealed class ZGoogleService : ZBaseMgr
{
    public const string JavaClass = "com.zenfold.lab.googleservice.ZFGoogleService";
    public const string Receiver = "LAB_GOOGLE_SERVICE";

    public const string AC_STATE_CHANGED = "ac_state_changed";
    public const string AC_LOGIN_RESULT = "ac_login_result";
    public const string AC_REQUEST_QUEST_REWARD = "ac_quest_request_reward";
    public const string AC_QUARY_AVAILABLE_QUEST = "ac_quary_available_quest";
    public const string AC_TOAST = "ac_toast";

    public const int STATE_UNCONFIGURED = 0;
    public const int STATE_DISCONNECTED = 1;
    public const int STATE_CONNECTING = 2;
    public const int STATE_CONNECTED = 3;

    public const int CALL_LoginGameServices = 10;
    public const int CALL_LogoutGameServices = 11;
    public const int CALL_ShowLeaderboard = 12;
    public const int CALL_ShowAchievements = 13;
    public const int CALL_UnlockAchievement = 14;
    public const int CALL_IncrementAchievement = 15;
    public const int CALL_SubmitScore = 16;
    public const int CALL_ResetAchievements = 18;
    public const int CALL_ResetAchievement = 19;
    public const int CALL_ResetLeaderboard = 20;
    public const int CALL_SubmitEvent = 21;
    public const int CALL_ClaimQuestReward = 22;
    public const int CALL_LookUpQuest = 23;
    public const int CALL_QueryAvailableQuests = 24;

    private static ZGoogleService? instance;

    private ZGoogleService() : base(JavaClass, Receiver)
    {
    }

    private enum Message { State = 1, Login = 2, QuestDone = 10, QuestCount = 11, Toast = 12 }

    public static ZGoogleService getInstance() => instance ??= new ZGoogleService();

    /// <summary>Whether the device has a profile to sign in with.</summary>
    public bool IsAvailable() => CallNative<bool>("IsAvailable");

    public bool IsSignInGameServices() => CallNative<bool>("IsSignInGameServices");

    public string? GetAccessToken() => CallNative<string>("GetAccessToken");

    public string? GetGoogleAccountName() => CallNative<string>("GetAccountName");

    public void AuthenticateLocalUser() => CallNativeAction(CALL_LoginGameServices);

    public void LogoutGameServices() => CallNativeAction(CALL_LogoutGameServices);

    public void ShowLeaderboard() => CallNativeAction(CALL_ShowLeaderboard);

    public void ShowAchievements() => CallNativeAction(CALL_ShowAchievements);

    public void UnlockAchievement(string achievementId) => CallNativeAction(CALL_UnlockAchievement, achievementId);

    public void IncrementAchievement(string achievementId, int steps) => CallNativeAction(CALL_IncrementAchievement, achievementId, steps);

    public void SubmitScore(string leaderboardId, long score) => CallNativeAction(CALL_SubmitScore, leaderboardId, score);

    public void ResetAchievements() => CallNativeAction(CALL_ResetAchievements);

    public void ResetAchievement(string id) => CallNativeAction(CALL_ResetAchievement, id);

    public void ResetLeaderboard(string leaderboardId) => CallNativeAction(CALL_ResetLeaderboard, leaderboardId);

    public void SubmitEvent(string? eventId, int count) => CallNativeAction(CALL_SubmitEvent, eventId, count);

    public void ClaimQuestReward(string? questId) => CallNativeAction(CALL_ClaimQuestReward, questId);

    public void LookUpQuest() => CallNativeAction(CALL_LookUpQuest);

    public void QueryAvailableQuests() => CallNativeAction(CALL_QueryAvailableQuests);

    public override void nativeCallBack(int type, string content)
    {
        switch ((Message)type)
        {
            case Message.State when Utils.NumberOf(content) is { } state:
                SendActionToHandler(AC_STATE_CHANGED, state);
                break;
            case Message.Login when bool.TryParse(content, out bool isSignedIn):
                SendActionToHandler(AC_LOGIN_RESULT, isSignedIn);
                break;
            case Message.QuestCount when Utils.NumberOf(content) is { } count:
                SendActionToHandler(AC_QUARY_AVAILABLE_QUEST, count);
                break;
            case Message.QuestDone:
                SendActionToHandler(AC_REQUEST_QUEST_REWARD, content);
                break;
            case Message.Toast:
                SendActionToHandler(AC_TOAST, content);
                break;
            case Message.State or Message.Login or Message.QuestCount:
                Log.Warning($"The game service's message {(Message)type} can't be read");
                break;
        }
    }
}
