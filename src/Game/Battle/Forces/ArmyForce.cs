using System.Collections;

namespace Game.Battle.Forces;

/// <summary>The player's side as three squads. It decides which squad shows what, in which order and with which pauses.</summary>
public partial class ArmyForce : BaseForce
{
    private const float SquadSpacing = 320;
    private const float FirstScale = 0.9f;
    private const float maxScale = 1.35f;
    private const float armyWidth = 310;
    private const float mFocusDuration = 0.1f;
    private const float mFocusLostDuration = 0.05f;
    private const float AfterFocus = 0.4f;

    // Pauses at normal speed.
    private const float AfterLastingEffect = 2;
    private const float UntilBlow = 0.15f;
    private const float AfterBlow = 1;
    private const float UntilCleanUp = 0.25f;

    // How far each squad (column) makes room for the one in focus (row), in parts of how much that one grows.
    private static readonly float[,] offsetTB = { { 0.5f, 0.75f, 0.25f }, { -0.25f, 0, 0.25f }, { -0.25f, -0.75f, -0.5f } };

    public Army armyTemplate = null!;

    /// <summary>The banner of card skills.</summary>
    public ArmySkill skillPanel = null!;

    /// <summary>The squad of this side that attacks or defends in the running round.</summary>
    [SetByCode] public Army fighter = null!;

    private readonly List<Army> squads = [];

    // Revives of the running step: ended and begun.
    private int iRevive;
    private int nRevive;

    public IReadOnlyList<Army> armyViews => squads;

    public override Vector3 TargetPoint => fighter.Middle;

    public override Color SparkColor => ClanSparks.Of(fighter.LeaderClan);

    public override bool IsQuiet
    {
        set
        {
            base.IsQuiet = value;
            foreach (var squad in squads)
                squad.IsQuiet = value;
            FallIn(0);
            ShowMasks();
        }
    }

    public override string GetActor() => BattleSides.Self;

    public virtual List<ArmyVO>? GetArmyList() => mBattle.selfSquads;

    public virtual List<List<ArmyComboVO>?>? GetComboList() => mBattle.selfCombos;

    public virtual List<List<PkSkill>?>? GetBuffList() => mBattle.selfBuffs;

    public Army GetArmyByName(string? name) => squads[BattleSides.ParseSquadIndex(name)];

    public override void SetContent(BattleInfoVO vo)
    {
        base.SetContent(vo);
        skillPanel.Collapse();
        foreach (var squad in squads)
        {
            int index = squad.mIndex;
            var army = GetArmyList()?.ElementAtOrDefault(index) ?? new ArmyVO();
            squad.SetActive(army.TakesPart);
            squad.SetContent(army, GetComboList()?.ElementAtOrDefault(index), GetBuffList()?.ElementAtOrDefault(index));
        }

        FetchFigures(vo.rounds?.FirstOrDefault());
    }

    public override void Prepare(PkRound round)
    {
        base.Prepare(round);
        CloseBanners();

        bool isAttacker = round.attackTeam == GetActor();
        fighter = GetArmyByName(isAttacker ? round.attackSquad : round.defendSquad);
        FetchFigures(mBattle.rounds?.SkipWhile(each => each != round).ElementAtOrDefault(1));
    }

    public override void Brace() => Face([fighter]);

    /// <summary>Slides the squads up or down, as between the battles of a series.</summary>
    public void PlayMoveAction(float duration, float fromY, float toY)
    {
        foreach (var squad in squads)
        {
            squad.LocalPosition = squad.LocalPosition with { Y = squad.Object.Active ? fromY : toY };
            if (squad.Object.Active)
                Tween.Move(squad.Object, squad.LocalPosition with { Y = toY }, duration);
        }
    }

    public override void Embattle()
    {
        FocusOn(fighter);
        if (IsLastBeforeBlow(null))
            opponent.Brace();
        After(mFocusDuration + AfterFocus, OnEmbattleEnd);
    }

    public override void Retreat()
    {
        fighter.CloseBanner();
        foreach (var squad in squads)
            MoveSquad(squad, 0, 1, mFocusLostDuration);
        FallIn(mFocusLostDuration);
        ShowMasks();

        After(mFocusLostDuration, OnRetreatEnd);
    }

    public override void checkLastedAffect() => StartRoutine(ShowLastingEffects(fighter, mRound.roundHP ?? []));

    public override void Attack(BaseForce defender)
    {
        fighter.Attack(defender.TargetPoint);
        if (mRound.attackFeedback is { } feedback)
            fighter.playAniFeedback(feedback);

        After(UntilBlow / Speed, () =>
        {
            OnAttackEnd();
            SoundHelper.PlaySFX(SoundName.ON_ATTACK_SLASH);
        });
    }

    public override void DoAttackClean() => After(UntilCleanUp / Speed, fighter.AttackClearup);

    public override void Defend()
    {
        fighter.Defend(opponent.SparkColor);
        fighter.UpdateHP(mRound.hurtHP, showsNumber: true);
        doDefendHandler?.Invoke();
        After(AfterBlow / Speed, OnDefendEnd);
    }

    public override void DoDefendClean()
    {
        (var squad, bool isAvoided) = (fighter, mRound.avoidHurt);
        After(UntilCleanUp / Speed, () =>
        {
            squad.DefendClearup(isAvoided);
            FallIn();
        });
    }

    public override void Revive() => StartRevives(mRound.Revive == null ? [] : [mRound.Revive]);

    public override void ReviveByType(string type) => StartRevives(RevivesOf(type));

    /// <summary>A squad is back. Revives run side by side, and the step ends with the last.</summary>
    public void OnSquadRevived()
    {
        if (++iRevive == nRevive)
            OnReviveEnd();
    }

    protected override void Created()
    {
        for (int index = 0; index < BattleSides.SquadCount; index++)
        {
            var squad = armyTemplate.Copy(Object);
            squad.mIndex = index;
            squad.squadName = squad.Object.Name = BattleSides.ParseSquadName(index);
            squad.Init(this);
            squads.Add(squad);
        }

        LineUp();
    }

    // A battle that leaves the screen may be in the middle of a round.
    protected override void Disabled() => LineUp();

    private static Vector3 PlaceOf(Army squad, float shift) => new(SquadSpacing * (squad.mIndex - 1) + shift, 0, -squad.mIndex);

    private static void MoveSquad(Army squad, float shift, float scale, float seconds)
    {
        Tween.Move(squad.Object, PlaceOf(squad, shift), seconds);
        Tween.Scale(squad.Object, new Vector3(scale, scale, 1), seconds);
    }

    private Wait Pause(float seconds) => Wait.Seconds(seconds / Speed);

    private List<PkSkill> RevivesOf(string moment) => mRound.RoundRevives?.FindAll(revive => revive.skillDetail?.ReviveType == moment) ?? [];

    private void CloseBanners()
    {
        skillPanel.Collapse();
        foreach (var squad in squads)
            squad.CloseBanner();
    }

    private void LineUp()
    {
        foreach (var squad in squads)
        {
            Tween.StopAll(squad.Object);
            squad.LocalPosition = PlaceOf(squad, 0);
            squad.LocalScale = new Vector3(FirstScale, FirstScale, 1);
        }

        FallIn(0);
    }

    /// <summary>Those who will be struck step ahead into the light, and the others make room.</summary>
    public void Face(IReadOnlyCollection<Army> struck)
    {
        if (IsQuiet)
            return;

        foreach (var squad in squads)
            squad.Stand(struck.Contains(squad) ? Stance.Facing : Stance.Aside, mFocusDuration);
    }

    /// <summary>The blow is over, or it was none.</summary>
    public void FallIn()
    {
        if (!IsQuiet)
            FallIn(mFocusDuration);
    }

    private void FallIn(float seconds)
    {
        foreach (var squad in squads)
            squad.Stand(Stance.InLine, seconds);
    }

    // They are as wide as the cards that stand there.
    private void ShowMasks()
    {
        foreach (var squad in squads)
            squad.ShowMask(true);
    }

    /// <summary>A round ahead, so that they are there when their cards cast.</summary>
    private void FetchFigures(PkRound? round)
    {
        if (round?.attackTeam != GetActor())
            return;

        foreach (var skill in round.skills ?? [])
        {
            if (GetArmyByName(round.attackSquad).GetSoldierById(skill.card) is { data: { } card } caster)
                caster.figure.Fetch(card.imgID);
        }
    }

    private void FocusOn(Army focused)
    {
        const float othersScale = (BattleSides.SquadCount - maxScale) / 2;

        foreach (var squad in squads)
        {
            bool isFocused = squad == focused;
            float shift = armyWidth * offsetTB[focused.mIndex, squad.mIndex] * (maxScale - 1);
            MoveSquad(squad, shift, isFocused ? maxScale : othersScale, mFocusDuration);
            squad.Stand(isFocused ? Stance.Acting : Stance.Aside, mFocusDuration);
            squad.ShowMask(!isFocused);
        }
    }

    private IEnumerator ShowLastingEffects(Army squad, List<int> changes)
    {
        foreach (int change in changes)
        {
            squad.playAniLastedAffect(change);
            yield return Pause(AfterLastingEffect);
        }

        squad.lastedAffectClean();
        OnLastedEffectEnd();
    }

    private void StartRevives(List<PkSkill> revives)
    {
        iRevive = 0;
        nRevive = revives.Count;
        if (revives.Count == 0)
            OnReviveEnd();
        else
            ClearBanners();

        foreach (var revive in revives)
            GetArmyByName(revive.targetSquad?.FirstOrDefault()).Revive(revive);
    }
}
