namespace Game.Battle.Results;

/// <summary>Shows what a battle against a boss has brought, and leads through what follows from it.</summary>
[StartupMediator(36, ApplicationFacade.MODULE_PVE_RESULT)]
public sealed class PvEResultMediator(PvEResult view) : ModuleMediator(nameof(PvEResultMediator), view)
{
    // The boss whose cards lead to the lesson about the vault.
    private const string VaultQuest = "0_1_2";
    private const int VaultBoss = 24;

    // An arena ticket. The lesson about results goes on from one that was dropped.
    private const string TicketItem = "3";

    private PVEInfoVO data = new();
    private bool bShowAppRating;

    private bool IsWon => data.battle is { IsWon: true };

    public override string GetModuleName() => ApplicationFacade.MODULE_PVE_RESULT;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_deck");
        AskForRating();
        view.OnBecomeForeground();
    }

    [Hears(ApplicationFacade.MENU_OPTION_PVE_RESULT_OK)]
    private void Leave()
    {
        if (isActive)
            OnOk();
    }

    [Hears(ApplicationFacade.SHOW_PVE_RESULT)]
    private void Open(PVEInfoVO record)
    {
        data = record;
        Push();
        view.SetContent(record);

        var boss = record.battle?.boss;
        // Already here, for the player may go home from this screen, and is reminded of the bosses that are left.
        if (IsWon && boss != null)
            ProxyManager.GetProxy<BossProxy>()?.RemoveBoss(boss);
        var newCards = record.rewards?.drop?.cardList ?? [];
        bShowAppRating = IsWon && boss?.type == "raid";
        if (!IsWon)
            Cue("fte_command_boss_lose");
        else if (newCards.Count > 0 && boss is { quest: VaultQuest, bossId: VaultBoss })
            Cue("fte_command_battle_result_for_vault");

        // With new cards the rating waits until they have been shown and this screen is on top again.
        if (newCards.Count > 0)
            SendNotification(ApplicationFacade.MODULE_GET_NEW_CARD, newCards, ApplicationFacade.MODULE_PVE_RESULT);
        else
            AskForRating();
        Cue("fte_command_battle_result");
    }

    private void Cue(string word) => SendNotification(ApplicationFacade.FTE_COMMAND_MSG, word);

    private void AskForRating()
    {
        if (!bShowAppRating)
            return;

        bShowAppRating = false;
        SendNotification(ApplicationFacade.MODULE_APP_RATING);
    }

    private void OnOk()
    {
        if (data.rewards is { extraCityEvent: { rewards: { } reward } city } rewards)
        {
            MainContainer.ShowCityEventScoreReward(reward, city.score, city.id, view.Object, () =>
            {
                rewards.extraCityEvent = null;
                OnOk();
            });
            return;
        }

        if (PlayerInfoProxy.Instance?.LevelUpEventProcess() == true)
            return;

        if (!TutorialState.IsOver(Lesson.BattleResult) && data.rewards?.drop?.itemList?.GetValueOrDefault(TicketItem) > 0)
        {
            Pop();
            return;
        }

        if (!IsWon && TutorialState.IsFirstStageOver)
        {
            ConfirmationExtension.GetConfirmationVO("common.tip.enhance").SetConfirmCallBack(OnGuideAnswer).ShowConfirmView();
            return;
        }

        Pop();
    }

    private void OnGuideAnswer(bool wantsToEnhance)
    {
        Pop(bShowNext: !wantsToEnhance);
        if (!wantsToEnhance)
            return;

        MainContainer.HideSideBar();
        SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_CARD_ENHANCE);
    }
}
