namespace Game.MiniGames.Harvest;

[StartupModel(29)]
public sealed class MiniGameProxy() : Proxy(NAME)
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

    private static string GameId => Utils.IntToString(miniGameID);

    public void GetMiniGame() => Play("MiniGameService.getMiniGame", new() { ["gameId"] = GameId }, reply =>
    {
        mainData = reply;
        SendNotification(ApplicationFacade.MODULE_MINIGAME, reply);
    });

    public void PlayMiniGame(int sel, int batch) => Play(
        "MiniGameService.playMiniGame",
        new() { ["position"] = Utils.IntToString(sel), ["batch"] = Utils.IntToString(batch), ["gameId"] = GameId },
        reply => SendNotification(ApplicationFacade.MINIGAME_PLAY, reply));

    public void KeepReward() =>
        Play("MiniGameService.keepReward", new() { ["gameId"] = GameId }, reply => Settled(ApplicationFacade.MINIGAME_RECEIVE_REWARD, reply));

    public void DiscardReward() =>
        Play("MiniGameService.dismissReward", new() { ["gameId"] = GameId }, reply => Settled(ApplicationFacade.MINIGAME_RECEIVE_SEED, reply));

    public void BatchRewards(IEnumerable<int> saveList) => Play(
        "MiniGameService.batchrewards",
        new() { ["gameId"] = GameId, ["saveList"] = $"[{string.Join(',', saveList)}]" },
        reply => Settled(ApplicationFacade.MINIGAME_RECEIVE_SEED, reply, TEN_DRAW));

    private void Settled(string notification, MiniGameVO reply, string? type = null)
    {
        reply.batch = mainData?.batch;
        SendNotification(notification, reply, type);
    }

    private void Play(string action, Dictionary<string, string?> parameters, CompleteCallBack<MiniGameVO> callback)
    {
        if (miniGameID > 0)
            Ask(action, parameters, callback, () => SendNotification(REQUEST_FAILED));
    }
}
