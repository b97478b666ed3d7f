using System.Collections;

namespace Game.GuildWar.Walks;

/// <summary>Walks a rival's building step by step: feats, then perhaps a defender, and at the end the conquest.</summary>
[StartupMediator(132, ApplicationFacade.MODULE_GVG_QUEST)]
public class GVGQuestingMediator(GVGQuestingView view) : GameModuleMediator(nameof(GVGQuestingMediator), view)
{
    private const string Menu = "gvg_questing";
    private const string WalkButton = "normal";
    private const float ButtonsRest = 0.6f;

    private GvGQuestEnterVO enterData = new();

    /// <summary>The reply of the step that is being shown.</summary>
    private GvGQuestMoveVO? moveData;

    private int materials;
    private int feat;

    /// <summary>A defender or the conquest is still to come of a step that is paid, so the next one costs nothing.</summary>
    private bool isNextStepFree;

    // The step that was asked for last, and the newest one whose counters were taken.
    private int lastTicket;
    private int countedTicket;

    public GvGQuestingState state { get; private set; }

    public override string GetModuleName() => ApplicationFacade.MODULE_GVG_QUEST;

    public override void OnRegister() => view.onViewEvent += OnViewEvent;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.HideSideBar();
        MainContainer.SetBackground();
        view.StartRoutine(Resume());
        AssetPool.Instance.Release(AssetPoolId.CARD_640);
        SendNotification(ApplicationFacade.NOTIFICATION_GET_INTERSTITIAL_ADS);
    }

    public override void OnModuleSwitchedOut()
    {
        MainContainer.SetCameraBackGround(Color.Black);
        if (state is not (GvGQuestingState.moving or GvGQuestingState.dropItem or GvGQuestingState.bossAppear))
            return;

        // The step's animations end with the view, and with them all that would have undone its locks.
        (state, moveData) = (GvGQuestingState.readyExplore, null);
        LoadingScene.canDeeplinkShow = true;
        ShowCounters();
    }

    public override void OnModuleReturned(string lastModuleName)
    {
        if (lastModuleName == ApplicationFacade.MODULE_GVG_NEW_BATTLE_RESULT)
            view.RefreshFeat(feat);
    }

    [Hears(ApplicationFacade.GVG_QUEST_ENTER)]
    private void Enter(GVGQuestInfo quest)
    {
        (enterData, moveData, state, countedTicket) = (quest.mEnterVo, null, GvGQuestingState.readyExplore, lastTicket);
        if (!isActive)
            Push();
        (materials, feat, isNextStepFree) = (enterData.material, enterData.gotFeat, false);
        view.SetContent(enterData, quest.mBuildVo);
        view.FadeInMap(quest.mBuildVo.questRes);
    }

    private IEnumerator Resume()
    {
        yield return null;
        ToolBarPanelHelper.SetToolBarPanel(Menu);
        SoundHelper.PlayBG(SoundName.BG_GVG_BATTLEGROUND);
        if (state == GvGQuestingState.stageComplete)
            EndOneStep();
        else if (state == GvGQuestingState.bossBattle)
            EndBattleBoss();
    }

    [Hears(ApplicationFacade.GVG_QUEST_BEGIN_WALK)]
    private void Walk()
    {
        if (state != GvGQuestingState.readyExplore)
            return;
        if (materials >= enterData.costMaterial || isNextStepFree)
            SetOut();
        else if (enterData.curMaterialsBuyCount < enterData.maxMaterialsBuyCount)
            inforProxy?.PreUseGVGMaterial();
        else
            ConfirmationExtension.Tell("gvg2.notice.buyRecoverLimit", Utils.IntToString(enterData.maxMaterialsBuyCount));
    }

    private void SetOut()
    {
        state = GvGQuestingState.moving;
        view.Walk();
        MainContainer.HideSideBar(bHideBuyMore: false);
        MainContainer.DisableTouch(true, owner: view);
        LoadingScene.canDeeplinkShow = false;
        GVGQuestProxy.Instance?.Move(Utils.IntToString(enterData.buildId), ++lastTicket);
    }

    /// <summary>A reply whose step has ended only moves the counters; the server tells of its defender or conquest again.</summary>
    [Hears(ApplicationFacade.GVG_QUEST_MOVE_REPLY)]
    private void Take(GvGQuestMoveVO step)
    {
        if (step.ticket <= countedTicket)
            return;
        (countedTicket, materials, feat) = (step.ticket, step.userGuildInfo.gvgMaterials, step.userGuildInfo.gvgGotFeat);
        isNextStepFree = step.bIndex != GvGQuestMoveVO.NoBoss || step.isFinal == 1;
        if (step.ticket != lastTicket || state != GvGQuestingState.moving)
        {
            ShowCounters();
            return;
        }

        moveData = step;
        view.SetContent(step);
    }

    [Hears(ApplicationFacade.MODULE_GVG_QUEST_BACK)]
    private void GoBack()
    {
        if (isPeek)
            Pop();
    }

    [Hears(ApplicationFacade.USE_ITEM_COMPLETE)]
    private void AskForMaterials()
    {
        if (!isPeek)
            return;
        GVGQuestProxy.Instance?.RequestMaterial();
        enterData.curMaterialsBuyCount++;
    }

    [Hears(ApplicationFacade.GVG_BATTLE_MATERIAL_UPDATE)]
    private void TakeMaterials(int count)
    {
        materials = count;
        view.RefreshMaterial(count);
    }

    [Hears(ApplicationFacade.GVG_BATTLE_FEAT_UPDATE)]
    private void TakeFeat(int earned) => (feat, isNextStepFree) = (feat + earned, false);

    [Hears(NewGvGProxy.VERSUS_FAILED)]
    private void LeaveDefender()
    {
        if (isActive)
            EndOneStep();
    }

    private void ShowCounters()
    {
        view.RefreshMaterial(materials);
        view.RefreshFeat(feat);
    }

    private void OnViewEvent(string viewEvent)
    {
        switch (viewEvent)
        {
            case WalkEvents.StopWalk:
                ShowDrop();
                break;
            case WalkEvents.EndItemAnim:
                ShowDefender();
                break;
            case WalkEvents.EndBossAppear:
                state = GvGQuestingState.bossBattle;
                MainContainer.ActiveApBp(false);
                NewGvGProxy.Instance?.GvGEnterVersusPlayer(enterData.buildId, "gvg_quest");
                break;
        }
    }

    private void ShowDrop()
    {
        state = GvGQuestingState.dropItem;
        if (moveData != null)
            view.SetDelayInfo(moveData, enterData.totalStep);
        view.PlayItemAnim();
    }

    private void ShowDefender()
    {
        state = GvGQuestingState.bossAppear;
        MainContainer.DisableTouch(false, owner: view);
        LoadingScene.canDeeplinkShow = true;
        if (moveData is { bIndex: not GvGQuestMoveVO.NoBoss })
            view.ShowDefender();
        else
            EndBattleBoss();

        // Last, since a link may lead away from here.
        LoadingScene.DeepLinkAfterAction();
    }

    private void EndBattleBoss()
    {
        if (moveData is not { isFinal: 1 })
        {
            EndOneStep();
            return;
        }

        state = GvGQuestingState.stageComplete;
        SendNotification(
            ApplicationFacade.NOTIFICATION_NEW_GUILD_BATTLE_RESULT_SHOW,
            new NewGVGBattleInfoVO { battle = new BattleInfoVO { winner = BattleSides.Self }, buildingReward = moveData.buildReward, isFinal = 1 });
    }

    private void EndOneStep()
    {
        (state, moveData) = (GvGQuestingState.readyExplore, null);
        ToolBarPanelHelper.SetToolBarPanel(Menu);
        view.StartRoutine(RestButtons());
    }

    private static IEnumerator RestButtons()
    {
        MainContainer.EnableSideButtonByTag(WalkButton, false);
        yield return Wait.Seconds(ButtonsRest);
        MainContainer.EnableSideButtonByTag(WalkButton);
    }
}
