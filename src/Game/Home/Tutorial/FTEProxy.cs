using System.Globalization;

namespace Game.Home.Tutorial;

/// <summary>
/// The tutorial: stages, each a list of steps that start with what the player does and end when they have done what the step
/// shows. The server knows which stages are over; screens ask <see cref="TutorialState"/>.
/// </summary>
[StartupModel(16)]
public sealed partial class FTEProxy : Proxy, IBootModel
{
    public const string NAME = "FTEProxy";

    private const string Configuration = "FTEConfig";
    private const string FirstStage = "0";
    private const string AtHome = "fte_command_chrome";

    /// <summary>The card that leads a new player's party, by clan.</summary>
    private static readonly Dictionary<int, int> Squires = new() { [ClanType.VALMOOR] = 15, [ClanType.ZIDAR] = 52 };

    /// <summary>The tutorial runs. Without it the home screen reports its first stage as complete.</summary>
    public static bool enableFTE = true;

    /// <summary>The player's finished stages below 100, a bit each.</summary>
    public static int currFteFlag;

    /// <summary>The player's finished stages from 100 on, a character each.</summary>
    public static string curFteEx = "";

    /// <summary>The stage that runs; empty for none.</summary>
    public static string curStageID = "";

    /// <summary>The player's clan.</summary>
    public static int factionID = 1;

    public static string playerName = "";

    public FTEConfigVO? configVO;
    public List<FTEStage> stages = [];

    private int _fte_350 = -1;
    private bool hasVariant;

    public FTEProxy() : base(NAME) => InitStage(Configuration);

    /// <summary>The player's variant of the tutorial. The first one counts, and with it the stages come to life.</summary>
    public int FTE_350
    {
        get => _fte_350;
        set
        {
            if (hasVariant)
                return;
            hasVariant = true;
            _fte_350 = value;
            TrimFTEDic();
        }
    }

    public static bool IsInFTEStage() => curStageID != "";

    public static bool IsStageComplete(int stage)
    {
        if (stage < 100)
            return (currFteFlag & (1 << (stage & 31))) != 0;

        int place = stage - 100;
        return place < curFteEx.Length && curFteEx[place] == '1';
    }

    /// <summary>The server hears of the chosen clan at the end of the first stage. Until then its records are behind.</summary>
    public static void AgreeOnClan(PlayerInfo player)
    {
        if (IsStageComplete(0))
        {
            if (player.clan > 0)
                factionID = player.clan;
            return;
        }

        player.clan = factionID;
        // The server changes the first cards with the clan.
        if (player.leaderCard is { } squire && squire.clan != factionID
            && GDSProxy.Instance.gds_GetDeckItemVO(Squires.GetValueOrDefault(factionID)) is { } own)
        {
            own.gid = squire.gid;
            player.leaderCard = own;
            player.hero = own.id;
        }
    }

    /// <summary>Takes in what a new player record says. Stages that are still to come may start from now on.</summary>
    public void UpdateActive(int flag, string? ex)
    {
        currFteFlag = flag;
        curFteEx = ex ?? "";
        if (!enableFTE)
            return;
        foreach (var stage in stages)
            stage.updateActive(IsStageComplete(int.Parse(stage.stageVO.stageID!, CultureInfo.InvariantCulture)));
    }

    /// <summary>Something happened that steps may wait for.</summary>
    public void ProcessFTEMsg(string message)
    {
        // Whoever comes home has left the screen for which a stage waits, or it never opened.
        if (message == AtHome && !FTEMediator.bIsInFTEScreen && Find(curStageID) is { } left && !left.GoesOnWith(message))
            BreakCurrentStage();
        foreach (var stage in stages.Where(static stage => stage.active))
            stage.ProcessFTEMsg(message);
    }

    /// <summary>The player wants to see a finished stage again.</summary>
    public void ReplayFTEMsg(string message)
    {
        foreach (var stage in stages)
            stage.ReplayFTEMsg(message);
    }

    public void FinishStep(string? stepID)
    {
        foreach (var stage in Running())
            stage.FinishStep(stepID);
    }

    public void SkipStep(string? stepID)
    {
        foreach (var stage in Running())
            stage.SkipStep(stepID);
    }

    /// <summary>Asks the screens once more for what the running step points at.</summary>
    public void AskAgain() => stages.Find(static stage => stage.entered)?.AskAgain();

    /// <summary>Ends a stage before its last step, as complete.</summary>
    public void LeaveFTEStage(string stageID)
    {
        var stage = Find(stageID);
        stage?.LeaveStage();
        SendCompleteStage(stageID, stage?.stageVO.gotoModuleWhenFinished);
    }

    /// <summary>Gives up the running stage. It begins anew when its first step is due again.</summary>
    public void BreakCurrentStage()
    {
        if (!IsInFTEStage() || Find(curStageID) is not { } stage)
            return;
        stage.LeaveStage();
        stage.Rewind();
        SendNotification(ApplicationFacade.FTE_END_STEP);
        FollowDeepLinkLater(AfterStage);
    }

    /// <summary>Asks whether the running stage may end here, as complete.</summary>
    public void OfferToSkip()
    {
        if (Find(curStageID) is not { } stage)
            return;
        ConfirmationExtension.GetConfirmationVO("fte.skip").SetConfirmCallBack(yes =>
        {
            if (yes)
                stage.Skip();
        }).ShowConfirmView();
    }

    public bool CheckFteStageAndStep(int stageID, int stepID) =>
        curStageID == Utils.IntToString(stageID) && stages.ElementAtOrDefault(stageID)?.GetCurrentStepID() == Utils.IntToString(stepID);

    void IBootModel.SignedIn(UserVO player) => FTE_350 = player.fte_350;

    // The record that came with the sign-in was too early for the stages.
    void IBootModel.BootFinished(UserVO player) => UpdateActive(currFteFlag, curFteEx);

    /// <summary>A lesson that was running would answer the next boot's requests itself.</summary>
    void IBootModel.GameWillRestart()
    {
        DServerConnection.enableFTEServer = false;
        DServerConnection.fteServerData = null;
        DServerConnection.fteServerData_step = null;
        curStageID = "";
        FTEMediator.bIsInFTEScreen = false;
        FTEContextView.IsFTEHelpMsgShow = false;
    }

    private IEnumerable<FTEStage> Running() => stages.Where(static stage => stage.active || stage.localReplay);

    private FTEStage? Find(string stageID) => stages.Find(stage => stage.stageVO.stageID == stageID);
}
