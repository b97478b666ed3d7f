using System.Globalization;

namespace Game.App.Boot;

// Requests that belong to the account as a whole rather than to one screen.
public partial class ApplicationProxy
{
    public const string SHOW_REWARD_DETAIL = "show_reward_detail";

    /// <summary>Today's login status, once it brought rewards, isn't asked for again.</summary>
    private bool flag_loginstatus;

    public void getOnlineServers() =>
        getOnlineServers(reply => SendNotification(ApplicationFacade.MODULE_ONLINE_REALMS_LIST, reply));

    public void getOnlineServers(CompleteCallBack<RealmsInfosVO> done, Action<BaseVO>? refused = null) =>
        Post(PathOr("api/game/getonlineserver.php"), new() { ["action"] = "GameService.getOnlineServer" }, done, refused);

    public void changeOnlineServer(string desiredWorld) => Post<RealmSwitchVO>(
        PathOr("api/user/changeloginserver.php"),
        new() { ["action"] = "UserService.changeLoginServer", ["desiredWorld"] = desiredWorld },
        reply => SendNotification(ApplicationFacade.MODULE_CHANGE_REALMS, reply));

    /// <summary>Moves the player's data to the realm that the server has named.</summary>
    public void TransToNewWorld() => Post<BaseVO>(
        "api/user/asktransdata2newworld.php",
        new() { ["action"] = "UserService.askTransData2NewWorld" },
        _ => SendNotification(ApplicationFacade.RESTART_GAME),
        StartAnew);

    /// <summary>Goes on with one of the player's characters; the others are paid back.</summary>
    public void ForceTransToNewWorld(int world) => Post<ServerMigrationVO>(
        RequestConsts.Gateway,
        new()
        {
            ["action"] = "UserService.askTransData2NewWorld",
            ["selectWorld"] = world.ToString(CultureInfo.InvariantCulture),
        },
        reply => new ConfirmationVO(
            DataStr.getString("datamigration.window.06", reply.gems), null, ConfirmationVO.BUTTON_OK,
            _ => SendNotification(ApplicationFacade.RESTART_GAME)).ShowConfirmView(),
        StartAnew);

    public void getLoginRewards() => AskForLoginRewards(ApplicationFacade.LOGIN_REWARD_LOADED);

    /// <summary>The same when the player asks for it.</summary>
    public void manualShowLoginRewards() => AskForLoginRewards(ApplicationFacade.MANUAL_SHOW_LOGIN_REWARD);

    public void SendCollectLoginReward() => Post<LoginRewardDetailVO>(
        "api/user/getloginreward.php",
        new() { ["action"] = "GameService.getReward" },
        reply => SendNotification(SHOW_REWARD_DETAIL, reply));

    public void getLoginStatus()
    {
        if (flag_loginstatus)
            return;
        Post<LoginStatusVO>(
            PathOr("api/login/getloginstatus.php"),
            new() { ["action"] = "LoginService.getLoginStatus" },
            reply =>
            {
                flag_loginstatus = reply.rewards?.Count > 0;
                if (flag_loginstatus)
                    reply.mergeSelfData();
                SendNotification(ApplicationFacade.LOGIN_STATUS_LOADED, flag_loginstatus ? reply : null);
            },
            _ => SendNotification(ApplicationFacade.LOGIN_STATUS_LOADED));
    }

    /// <summary>The heartbeat: keeps the clock, the chat and the count of mail fresh.</summary>
    public void updateSeed() => Post<UP_SEEDVO>(
        "api/game/updateseed.php",
        new()
        {
            ["action"] = "GameService.updateSeed",
            ["ignoreRetry"] = "true",
            ["maxId"] = (ProxyManager.GetProxy<InboxProxy>()?.maxMailId ?? 0).ToString(CultureInfo.InvariantCulture),
        },
        reply =>
        {
            _gameTime = reply.time;
            ApplicationVO.chatInfo = reply.chatInfo ?? ApplicationVO.chatInfo;
            SendNotification(ApplicationFacade.UPDATE_SEED, reply);
        });

    /// <summary>Tells the server which texts were shown.</summary>
    public void SendGotStringkeys(ICollection<string>? keys)
    {
        if (keys is not { Count: > 0 })
            return;
        Post<BaseVO>(PathOr("api/game/updatekeylist.php"), new()
        {
            ["action"] = "GameService.updateKeyList",
            ["keys"] = string.Concat(keys.Select(key => key + ";")),
            ["ignoreRetry"] = "true",
        });
    }

    public void reportLoadingComplete(bool hasDownloads) => Post<BaseVO>(RequestConsts.Gateway, new()
    {
        ["action"] = "BIService.loadingComplete",
        ["ignoreRetry"] = "true",
        ["otaStart"] = hasDownloads ? "1" : "0",
    });

    public void reportOTAComplete() => Post<BaseVO>(RequestConsts.Gateway, new()
    {
        ["action"] = "BIService.otaComplete",
        ["ignoreRetry"] = "true",
    });

    /// <summary>Reports what a signed-in player did; nothing before that.</summary>
    public void SendCommonBILog(string type, Dictionary<string, string>? details = null)
    {
        if (string.IsNullOrEmpty(ApplicationVO.loginToken))
            return;
        Dictionary<string, string?> parameters = new()
        {
            ["action"] = "BIService.custom",
            ["type"] = type,
            ["ignoreRetry"] = "true",
            ["ignoreFakeServer"] = "true",
        };
        foreach ((string name, string value) in details ?? [])
            parameters.Add(name, value);
        Post<BaseVO>(RequestConsts.Gateway, parameters);
    }

    public void CleanCacheAndRestartGame()
    {
        DownloadCache.ClearAll();
        SendNotification(ApplicationFacade.RESTART_GAME);
    }

    private void AskForLoginRewards(string answer) => Post<NewLoginRewardVO>(
        RequestConsts.Gateway, new() { ["action"] = "GameService.getLoginRewards" }, reply => SendNotification(answer, reply));
}
