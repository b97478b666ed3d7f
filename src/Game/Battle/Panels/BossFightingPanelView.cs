using System.Collections;

namespace Game.Battle.Panels;

/// <summary>The player's squads against a boss, with the dot game and the counters of the dragon nest.</summary>
[StartupView(28, ApplicationFacade.MODULE_BOSS_FIGHTING)]
public sealed class BossFightingPanelView : BaseFighting
{
    private const float BeforeNextDragon = 1;
    private const float RoomForMultiSkip = 50;

    public DotsController dotsController = null!;
    public CombatTip combatTip = null!;
    public ViewObject go_challenge = null!;
    public Label lb_highCnt = null!;
    public Label lb_vsCnt = null!;

    /// <summary>Skips the rest of a run through the dragon nest.</summary>
    public ViewObject btnMultiSkip = null!;

    private bool showClick;

    /// <summary>The next dragon is due; tells whether the player skips the whole run.</summary>
    public event Action<bool>? DragonBeaten;

    public void SetContent(PVEInfoVO record)
    {
        showClick = record.showClick;
        SetBattleData(record.battle!);
        if (record.showTip)
        {
            combatTip.show();
            combatTip.okayCallback = StartBattle;
        }
        else if (record.showSkillDesc)
        {
            StartRoutine(ExplainSkills());
        }
        else
        {
            StartBattle();
        }
    }

    public override void SetBattleData(BattleInfoVO vo)
    {
        base.SetBattleData(vo);
        combatTip.SetActive(false);

        var run = vo.dragonInfo;
        go_challenge.Active = run != null;
        btnMultiSkip.Active = run != null;
        btnSkip.LocalPosition = btnSkip.LocalPosition with { Y = run == null ? 0 : RoomForMultiSkip };
        lb_highCnt.Text = run == null ? "" : Counter("dragonnest.window.05", run.highCnt);
        lb_vsCnt.Text = run == null ? "" : Counter("dragonnest.window.08", run.vsCnt);
    }

    public override void OnSkip()
    {
        base.OnSkip();
        EndOffers();
    }

    public override string GetFightingType() => "PVE";

    protected override void Created()
    {
        base.Created();
        eventHandler = OnBattleMessage;
    }

    protected override IEnumerator _OnVictory() => data.dragonInfo == null ? base._OnVictory() : BeatDragon();

    private static string Counter(string key, int count) => $"{DataStr.getString(key)}:{Utils.IntToString(count)}";

    // Waits for the dialog and not for its answer, which never comes when another question takes its place.
    private IEnumerator ExplainSkills()
    {
        ConfirmationExtension.Tell("fte.skilldec");
        var dialog = MainContainer.GetModuleObjectByName(ApplicationFacade.MODULE_CONFIRM_DIALOG);
        yield return Wait.Until(() => dialog is not { Active: true });

        StartBattle();
    }

    private void StartBattle()
    {
        Play();
        if (showClick)
            dotsController.initForOneBattle();
        host.showSkillinBossFightingHandler = showClick ? dotsController.initForOnClick : null;
    }

    private IEnumerator BeatDragon()
    {
        guest.OnDefeated();
        yield return Wait.Seconds(BeforeNextDragon);

        StopPlayback();
        DragonBeaten?.Invoke(mSkipFlag == SkipType.Multi);
    }

    private void OnMultiSkip()
    {
        Skip(SkipType.Multi);
        EndOffers();
    }

    // A hurried round leaves no time to tap another dot.
    private void EndOffers()
    {
        btnMultiSkip.Active = false;
        host.showSkillinBossFightingHandler = null;
    }

    private void OnBattleMessage(string message)
    {
        if (message == DefeatedMessage)
            btnMultiSkip.Active = false;
    }
}
