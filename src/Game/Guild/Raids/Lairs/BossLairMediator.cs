namespace Game.Guild.Raids.Lairs;

/// <summary>Leads through the fights of a <see cref="BossLairView"/>. The mode says how its requests are sent.</summary>
public abstract class BossLairMediator : GameModuleMediator
{
    private readonly BossLairView lair;
    private ChildBossVO? childBossData;

    /// <summary>From the reply until the player has left the fight's result.</summary>
    private bool isFighting;

    protected BossLairMediator(string name, BossLairView view)
        : base(name, view)
    {
        lair = view;
        view.actionHandler = this;
        view.pkEndHandler += (_, _) => OnBattleEnd();
    }

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        switch (actionName)
        {
            case LairActions.BeginFight when data is ChildBossVO level:
                AskForMana(level);
                break;
            case LairActions.ContinueFight when childBossData != null:
                Fight(childBossData, continueFight: 1, failed: ReEnter);
                break;
            case LairActions.ReEnterBoss:
                ReEnter();
                break;
            case LairActions.QuitBoss:
                Quit();
                break;
            case LairActions.LevelUpProcess:
                inforProxy?.LevelUpEventProcess();
                break;
        }
    }

    protected abstract void Fight(ChildBossVO level, int continueFight, Action? failed);

    /// <summary>Asks for the boss again.</summary>
    protected abstract void ReEnter();

    protected abstract void Quit();

    protected void PlayFight(GuildBossBattle fight)
    {
        isFighting = true;
        // Until the view plays it.
        MainContainer.DisableTouch(true, owner: lair);
        lair.SetBattle(fight);
        SoundHelper.PlayBG(SoundName.BG_GUILD_BOSSBATTLE);
    }

    /// <summary>The boss could not be shown anew, and after a fight nothing else would let the player go.</summary>
    protected void Strand() => lair.isLeaving = false;

    [Hears(ApplicationFacade.KEEP_WORK)]
    private void KeepOutcome()
    {
        if (isActive && isFighting && !lair.showResult.Object.Active && lair.battleData?.battle is { } fight)
            LeftFight.Keep(fight.IsWon);
    }

    [Hears(ApplicationFacade.RESTART_GAME)]
    private void StopFight() => lair.OnFatalError();

    private void AskForMana(ChildBossVO level)
    {
        var player = PlayerInfoProxy.GetPlayerInfo()!;
        if (RecoveringPoints.ManaOf(player, QuestMode.EQM_Normal).Points >= level.ManaFor(player.totalCost))
            Begin(isPaid: true);
        else if (player.maxBP < player.totalCost)
            ConfirmationExtension.Tell("deck.saveTip.exceed");
        else
            ABP.OfferRefill(isAP: false, level.ManaFor(player.totalCost), QuestMode.EQM_Normal, Begin);

        void Begin(bool isPaid)
        {
            if (!isPaid)
                return;
            Fight(level, continueFight: 0, failed: null);
            childBossData = level;
        }
    }

    private void OnBattleEnd()
    {
        isFighting = false;
        if (lair.battleData!.battle!.IsWon)
            lair.OpenDropBox();
        else
            lair.ShowDefeatedResult(lair.battleData);
    }
}
