namespace Game.Home.Tutorial;

// What the server is told about the tutorial, and where the player goes after a stage.
public partial class FTEProxy
{
    private const float AfterStage = 0.1f;
    private const float AfterCompletion = 2;

    /// <summary>The steps that the server has heard of in this run of the program.</summary>
    public static HashSet<string> stepIdSet = [];

    /// <summary>Reports a stage as complete; the answer brings the player's record, and the player goes on to the module.</summary>
    public void SendCompleteStage(string stageID, string? module = null) => Ask<FTECompleteVO>(
        "UserService.completeFTE",
        new()
        {
            ["FTEId"] = stageID,
            ["ignoreFakeServer"] = "true",
            ["clan"] = Utils.IntToString(factionID),
        },
        _ => CompleteStageCallBack(stageID, module),
        refused: _ => CompletionFailed(stageID));

    /// <summary>Notes for the operator that the player has come to a step, once a run.</summary>
    public void SendBiStepLog(string stageID, string? stepID)
    {
        bool isKnownToDevice = stageID == FirstStage && ProxyManager.GetProxy<PlayerSettingsProxy>() is { FTEStatus: not 0 };
        if (isKnownToDevice || stepID is null or "0")
            return;
        if (!stepIdSet.Add(stepID) || string.IsNullOrEmpty(ApplicationVO.loginToken))
            return;
        Ask<BaseVO>("BIService.fte", new() { ["fte"] = stageID, ["step"] = stepID, ["ignoreFakeServer"] = "true" }, inBackground: true);
    }

    /// <summary>A link that led into the game had to wait for the tutorial.</summary>
    internal static void FollowDeepLinkLater(float seconds) =>
        FPSDisplay.SetTimeout((int)(seconds * 1000), LoadingScene.DeepLinkAfterAction);

    private void CompleteStageCallBack(string stageID, string? module)
    {
        if (stageID == FirstStage)
        {
            SendNotification(ApplicationFacade.FTE_COMPLIETE_FTE, true);
            LoadMissingHome();
            QuestProxy.Instance?.GetMaps();
        }
        else if (!string.IsNullOrEmpty(module))
        {
            SendNotification(ApplicationFacade.SIDE_BAR_CLICK, module);
        }

        FollowDeepLinkLater(AfterCompletion);
    }

    /// <summary>The stage can run again. Whoever has no home screen yet gets there, and sees the steps that they knew from before.</summary>
    private void CompletionFailed(string stageID)
    {
        Find(stageID)?.Rewind();
        if (stageID == FirstStage)
            LoadMissingHome();
    }

    /// <summary>Whoever was only asked for a clan hasn't been at home yet.</summary>
    private static void LoadMissingHome()
    {
        if (ProxyManager.GetProxy<HomeProxy>() is { loadInfoVO: null } home)
            home.loadInfo(forceload: false);
    }
}
