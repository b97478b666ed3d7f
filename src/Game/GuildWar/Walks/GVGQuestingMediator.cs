using System.Collections;

namespace Game.GuildWar.Walks;

/// <summary>Walks a rival's building step by step: feats, then perhaps a defender, and at the end the conquest.</summary>
[StartupMediator(132, ApplicationFacade.MODULE_GVG_QUEST)]
public sealed class GVGQuestingMediator(GVGQuestingView view) : GameModuleMediator(nameof(GVGQuestingMediator), view)
{
    private const string Menu = "gvg_questing";
    private const string WalkButton = "normal";
    private const float ButtonsRest = 0.6f;

    private readonly WalkStep step = new();

    private GvGQuestEnterVO enterData = new();
    private WalkPurse purse;

    public GvGQuestingState state => step.State;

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
        view.bWillExitQuest = !IsOpen;
        MainContainer.SetCameraBackGround(Color.Black);
        if (!step.IsAnimated)
            return;

        // What would have undone its locks has ended with the view.
        step.End();
        LoadingScene.canDeeplinkShow = true;
        ShowCounters();
    }

    public override void OnModuleReturned(string lastModuleName)
    {
        if (lastModuleName == ApplicationFacade.MODULE_GVG_NEW_BATTLE_RESULT)
            view.RefreshFeat(purse.Feats);
    }

    [Hears(ApplicationFacade.GVG_QUEST_ENTER)]
    private void Enter(GVGQuestInfo quest)
    {
        step.BeginAnew();
        enterData = quest.mEnterVo;
        if (!isActive)
            Push();
        purse = new WalkPurse(enterData.material, enterData.gotFeat, IsNextStepPaid: false);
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
        if (purse.Affords(enterData.costMaterial))
            SetOut();
        else if (enterData.curMaterialsBuyCount < enterData.maxMaterialsBuyCount)
            inforProxy?.PreUseGVGMaterial();
        else
            ConfirmationExtension.Tell("gvg2.notice.buyRecoverLimit", Utils.IntToString(enterData.maxMaterialsBuyCount));
    }

    private void SetOut()
    {
        int ticket = step.Begin();
        view.PlayAniBgShake();
        MainContainer.HideSideBar(bHideBuyMore: false);
        MainContainer.DisableTouch(true, owner: view);
        LoadingScene.canDeeplinkShow = false;
        GVGQuestProxy.Instance?.Move(Utils.IntToString(enterData.buildId), ticket);
    }

    /// <summary>A reply whose step has ended only moves the counters; the server tells of its defender or conquest again.</summary>
    [Hears(ApplicationFacade.GVG_QUEST_MOVE_REPLY)]
    private void Take(GvGQuestMoveVO answer)
    {
        if (!step.IsNews(answer))
            return;
        purse = WalkPurse.After(answer);
        if (step.Take(answer))
            view.SetContent(answer);
        else
            ShowCounters();
    }

    /// <summary>A defeat and a conquest end the walk without showing it again.</summary>
    [Hears(ApplicationFacade.NOTIFICATION_NEW_GUILD_BATTLE_RESULT_SHOW)]
    private void LetGo(NewGVGBattleInfoVO result)
    {
        if (result.isFinal == 1 || result.battle?.IsWon != true)
            view.landscape.Release();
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
        purse = purse with { Supplies = count };
        view.RefreshMaterial(count);
    }

    [Hears(ApplicationFacade.GVG_BATTLE_FEAT_UPDATE)]
    private void TakeFeat(int earned) => purse = purse with { Feats = purse.Feats + earned, IsNextStepPaid = false };

    [Hears(NewGvGProxy.VERSUS_FAILED)]
    private void LeaveDefender()
    {
        if (isActive)
            EndOneStep();
    }

    private void ShowCounters()
    {
        view.RefreshMaterial(purse.Supplies);
        view.RefreshFeat(purse.Feats);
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
                step.GoOn(GvGQuestingState.bossBattle);
                MainContainer.ActiveApBp(false);
                NewGvGProxy.Instance?.GvGEnterVersusPlayer(enterData.buildId, "gvg_quest");
                break;
        }
    }

    private void ShowDrop()
    {
        step.GoOn(GvGQuestingState.dropItem);
        if (step.Answer is { } answer)
            view.SetDelayInfo(answer, enterData.totalStep);
        view.PlayItemAnim();
    }

    private void ShowDefender()
    {
        step.GoOn(GvGQuestingState.bossAppear);
        MainContainer.DisableTouch(false, owner: view);
        LoadingScene.canDeeplinkShow = true;
        if (step.Answer is { bIndex: not GvGQuestMoveVO.NoBoss })
            view.ShowDefender();
        else
            EndBattleBoss();

        // Last, since a link may lead away from here.
        LoadingScene.DeepLinkAfterAction();
    }

    private void EndBattleBoss()
    {
        if (step.Answer is not { isFinal: 1 } last)
        {
            EndOneStep();
            return;
        }

        step.GoOn(GvGQuestingState.stageComplete);
        SendNotification(
            ApplicationFacade.NOTIFICATION_NEW_GUILD_BATTLE_RESULT_SHOW,
            new NewGVGBattleInfoVO { battle = new BattleInfoVO { winner = BattleSides.Self }, buildingReward = last.buildReward, isFinal = 1 });
    }

    private void EndOneStep()
    {
        step.End();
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
