namespace Game.Platform.GameServices;

/// <summary>Signs the player in to the platform's game service, links that identity and keeps its achievements and scores current.</summary>
[StartupMediator(62)]
public sealed class ZFGameCenterMediator() : GameModuleMediator(NAME)
{
    public const string NAME = "ZFGameCenterMediator";

    private const string achievment_prefix = "achievment_";
    private const string leaderboard_prefix = "leaderboard_";

    private readonly GoogleGameCenter innerView = GoogleGameCenter.Instance;

    /// <summary>Who was signed in last.</summary>
    private string? mGcid;

    /// <summary>The service may know nothing yet, so all values are sent.</summary>
    private bool bNewAccount = true;

    private bool bLoginFlag;

    public override string GetModuleName() => ApplicationFacade.MODULE_ZENFOLD_GAMECENTER;

    public override void OnRegister()
    {
        base.OnRegister();
        innerView.OnlineStatus += OnConnectionChange;
    }

    [Hears(ApplicationFacade.LOAD_INFO_OK)]
    private void SignIn()
    {
        if (bLoginFlag || !TutorialState.IsFirstStageOver)
            return;
        bLoginFlag = true;
        innerView.ManualAuthenticate();
    }

    [Hears(ApplicationFacade.COMMAND_OPEN_ACHIEVEMENT)]
    private void ShowAchievements() => WhenSignedIn(innerView.ShowAchievement);

    [Hears(ApplicationFacade.COMMAND_OPEN_LEADERBOARD)]
    private void ShowLeaderboards() => WhenSignedIn(innerView.ShowLeaderboard);

    /// <summary>The service outlives this mediator.</summary>
    [Hears(ApplicationFacade.GAME_WILL_RESTART)]
    private void LetGo() => innerView.OnlineStatus -= OnConnectionChange;

    private void WhenSignedIn(Action show)
    {
        if (innerView.IsAuthenticated())
            show();
        else
            ConfirmationExtension.GetConfirmationVOWithOneButton("settings.google.tip.fail").SetConfirmCallBack(_ => innerView.Authenticate())
                .ShowConfirmView();
    }

    [Hears(ApplicationFacade.USER_INFO_UPDATE)]
    private void Upload(PlayerInfo player)
    {
        if (player is { achievments: null, leaderboard: null } || !TutorialState.IsFirstStageOver || !innerView.IsAuthenticated())
            return;
        Upload(player.achievments, achievment_prefix, innerView.UpdateAchievement);
        Upload(player.leaderboard, leaderboard_prefix, (id, score) => innerView.UpdateScore(score, id));
        bNewAccount = false;
    }

    private void Upload(Dictionary<string, int>? values, string prefix, Action<string, int> send)
    {
        foreach ((string id, int value) in values ?? [])
        {
            if (!bNewAccount && Preferences.GetInt(prefix + id) == value)
                continue;
            send(id, value);
            Preferences.SetInt(prefix + id, value);
        }
    }

    private void OnConnectionChange(string account, bool online)
    {
        if (!online)
            return;
        bNewAccount |= account != mGcid;
        mGcid = account;
        SendNotification(
            ApplicationFacade.COMMAND_LOGIN_WITH_OPENID,
            OpenIdLoginRequestVO.Create(account, OpenIdType.GOOGLEPLAY, ZGoogleService.getInstance().GetAccessToken()));
    }
}
