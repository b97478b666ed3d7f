namespace Game.Platform.GameServices;

/// <summary>Follows the sign-in to the platform's game service, and passes on what its quests report.</summary>
public sealed class GoogleGameCenter : GameCenterBase, IActionHandler
{
    private static GoogleGameCenter? instance;

    /// <summary>This period of being signed in has been reported.</summary>
    private bool bProcessedAuth;

    private bool bSuccessedLogin;

    public static GoogleGameCenter Instance => instance.OrNone() ?? (instance = ZBaseMgr.createInstance<GoogleGameCenter>(nameof(GoogleGameCenter)));

    /// <summary>Whether players can sign in at all.</summary>
    public bool IsAvailable => Service.IsAvailable();

    /// <summary>A sign-in has no answer yet.</summary>
    public bool HasStarted { get; private set; }

    /// <summary>The last sign-in failed.</summary>
    public bool ConnectFailed { get; private set; }

    private static ZGoogleService Service => ZGoogleService.getInstance();

    public override bool IsAuthenticated() => Service.IsSignInGameServices();

    public string GetAccountName() => Service.GetGoogleAccountName() ?? "";

    public override void Authenticate()
    {
        if (!IsAuthenticated() && !HasStarted && !bSuccessedLogin)
            ManualAuthenticate();
    }

    /// <summary>Lets the player sign in, whatever came of it before.</summary>
    public void ManualAuthenticate()
    {
        Service.AuthenticateLocalUser();
        HasStarted = true;
    }

    public override void ShowGamecenter() => ShowLeaderboard();

    public override void ShowLeaderboard() => Service.ShowLeaderboard();

    public override void ShowAchievement() => Service.ShowAchievements();

    public override void UpdateScore(long score, string categoryID) => Service.SubmitScore(categoryID, score);

    public override void UpdateAchievement(string achievmentId, int percent)
    {
        if (percent == 0)
            return;
        try
        {
            Service.UnlockAchievement(achievmentId);
        }
        catch (Exception exception)
        {
            Log.Warning($"The game service didn't take the achievement {achievmentId}: {exception.Message}");
        }
    }

    /// <summary>Shows the service's own quests.</summary>
    public void StartGPGS() => Service.LookUpQuest();

    public void QueryAvailableQuests() => Service.QueryAvailableQuests();

    public void RequestQuestReward(string questId) => ProxyManager.GetProxy<GoogleQuestProxy>()?.GetQuestToken(questId);

    public void ShowToast(string message)
    {
        if (LoadingScene._instance.OrNone() is { } loading)
            loading.ShowGoogleQuestToast(message);
        else
            MainContainer.instance?.ShowGoogleQuestToast(message);
    }

    public void handleAction(string actionName, object? data = null, object? sender = null)
    {
        switch (actionName, data)
        {
            case (ZGoogleService.AC_STATE_CHANGED, ZGoogleService.STATE_CONNECTED):
                HasStarted = ConnectFailed = false;
                break;
            case (ZGoogleService.AC_LOGIN_RESULT, true):
                HasStarted = ConnectFailed = false;
                bSuccessedLogin = true;
                break;
            case (ZGoogleService.AC_STATE_CHANGED, ZGoogleService.STATE_DISCONNECTED) or (ZGoogleService.AC_LOGIN_RESULT, false) when HasStarted:
                (HasStarted, ConnectFailed) = (false, true);
                break;
            case (ZGoogleService.AC_REQUEST_QUEST_REWARD, string { Length: > 0 } questId):
                RequestQuestReward(questId);
                break;
            case (ZGoogleService.AC_QUARY_AVAILABLE_QUEST, int count):
                ApplicationFacade.Instance.SendNotification(ApplicationFacade.QUARY_AVAILABLE_GOOGLE_QUEST, count);
                break;
            case (ZGoogleService.AC_TOAST, string message):
                ShowToast(message);
                break;
        }
    }

    protected override void Created()
    {
        base.Created();
        Service.setAcitionHandler(this);
    }

    protected override void Frame()
    {
        // Nothing can have changed for a player who never tried to sign in.
        if (!HasStarted && !bSuccessedLogin && !bProcessedAuth)
            return;
        bool wasReported = bProcessedAuth;
        bProcessedAuth = IsAuthenticated();
        if (bProcessedAuth && !wasReported)
            CallbackOnlineStatus(GetAccountName(), online: true);
    }
}
