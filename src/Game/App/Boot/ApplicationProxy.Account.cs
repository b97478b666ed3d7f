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
        Ask("GameService.getOnlineServer", [], done, refused: ServerErrorCode.UnlessSessionEnds(refused));

    public void changeOnlineServer(string desiredWorld) => Ask<RealmSwitchVO>(
        "UserService.changeLoginServer", new() { ["desiredWorld"] = desiredWorld },
        reply => SendNotification(ApplicationFacade.MODULE_CHANGE_REALMS, reply));

    /// <summary>Moves the player's data to the realm that the server has named.</summary>
    public void TransToNewWorld() => Ask<BaseVO>(
        "UserService.askTransData2NewWorld",
        [],
        _ => SendNotification(ApplicationFacade.RESTART_GAME),
        refused: ServerErrorCode.UnlessSessionEnds(StartAnew));

    /// <summary>Goes on with one of the player's characters; the others are paid back.</summary>
    public void ForceTransToNewWorld(int world) => Ask<ServerMigrationVO>(
        "UserService.askTransData2NewWorld",
        new() { ["selectWorld"] = Utils.IntToString(world) },
        reply => new ConfirmationVO(
            DataStr.getString("datamigration.window.06", reply.gems), null, ConfirmationVO.BUTTON_OK,
            _ => SendNotification(ApplicationFacade.RESTART_GAME)).ShowConfirmView(),
        refused: ServerErrorCode.UnlessSessionEnds(StartAnew),
        address: RequestConsts.Gateway);

    public void getLoginRewards() => AskForLoginRewards(ApplicationFacade.LOGIN_REWARD_LOADED);

    /// <summary>The same when the player asks for it.</summary>
    public void manualShowLoginRewards() => AskForLoginRewards(ApplicationFacade.MANUAL_SHOW_LOGIN_REWARD);

    public void SendCollectLoginReward() => Ask<LoginRewardDetailVO>(
        "GameService.getReward", [], reply => SendNotification(SHOW_REWARD_DETAIL, reply));

    public void getLoginStatus()
    {
        if (flag_loginstatus)
            return;
        Ask<LoginStatusVO>(
            "LoginService.getLoginStatus", [],
            reply =>
            {
                flag_loginstatus = reply.rewards?.Count > 0;
                if (flag_loginstatus)
                    reply.mergeSelfData();
                SendNotification(ApplicationFacade.LOGIN_STATUS_LOADED, flag_loginstatus ? reply : null);
            },
            refused: ServerErrorCode.UnlessSessionEnds(_ => SendNotification(ApplicationFacade.LOGIN_STATUS_LOADED)));
    }

    /// <summary>The heartbeat: keeps the clock, the chat and the count of mail fresh.</summary>
    public void updateSeed() => Ask<UP_SEEDVO>(
        "GameService.updateSeed",
        new() { ["maxId"] = Utils.IntToString(ProxyManager.GetProxy<InboxProxy>()?.maxMailId ?? 0) },
        reply =>
        {
            SetTime(reply.time);
            ApplicationVO.chatInfo = reply.chatInfo ?? ApplicationVO.chatInfo;
            SendNotification(ApplicationFacade.UPDATE_SEED, reply);
        },
        inBackground: true);

    /// <summary>Tells the server which texts were shown.</summary>
    public void SendGotStringkeys(ICollection<string>? keys)
    {
        if (keys is not { Count: > 0 })
            return;
        Ask<BaseVO>("GameService.updateKeyList", new() { ["keys"] = string.Concat(keys.Select(key => key + ";")) }, inBackground: true);
    }

    public void reportLoadingComplete(bool hasDownloads) =>
        Ask<BaseVO>("BIService.loadingComplete", new() { ["otaStart"] = hasDownloads ? "1" : "0" }, inBackground: true);

    public void reportOTAComplete() => Ask<BaseVO>("BIService.otaComplete", [], inBackground: true);

    /// <summary>Reports what a signed-in player did; nothing before that.</summary>
    public void SendCommonBILog(string type, Dictionary<string, string>? details = null)
    {
        if (string.IsNullOrEmpty(ApplicationVO.loginToken))
            return;
        var parameters = new Dictionary<string, string?> { ["type"] = type, ["ignoreFakeServer"] = "true" };
        foreach ((string name, string value) in details ?? [])
            parameters.Add(name, value);
        Ask<BaseVO>("BIService.custom", parameters, inBackground: true);
    }

    public void CleanCacheAndRestartGame()
    {
        DownloadCache.ClearAll();
        SendNotification(ApplicationFacade.RESTART_GAME);
    }

    private void AskForLoginRewards(string answer) => Ask<NewLoginRewardVO>(
        "GameService.getLoginRewards", [], reply => SendNotification(answer, reply));
}
