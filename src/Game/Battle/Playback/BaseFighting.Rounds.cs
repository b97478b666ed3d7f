using System.Collections;

namespace Game.Battle.Playback;

// The rounds of the record, each in thirteen steps.
public partial class BaseFighting
{
    private const float BeforeFirstRound = 1.5f;
    private const float BetweenRounds = 0.4f;

    public readonly DevBattleReplayData m_devData = new();

    protected PkRound mRound = null!;
    protected BaseForce attacker = null!;
    protected BaseForce defender = null!;

    private Action[] mStepFuncs = [];
    private int mStep;

    // From the start of playback until the player has left the result.
    private bool owesResult;

    /// <summary>The index of the running round; after the last one, the number of rounds played.</summary>
    public int mRoundIndex { get; private set; }

    public int RoundCount => data?.rounds?.Count ?? 0;

    /// <summary>Starts playback after a moment.</summary>
    /// <param name="_play">Even when a developer has switched automatic play off.</param>
    public void Play(bool _play = false)
    {
        if (!_play && !m_devData.AutoPlay)
            return;

        // Told after this fight, the outcome of one that was left would be taken for this one's.
        LeftFight.Forget();
        bFatalError = false;
        mSkipFlag = SkipType.None;
        mRoundIndex = 0;
        owesResult = true;
        StartRoutine(StartRoundAfter(BeforeFirstRound, isBegin: true));
    }

    /// <param name="isBegin">The first round, else the next.</param>
    /// <param name="_play">Even when a developer has switched automatic play off.</param>
    public void StartOneRound(bool isBegin, bool _play)
    {
        if (!isBegin && !_play && !m_devData.AutoPlay)
            return;

        mRoundIndex = isBegin ? 0 : mRoundIndex + 1;
        if (mRoundIndex >= RoundCount || bFatalError || mSkipFlag != SkipType.None)
        {
            OnRoundsEnd();
            return;
        }

        do_prepare();
        ExecStep(0);
    }

    /// <summary>A force has shown its step.</summary>
    public void OnStepEnd(object? sender = null, SimpleEventArgs? args = null)
    {
        mStep++;
        if (mStep < mStepFuncs.Length)
            ExecStep(mStep);
        else
            StartRoutine(StartRoundAfter(BetweenRounds, isBegin: false));
    }

    public virtual void do_embattle() => attacker.Embattle();

    public virtual void do_checkLastedAffect() => attacker.checkLastedAffect();

    public virtual void do_reviveRoundHP() => Revive(attacker, "roundHP");

    public virtual void do_useCombos() => attacker.ShowSkillList(SkillLists.Combo);

    public virtual void do_reviveCombo() => Revive(defender, "combo");

    public virtual void do_showSkills() => attacker.ShowSkillList(SkillLists.Card);

    public virtual void do_reviveSkill() => Revive(defender, "skill");

    public virtual void do_attack()
    {
        Hush(mRound.action);
        if (mRound.action)
            attacker.Attack(defender);
        else
            OnStepEnd();
    }

    public virtual void do_attackClean()
    {
        attacker.DoAttackClean();
        OnStepEnd();
    }

    public virtual void do_defend()
    {
        if (mRound.action)
            defender.Defend();
        else
            OnStepEnd();
    }

    public virtual void do_defendClean()
    {
        Hush(false);
        defender.DoDefendClean();
        OnStepEnd();
    }

    public virtual void do_reviveDefend() => Revive(defender, "defend");

    public virtual void do_retreat() => attacker.Retreat();

    // A screen that covered the battle has ended its routines, so it can't go on; the player still needs the way out.
    protected override void Enabled()
    {
        Calm();
        if (owesResult)
            StartRoutine(EndInterrupted());
    }

    /// <summary>Nothing more happens until the next <see cref="Play"/>.</summary>
    protected void StopPlayback()
    {
        StopRoutines();
        Calm();
        owesResult = false;
    }

    private Action[] ListSteps() =>
    [
        do_embattle, do_checkLastedAffect, do_reviveRoundHP, do_useCombos, do_reviveCombo, do_showSkills, do_reviveSkill,
        do_attack, do_attackClean, do_defend, do_defendClean, do_reviveDefend, do_retreat,
    ];

    private void Listen(BaseForce force)
    {
        force.embattleEndHandler += OnStepEnd;
        force.attackEndHandler += OnStepEnd;
        force.defendEndrHandler += OnStepEnd;
        force.retreatEndHandler += OnStepEnd;
        force.useComboListEndHandler += OnStepEnd;
        force.reviveEndHandler += OnStepEnd;
        force.showSkillListEndHandler += OnStepEnd;
        force.lastedAffectEndHandler += OnStepEnd;
    }

    private IEnumerator StartRoundAfter(float seconds, bool isBegin)
    {
        yield return Wait.Seconds(seconds);
        StartOneRound(isBegin, _play: false);
    }

    // Waits a frame, because an owner that opens the view for a new battle sets its record only after showing it.
    private IEnumerator EndInterrupted()
    {
        yield return null;
        TakeAllRounds();
        ShowEnd();
    }

    private void do_prepare()
    {
        mStep = 0;
        SetRound(data.rounds![mRoundIndex]);
    }

    private void SetRound(PkRound round)
    {
        mRound = round;
        (attacker, defender) = mRound.attackTeam == BattleSides.Self ? (host, guest) : (guest, host);
        attacker.Prepare(mRound);
        defender.Prepare(mRound);
    }

    private void ExecStep(int step)
    {
        m_devData.CurrentStep = step;
        mStepFuncs[step]();
    }

    private void Revive(BaseForce force, string moment)
    {
        if (mRound.RoundRevives != null)
            force.ReviveByType(moment);
        else
            OnStepEnd();
    }

    private void OnRoundsEnd()
    {
        if (bFatalError)
            return;

        if (mSkipFlag != SkipType.None)
            TakeSkippedRounds();
        ShowEnd();
        if (mSkipFlag != SkipType.None)
            ProxyManager.GetProxy<BIProxy>()?.recordBattleSkipEvent();
    }

    private void ShowEnd() => StartRoutine(data.IsDrawn ? _OnDrawn() : data.IsWon ? _OnVictory() : _OnDefeated());
}
