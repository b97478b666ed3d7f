namespace Game.Battle.Panels;

/// <summary>What the screens that play a battle have in common.</summary>
public abstract class FightingPanelMediator : GameModuleMediator
{
    private readonly BaseFighting battle;

    /// <summary>The player watches the battle again, and has seen its result.</summary>
    private bool isRepeated;

    protected FightingPanelMediator(string name, BaseFighting view)
        : base(name, view)
    {
        battle = view;
        view.pkSaveHandler += static (_, _) => ProxyManager.GetProxy<BattleReplayProxy>()?.GetAll(BattleReplayEditMode.Save);
        view.pkReplayHandler += (_, _) =>
        {
            isRepeated = true;
            OnReplay();
        };
        view.pkEndHandler += (_, _) => OnEnd();
        view.pkSkipHandler += (_, _) => appProxy?.SendCommonBILog("Skip_fighting_" + view.GetFightingType());
    }

    public override void OnModuleSwitchedIn()
    {
        isRepeated = false;
        MainContainer.HideSideBar();
    }

    public override void OnModuleSwitchedOut() => SoundHelper.PlayDefaultBG();

    /// <summary>The player wants to see the battle again.</summary>
    protected abstract void OnReplay();

    /// <summary>The player leaves the result.</summary>
    protected abstract void OnEnd();

    /// <summary>A reply has brought no battle: the player gets back the screen that was there.</summary>
    protected void GiveUp(string? action)
    {
        Log.Warning($"The reply to {action} has no battle to play");
        if (isActive)
            Pop();
        else
            moduleStackProxy?.ShowHiddenTop();
    }

    /// <summary>What can't be kept as a replay has nothing to tell: it is one, or belongs to a dragon run, which always ends with a defeat.</summary>
    [Hears(ApplicationFacade.KEEP_WORK)]
    private void KeepOutcome()
    {
        if (isActive && !isRepeated && battle is { canSave: true, showResult.Object.Active: false } && !TutorialState.AnswersForServer)
            LeftFight.Keep(battle.IsWon);
    }

    [Hears(ApplicationFacade.RESTART_GAME)]
    private void StopBattle() => battle.OnFatalError();
}
