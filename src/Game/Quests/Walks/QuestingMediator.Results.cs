namespace Game.Quests.Walks;

// The results of a step, in the order in which they are shown. A stage with nothing to show passes on to the next.
public partial class QuestingMediator
{
    private const float ButtonsRest = 0.6f;

    // Getting two of this card begins the lesson on evolving.
    private const int EvolveLessonCard = 2410;

    private void OnViewEvent(string viewEvent)
    {
        switch (viewEvent)
        {
            case WalkEvents.StopWalk:
                ShowDrops();
                break;
            case WalkEvents.EndItemAnim:
                ShowTalk();
                break;
            case WalkEvents.CloseNpcDialog when moveData?.drop?.talk?.battleId is { Length: > 0 } battleId:
                Fight(battleId, QuestingState.teamBattle);
                break;
            case WalkEvents.CloseNpcDialog:
                ShowNewCards();
                break;
            case WalkEvents.EndBossAppear when appearBoss is { } boss:
                appearBoss = null;
                Fight(boss);
                break;
            case WalkEvents.EndBossAppear:
                ShowCityEventReward();
                break;
            case WalkEvents.EndStageComplete:
                MainContainer.DisableTouch(false, owner: view);
                QuestProxy.Instance?.GetMaps();
                break;
            case WalkEvents.OnFadeOutEnd:
                state = QuestingState.readyExplore;
                MainContainer.DisableTouch(false, owner: view);
                QuestProxy.Instance?.EnterQuest(enterData?.nextId, GetCurQuestType(), notEntered: () => view.FadeInMap(enterData?.res));
                break;
        }
    }

    private void ShowDrops()
    {
        state = QuestingState.dropItem;
        if (moveData != null)
            view.ShowProgress(moveData.progress);
        view.PlayItemAnim();
    }

    private void ShowTalk()
    {
        state = QuestingState.npcDialog;
        MainContainer.DisableTouch(false, owner: view);
        if (moveData?.drop?.talk is { } talk)
        {
            view.ShowNpcDialog(talk);
            if (!TutorialState.IsOver(Lesson.Evolving) && talk.reward?.card?.Count(card => card.id == EvolveLessonCard) >= 2)
                TellTutorial("fte_command_begin_evolve");
        }
        else
        {
            ShowNewCards();
        }

        LoadingScene.canDeeplinkShow = true;
        LoadingScene.DeepLinkAfterAction();
    }

    private void ShowNewCards()
    {
        state = QuestingState.cardAnim;
        if (moveData?.drop?.cardList is { Count: > 0 } cards)
            SendNotification(ApplicationFacade.MODULE_GET_NEW_CARD, cards, ApplicationFacade.MODULE_QUESTING);
        else
            ShowBoss();
    }

    private void ShowBoss()
    {
        state = QuestingState.bossAppear;
        if (moveData != null)
            view.SetQuestCard(moveData.totalReward, moveData.card);
        MainContainer.DisableTouch(false, owner: view);
        appearBoss = moveData?.drop?.bossList?.FirstOrDefault() ?? appearBoss;
        if (appearBoss != null)
            view.ShowBossAppear(appearBoss);
        else
            ShowCityEventReward();
    }

    private void Fight(BossItemVO boss) => Fight(Utils.IntToString(boss.battleId), QuestingState.bossBattle);

    private void Fight(string battleId, QuestingState battle)
    {
        state = battle;
        ProxyManager.GetProxy<VersusProxy>()?.EnterVersusBoss(battleId, "quest");
    }

    private void ShowCityEventReward()
    {
        state = QuestingState.cityEventReward;
        if (!view.UpdateCityEventStatistic())
            ShowLevelUp();
    }

    [Hears(ApplicationFacade.REWARD_DIALOG_CLOSED)]
    private void GoOnAfterReward(int dialog)
    {
        // The result of a fight closes this dialog too. Opened again from here, it would keep the result from going on.
        if (dialog != ScoreRewardDialog || state != QuestingState.cityEventReward)
            return;
        view.UpdateCityEventStatistic();
        ShowLevelUp();
    }

    private void ShowLevelUp()
    {
        state = QuestingState.levelUP;

        // Only a screen that lies above this one will hand back to it.
        if (PlayerInfoProxy.Instance?.LevelUpEventProcess() == true && !isPeek)
            ChangeMenu();
        else
            ShowStageComplete();
    }

    private void ShowStageComplete()
    {
        state = QuestingState.stageComplete;
        if (!completeFlag)
        {
            EndStep();
            return;
        }

        completeFlag = false;
        MainContainer.DisableTouch(true, owner: view);
        view.PlayStageComplete();
    }

    private void EndStep()
    {
        state = QuestingState.readyExplore;
        openStep?.IsLate = true;
        ShowMenu();
        EnableWalking(false);
        view.CallLater(() => EnableWalking(true), ButtonsRest);

        if (isDataDirty)
        {
            EnterAgain();
        }
        else
        {
            if (PlayerInfoProxy.GetPlayerInfo()?.maxSquad is (2 or 3) and int squads)
                TellTutorial("fte_command_squad_" + Utils.IntToString(squads));
            TellTutorial("fte_command_quest_step_end");
        }

        TellTutorial("fte_command_quest_move_end");
        moveData = null;
    }

    private void EnableWalking(bool isEnabled)
    {
        if (!isActive)
            return;
        MainContainer.EnableSideButtonByTag("normal", isEnabled);
        MainContainer.EnableSideButtonByTag("next", isEnabled);
    }
}
