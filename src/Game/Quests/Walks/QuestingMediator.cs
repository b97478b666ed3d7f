using System.Collections;

namespace Game.Quests.Walks;

/// <summary>Walks a quest: enters it, takes its steps, and goes on to the next.</summary>
[StartupMediator(6, ApplicationFacade.MODULE_QUESTING)]
public sealed partial class QuestingMediator(QuestingView view) : ModuleMediator(NAME, view)
{
    public const string NAME = "QuestingMediator";

    private const string Menu = "questing";
    private const int AreaListDelayMs = 350;

    /// <summary>The body of "reward_dialog_closed" for the reward of a city event's grade.</summary>
    private const int ScoreRewardDialog = 0;

    /// <summary>After the last normal quest, here and on other servers, the choice of modes is offered once more.</summary>
    private static readonly string[] LastNormalQuests = ["0_7_5", "1_9_25"];

    /// <summary>The quests that were seen unfinished, by player: only their end is celebrated. It outlives restarts.</summary>
    private static readonly HashSet<(string? Player, string? Quest)> unCompletedArea = [];

    private QuestEnterVO? enterData;

    /// <summary>The step whose results are being shown.</summary>
    private QuestMoveVO? moveData;

    /// <summary>The step whose request is out. It stays open until its answer or its failure comes, however late.</summary>
    private OpenStep? openStep;

    /// <summary>Something has happened that the walk doesn't know of, so the quest is entered again at the end of the step.</summary>
    private bool isDataDirty;

    private BossItemVO? appearBoss;

    /// <summary>The whole map was finished; the banner and the world map are to follow.</summary>
    private bool completeFlag;

    public static QuestingMediator? Instance => ApplicationFacade.Instance.RetrieveMediator(NAME) as QuestingMediator;

    public QuestingState state { get; private set; }

    private bool CanSetOut => enterData != null && state != QuestingState.fadingOut && openStep == null;

    public override string GetModuleName() => ApplicationFacade.MODULE_QUESTING;

    public QuestType GetCurQuestType() => enterData?.questType ?? QuestType.normal;

    /// <summary>A boss of the list is fought over the walk. That may change its score and open its way.</summary>
    public void SetDirty() => isDataDirty = true;

    public override void OnRegister() => view.onViewEvent += OnViewEvent;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.HideSideBar();
        MainContainer.SetBackground();
        view.StartRoutine(Resume());
        AssetPool.Instance.Release(AssetPoolId.CARD_640);
        SendNotification(ApplicationFacade.NOTIFICATION_GET_INTERSTITIAL_ADS);
    }

    public override void OnModuleSwitchedOut() => MainContainer.SetCameraBackGround(Color.Black);

    [Hears(ApplicationFacade.ENTER_QUEST)]
    private void Enter(QuestEnterVO quest)
    {
        if (quest.logicCode is ELogicCode.CITY_EVENT_END_ERROR or ELogicCode.CITY_EVENT_HIDE_ERROR)
        {
            CityEventCityDetailsView.ShowTimeOutAlert(hideTimeOut: true, bIsInMapArea: false);
            return;
        }

        (enterData, moveData, openStep, isDataDirty) = (quest, null, null, false);
        if (quest.QuestSoundName != "")
            SoundHelper.PlayBG(quest.QuestSoundName);
        if (quest is { progress: 100, canAdvance: true, isMapFinal: true } && LastNormalQuests.Any(last => quest.id?.Contains(last) == true))
            PlayerSettingsProxy.QuestModeSelectState = QuestDestinations.ModeChoiceDue;
        if (quest.questType == QuestType.boss)
        {
            EnterLair(quest);
            return;
        }

        state = QuestingState.readyExplore;
        if (!isActive)
            Push();
        view.SetContent(quest);
        view.FadeInMap(quest.res);
        FetchAhead(quest.nextRes);

        if (quest.progress < 100 || !quest.canAdvance)
            unCompletedArea.Add((ApplicationVO.playerId, quest.id));
        NoteCompletion(quest);
        appearBoss = quest.limitedBoss?.FirstOrDefault();
        ChangeMenu();
        if (completeFlag)
            ShowCityEventReward();
        TellTutorial("fte_command_questing");
    }

    /// <summary>A lair has no road: its boss is fought at once, and an empty one is passed by.</summary>
    private void EnterLair(QuestEnterVO quest)
    {
        if (quest.limitedBoss is [var boss, ..])
            Fight(boss);
        else if (quest.hasNext)
            QuestProxy.Instance?.EnterQuest(quest.nextId, QuestType.normal);
        view.FadeInEnd();
    }

    private static void FetchAhead(string? res)
    {
        if (string.IsNullOrEmpty(res))
            return;
        var bundle = new OTABundleVO { url = OTA_Texture.GetQuestResURL(res), version = GDSProxy.Instance.GetOTAResVersion(res, OTAResType.Quest) };
        OTAResourceManager.Instance().BeginDownloadAndCache([bundle], null, false);
    }

    private void NoteCompletion(QuestEnterVO quest)
    {
        if (quest is not { progress: 100, canAdvance: true } || !unCompletedArea.Remove((ApplicationVO.playerId, quest.id)))
            return;
        completeFlag |= quest.isMapFinal;
        SendNotification(ApplicationFacade.SECRETARY_EVENT_MSG, "quest:" + quest.id);
    }

    [Hears(ApplicationFacade.QUEST_BEGIN_WALK)]
    private void BeginStep()
    {
        if (openStep is { IsLate: true })
        {
            EnterAgain();
            return;
        }

        if (!CanSetOut || enterData is not { } quest || PlayerInfoProxy.Instance?.PreUseAP(quest.costAP) != true)
            return;
        var step = openStep = new OpenStep();
        view.PlayAniBgShake();
        MainContainer.HideSideBar(bHideBuyMore: false);
        MainContainer.DisableTouch(true, owner: view);
        LoadingScene.canDeeplinkShow = false;
        QuestProxy.Instance?.Move(quest.id, quest.questType, IsOpen, _ => OnStepFailed(mayBeTaken: false), () => OnStepFailed(mayBeTaken: true));

        bool IsOpen() => step == openStep;

        void OnStepFailed(bool mayBeTaken)
        {
            if (IsOpen())
                CloseStep(mayBeTaken);
        }
    }

    [Hears(ApplicationFacade.MODULE_QUEST_NEXT)]
    private void LeaveForNextQuest()
    {
        if (openStep is { IsLate: true })
        {
            EnterAgain();
            return;
        }

        if (!CanSetOut)
            return;
        state = QuestingState.fadingOut;
        MainContainer.DisableTouch(true, owner: view);
        view.FadeOutMap();
    }

    [Hears(ApplicationFacade.MENU_OPTION_QUEST_BATTLE)]
    private void FightKeeper()
    {
        if (enterData?.limitedBoss is [var boss, ..])
            Fight(boss);
    }

    [Hears(ApplicationFacade.MOVE_REPLY)]
    private void OnStepAnswered(QuestMoveVO step)
    {
        if (openStep == null)
            return;
        bool hasStopped = openStep.IsLate;
        CloseStep(mayBeTaken: hasStopped && !isPeek);
        if (step.logicCode is ELogicCode.CITY_EVENT_END_ERROR or ELogicCode.CITY_EVENT_HIDE_ERROR)
        {
            CityEventCityDetailsView.ShowTimeOutAlert(hideTimeOut: true, bIsInMapArea: false);
            return;
        }

        if (hasStopped && !isPeek)
            return;
        moveData = step;
        view.SetContent(step);

        // The menu is built again after each dialog, long after this step is forgotten.
        var quest = enterData!;
        (quest.progress, quest.hasNext, quest.canAdvance, quest.isMapFinal) = (step.progress, step.hasNext, step.canAdvance, step.isMapFinal);
        if (step.limitedBoss is [var boss, ..])
            (quest.limitedBoss, appearBoss) = (step.limitedBoss, boss);
        ChangeMenu();
        NoteCompletion(quest);
        if (!hasStopped)
            return;
        MainContainer.HideSideBar(bHideBuyMore: false);
        MainContainer.DisableTouch(true, owner: view);
        ShowDrops();
    }

    /// <param name="mayBeTaken">The server may have taken the step, and nothing on the screen shows it.</param>
    private void CloseStep(bool mayBeTaken)
    {
        bool hasStopped = openStep is { IsLate: true };
        openStep = null;
        isDataDirty |= mayBeTaken;
        view.StopShake();
        if (hasStopped && isDataDirty && isPeek)
            EnterAgain();
    }

    private void EnterAgain()
    {
        (openStep, isDataDirty) = (null, false);
        QuestProxy.Instance?.EnterQuest(enterData?.id, GetCurQuestType());
    }

    /// <summary>Goes on where the step's results led to another screen.</summary>
    private IEnumerator Resume()
    {
        yield return null;
        ShowMenu();
        switch (state)
        {
            case QuestingState.teamBattle:
                appearBoss = null;
                isDataDirty = true;
                ShowNewCards();
                break;
            case QuestingState.cardAnim:
                ShowBoss();
                break;
            case QuestingState.bossBattle when GetCurQuestType() == QuestType.boss:
                Pop();
                FPSDisplay.SetTimeout(AreaListDelayMs, () => SendNotification(ApplicationFacade.MODULE_QUEST_AREA));
                break;
            case QuestingState.bossBattle:
                isDataDirty = true;
                ShowCityEventReward();
                break;
            // The points of the new level may lie over this screen. It is switched in once more when they are spent.
            case QuestingState.levelUP when isPeek:
                ShowStageComplete();
                break;
            case QuestingState.cityEventReward:
                MainContainer.HideSideBar();
                break;
            case QuestingState.readyExplore when isDataDirty:
                EnterAgain();
                break;
        }
    }

    [Hears(ApplicationFacade.GET_CITY_EVENT_BOSS_LIST)]
    private void OpenCityEventBosses()
    {
        if (enterData != null && view.IsRunning)
            SendNotification(ApplicationFacade.GET_CRT_CITY_EVENT_BOSS_LIST, enterData.id);
    }

    [Hears(ApplicationFacade.WORLD_BOSS_GET_LIST)]
    private void OpenWorldBosses()
    {
        if (enterData != null && view.IsRunning)
            MapEntries.Open(MapEntries.WorldBossesOnWalk, enterData.id?.Split('_')[0]);
    }

    [Hears(ApplicationFacade.MODULE_HOME_FROM_QUESTING)]
    private void LeaveForHome()
    {
        view.bWillExitQuest = true;
        SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_HOME);
    }

    [Hears(ApplicationFacade.MODULE_QUEST_AREA_FROM_QUESTING)]
    private void LeaveForAreas()
    {
        view.bWillExitQuest = true;
        SendNotification(ApplicationFacade.MODULE_QUEST_AREA);
    }

    private void ShowMenu()
    {
        SendNotification(ApplicationFacade.SHOW_SIDE_TOOL_BAR, Menu);
        ChangeMenu();
    }

    private void ChangeMenu()
    {
        if (enterData is not { } quest)
            return;
        ToolBarPanelHelper.ShowButton("next", quest.hasNext);
        ToolBarPanelHelper.ShowButton("next_normal", quest.hasNext);
        ToolBarPanelHelper.ShowButton("boss", !quest.canAdvance);
        ToolBarPanelHelper.ShowButton("normal", quest.canAdvance && !quest.hasNext);
        QuestMenus.ShowBossList(quest.questType, hasBosses: quest.extraCityEventData?.bossList is { Count: > 0 });
    }

    private void TellTutorial(string cue) => SendNotification(ApplicationFacade.FTE_COMMAND_MSG, cue);

    private sealed class OpenStep
    {
        /// <summary>The walk has ended before the answer came. The player may go elsewhere, or see how things stand.</summary>
        public bool IsLate { get; set; }
    }
}
