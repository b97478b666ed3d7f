namespace Game.Quests.AutoExplore;

/// <summary>Sends the party exploring, and keeps how that stands.</summary>
public sealed class QuestAutoExploreProxy() : BaseModuleProxy(ApplicationConstants.MODULE_NAME_QUEST_AUTO_EXPLORE)
{
    private const int Idle = 0;
    private const int Exploring = 1;

    /// <summary>When the party is back, in seconds that go on while the machine sleeps.</summary>
    private long end;

    /// <summary>The area chosen on the screen.</summary>
    public string? AreaId { get; set; }

    /// <summary>The mode that the screen shows.</summary>
    public QuestMode QuestType { get; private set; }

    public AutoExploreVO EntranceVO { get; private set; } = new();

    public bool IsNormalQuest => QuestType != QuestMode.EQM_Nightmare;

    public bool InExploring => EntranceVO.status == Exploring;

    public bool IsExploringFinished => InExploring && SecondsLeft == 0;

    public int SecondsLeft => (int)Math.Max(0, end - Utils.getUnixTime_UTC_NOW());

    public int StaminaPotion => IsNormalQuest ? UseItemConfirmationVO.apItemID : UseItemConfirmationVO.napItemID;

    public int ManaPotion => IsNormalQuest ? UseItemConfirmationVO.bpItemID : UseItemConfirmationVO.nbpItemID;

    public void ReqEnter()
    {
        QuestType = PlayerSettingsProxy.IsNightmareQuest ? QuestMode.EQM_Nightmare : QuestMode.EQM_Normal;
        Ask<AutoExploreVO>("QuestService.enterAuto", [], Take);
    }

    /// <summary>The plans with their prices in the chosen area; none for an area that isn't known.</summary>
    public List<ExplorePlanVO> GetPlanVOs()
    {
        if (EntranceVO.maps?.Find(map => map.id == AreaId) is not { } area || PlayerInfoProxy.GetPlayerInfo() is not { } player)
            return [];
        EntranceVO.plans?.ForEach(
            plan => plan.NeedsAP = plan.CalculateNeedsAp(area.moveCost, player.GetAPRecoverSpeedFromQuestMode(QuestType), player.maxAP));
        return EntranceVO.plans ?? [];
    }

    public void ReqStartExplore(ExplorePlanVO plan)
    {
        if (!ItemProxy.IsItemEnough(StaminaPotion, plan.NeedsAP))
            return;
        if (ItemProxy.IsItemEnough(ManaPotion, plan.maxBP, showBuy: false))
            StartExplore(plan);
        else
            ConfirmationExtension.GetConfirmationVO("AutomatischDetecteren.Tips.9").SetOkClickHandler(() => StartExplore(plan)).ShowConfirmView();
    }

    public void ReqUpdateInfo()
    {
        if (!InExploring)
            return;
        Ask<AutoExploreVO>("QuestService.updateAuto", [], reply =>
        {
            (reply.status, reply.deck) = (Exploring, EntranceVO.deck);
            Take(reply);
        });
    }

    public void ReqGetRewards()
    {
        if (RequireExploring())
        {
            Ask<RewardPreviewVO>(
                "QuestService.getAutoRewards", [],
                reply => SendNotification(ApplicationConstants.QUEST_AUTO_EXPLORE_REWARDS_PREVIEW, reply.rewards ?? []));
        }
    }

    public void ReqStop()
    {
        if (IsExploringFinished)
            RealStop();
        else if (RequireExploring())
            ConfirmationExtension.GetConfirmationVO("AutomatischDetecteren.Tips.6").SetOkClickHandler(RealStop).ShowConfirmView();
    }

    public void Switch()
    {
        QuestType = IsNormalQuest ? QuestMode.EQM_Nightmare : QuestMode.EQM_Normal;
        Back();
    }

    /// <summary>Shows the stored state again.</summary>
    public void Back() => SendNotification(ApplicationConstants.QUEST_AUTO_EXPLORE_ENTER, EntranceVO);

    public void ResetEntranceVo()
    {
        EntranceVO.status = Idle;
        Back();
    }

    private void StartExplore(ExplorePlanVO plan) => Ask<AutoExploreVO>(
        "QuestService.startAuto", new() { ["duration"] = Utils.IntToString(plan.duration), ["map"] = AreaId }, Take);

    private void RealStop() => Ask<RewardPreviewVO>("QuestService.stopAuto", [], reply =>
    {
        reply.status = Idle;
        EntranceVO = reply;
        SendNotification(ApplicationConstants.QUEST_AUTO_EXPLORE_REWARDS_SHOW, reply);
    });

    private void Take(AutoExploreVO state)
    {
        (EntranceVO, end) = (state, Utils.getUnixTime_UTC_NOW() + state.finishCountDown);
        Back();
    }

    private bool RequireExploring()
    {
        if (!InExploring)
            ConfirmationExtension.Tell("AutomatischDetecteren.Tips.7");
        return InExploring;
    }
}
