namespace Game.MiniGames.Harvest;

[StartupModel(29)]
public class MiniGameProxy() : Proxy(NAME)
{
    public const string NAME = "MiniGameProxy";

    /// <summary>The type of the notification that answers a confirmed batch.</summary>
    public const string TEN_DRAW = "TenDraw";

    /// <summary>A request was refused or never answered.</summary>
    public const string REQUEST_FAILED = "minigame_request_failed";

    /// <summary>The edition that is open or about to be opened.</summary>
    public static int miniGameID;

    /// <summary>Whether each action has a path of its own.</summary>
    public static bool MINIGAME_SERVICE_POST = true;

    public MiniGameVO? mainData;

    private static (string, string) GameId => ("gameId", Utils.IntToString(miniGameID));

    public void GetMiniGame() => Post("MiniGameService.getMiniGame", [GameId], reply =>
    {
        mainData = reply;
        SendNotification(ApplicationFacade.MODULE_MINIGAME, reply);
    });

    public void PlayMiniGame(int sel, int batch) => Post(
        "MiniGameService.playMiniGame", [("position", Utils.IntToString(sel)), ("batch", Utils.IntToString(batch)), GameId],
        reply => SendNotification(ApplicationFacade.MINIGAME_PLAY, reply));

    public void KeepReward() => Post("MiniGameService.keepReward", [GameId], reply => Settled(ApplicationFacade.MINIGAME_RECEIVE_REWARD, reply));

    public void DiscardReward() => Post("MiniGameService.dismissReward", [GameId], reply => Settled(ApplicationFacade.MINIGAME_RECEIVE_SEED, reply));

    public void BatchRewards(IEnumerable<int> saveList) => Post(
        "MiniGameService.batchrewards", [GameId, ("saveList", $"[{string.Join(',', saveList)}]")],
        reply => Settled(ApplicationFacade.MINIGAME_RECEIVE_SEED, reply, TEN_DRAW));

    private void Settled(string notification, MiniGameVO reply, string? type = null)
    {
        reply.batch = mainData?.batch;
        SendNotification(notification, reply, type);
    }

    private void Post(string action, (string Name, string Value)[] parameters, CompleteCallBack<MiniGameVO> callback)
    {
        if (miniGameID <= 0)
            return;
        var form = new Dictionary<string, string?> { [RequestConsts.ParameterConsts.Action] = action };
        foreach ((string name, string value) in parameters)
            form[name] = value;
        string path = MINIGAME_SERVICE_POST ? $"api/minigame/{action.Split('.')[1].ToLowerInvariant()}.php" : RequestConsts.Gateway;
        DServerConnection.instance.Post(path, form, callback, Refused, () => SendNotification(REQUEST_FAILED));
    }

    private bool Refused(object reply)
    {
        SendNotification(REQUEST_FAILED);
        return true;
    }
}
