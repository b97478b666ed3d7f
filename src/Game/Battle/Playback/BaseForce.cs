using System.Collections;

namespace Game.Battle.Playback;

/// <summary>
/// One side of a battle on screen. The driver asks it to show each step of a round and waits, so each step has to raise
/// exactly one end event: with none the battle stops, with two it skips a step. The clean-ups raise none. A force that has
/// nothing to show for a step ends it after a moment.
/// </summary>
public class BaseForce : Component
{
    private const float EmptyStep = 0.03f;

    [SetByCode] public PkRound mRound = null!;
    [SetByCode] public BattleInfoVO mBattle = null!;
    [SetByCode] public BaseForce opponent = null!;

    /// <summary>Called when a card of this side begins a skill, while the dot game runs.</summary>
    [SetByCode, NotCopied] public Action? showSkillinBossFightingHandler;

    /// <summary>Called when a squad of this side is hit.</summary>
    [SetByCode, NotCopied] public Action? doDefendHandler;

    /// <summary>Hears how hard each blow is that somebody on this side takes.</summary>
    [SetByCode, NotCopied] public Action<Weight>? Struck;

    public event EventHandler<SimpleEventArgs>? activeComboListEndHandler;
    public event EventHandler<SimpleEventArgs>? defendEndrHandler;
    public event EventHandler<SimpleEventArgs>? attackEndHandler;
    public event EventHandler<SimpleEventArgs>? embattleEndHandler;
    public event EventHandler<SimpleEventArgs>? retreatEndHandler;
    public event EventHandler<SimpleEventArgs>? useComboListEndHandler;
    public event EventHandler<SimpleEventArgs>? reviveEndHandler;
    public event EventHandler<SimpleEventArgs>? lastedAffectEndHandler;
    public event EventHandler<SimpleEventArgs>? prepareEndHandler;
    public event EventHandler<SimpleEventArgs>? showSkillListEndHandler;
    public event EventHandler<SimpleEventArgs>? showOneSkillEndHandler;
    public event EventHandler<SimpleEventArgs>? useSkillEndHandler;

    /// <summary>The point of the world at which the other side aims its attack in this round.</summary>
    public virtual Vector3 TargetPoint => Position;

    /// <summary>The colour of the sparks that this side's blows throw.</summary>
    public virtual Color SparkColor => ClanSparks.Of(clan: 0);

    /// <summary>While set, changes are applied without effects, numbers and sounds.</summary>
    [SetByCode]
    public virtual bool IsQuiet { get; set; }

    /// <summary>The player has skipped the battle, so its last round is shown as fast as can be.</summary>
    [SetByCode, NotCopied]
    public virtual bool IsHurried { get; set; }

    /// <summary>What the squads' pauses are divided by.</summary>
    public int Speed => IsHurried ? FightingContext.Fastest : FightingContext.Instance.PvpSpeed;

    /// <summary>Begins a battle. Whatever still runs from the last one ends.</summary>
    public virtual void SetContent(BattleInfoVO vo)
    {
        StopRoutines();
        IsHurried = false;
        mBattle = vo;
    }

    public virtual void Prepare(PkRound round) => mRound = round;

    /// <summary>The round's blow comes next, and this side takes it.</summary>
    public virtual void Brace() { }

    /// <summary>The name of this side in the record.</summary>
    public virtual string GetActor() => BattleSides.Boss;

    public virtual void ActiveComboList() => EndSoon(OnActiveComboListEnd);

    public virtual void UpdateHP(long hurtHP, bool bAni) { }

    /// <summary>The acting squad steps forward.</summary>
    public virtual void Embattle() => EndSoon(OnEmbattleEnd);

    public virtual void Retreat() => EndSoon(OnRetreatEnd);

    public virtual void Attack(BaseForce defender) => EndSoon(OnAttackEnd);

    public virtual void Defend() => EndSoon(OnDefendEnd);

    public virtual void Revive() => EndSoon(OnReviveEnd);

    /// <summary>Shows the round's revives of one moment.</summary>
    public virtual void ReviveByType(string type) => EndSoon(OnReviveEnd);

    public virtual void UseComboList() => EndSoon(OnUseComboListEnd);

    /// <param name="type">One of <see cref="SkillLists"/>.</param>
    public virtual void ShowSkillList(string type) => EndSoon(OnShowSkillListEnd);

    /// <summary>A skill reaches this side. Nobody waits for it.</summary>
    public virtual void UseSkill(PkSkill skill) => EndSoon(OnUseSkillEnd);

    public virtual void checkLastedAffect() => EndSoon(OnLastedEffectEnd);

    public virtual void OnLastedEffectEnd() => Raise(lastedAffectEndHandler);

    public virtual void OnPrepareEnd() => Raise(prepareEndHandler);

    public virtual void OnActiveComboListEnd() => Raise(activeComboListEndHandler);

    public virtual void OnUseComboListEnd() => Raise(useComboListEndHandler);

    public virtual void OnEmbattleEnd() => Raise(embattleEndHandler);

    public virtual void OnRetreatEnd() => Raise(retreatEndHandler);

    public virtual void OnAttackEnd() => Raise(attackEndHandler);

    public virtual void OnDefendEnd() => Raise(defendEndrHandler);

    public virtual void OnReviveEnd() => Raise(reviveEndHandler);

    public virtual void OnUseSkillEnd() => Raise(useSkillEndHandler);

    public virtual void OnShowSkillListEnd() => Raise(showSkillListEndHandler);

    public virtual void OnShowOneSkillEnd(PkSkill skill) => Raise(showOneSkillEndHandler, skill);

    /// <summary>This side has lost against the player.</summary>
    public virtual void OnDefeated() { }

    public virtual void DoAttackClean() { }

    public virtual void DoDefendClean() { }

    // What a round does, applied at once: the same as the steps above without their time.

    public virtual void TakeLastingEffects() { }

    /// <param name="skills">Combos or card skills of this side.</param>
    public virtual void TakeSkills(List<PkSkill> skills, bool areCombos) { }

    public virtual void TakeRevives(string moment) { }

    /// <summary>This side's attack and its end.</summary>
    public virtual void TakeAttack() { }

    public virtual void TakeBlow() { }

    /// <summary>The side that a skill reaches.</summary>
    public BaseForce GetSkillTarget(PkSkill skill) => skill.targetTeam == GetActor() ? this : opponent;

    /// <summary>Calls later, unless the battle has left the screen or another one has begun by then.</summary>
    public void After(float seconds, Action action) => StartRoutine(CallAfter(seconds, action));

    /// <summary>Nothing but the round's blow follows this skill; with none, nothing but the blow happens in the round.</summary>
    protected bool IsLastBeforeBlow(PkSkill? skill) => mRound.action && skill == (mRound.skills?.LastOrDefault() ?? mRound.combos?.LastOrDefault());

    private static IEnumerator CallAfter(float seconds, Action action)
    {
        yield return Wait.Seconds(seconds);
        action();
    }

    private void EndSoon(Action end) => After(EmptyStep, end);

    private void Raise(EventHandler<SimpleEventArgs>? listeners, object? value = null) => listeners?.Invoke(this, new SimpleEventArgs(value));
}
