using System.Collections;

namespace Game.Battle.Forces;

// Combos, card skills and the passive skills that answer them.
public partial class ArmyForce
{
    // Pauses at normal speed.
    private const float ForDotGame = 2;
    private const float AfterRaise = 0.3f;
    private const float BeforeBanner = 1;
    private const float AfterBanner = 1;
    private const float ForFlight = 0.8f;
    private const float LightTime = 0.35f;
    private const float AfterEffect = 1.2f;
    private const float StepAhead = 0.4f;

    public override void ShowSkillList(string type) => StartRoutine(ShowSkills(SkillLists.Of(mRound, type), type == SkillLists.Combo));

    public override void UseSkill(PkSkill skill)
    {
        if (skill.skillDetail?.showList is { } entries)
        {
            foreach (var entry in entries)
            {
                foreach (string squad in entry.targetSquad ?? [])
                    GetArmyByName(squad).PlayAniSkill(skill, entry);
            }

            return;
        }

        foreach (string squad in skill.targetSquad ?? [])
            GetArmyByName(squad).PlayAniSkill(skill);
        if (skill.skillDetail?.extraAttack is { action: true } attack)
            ForceAttack(GetArmyByName(skill.targetSquad?.FirstOrDefault()), attack);
    }

    private IEnumerator ShowSkills(List<PkSkill> skills, bool areCombos)
    {
        var caster = fighter;
        foreach (var skill in skills)
        {
            yield return areCombos ? ShowSquadCombo(skill, caster) : ShowCardSkill(skill, caster);
        }

        if (areCombos)
            OnUseComboListEnd();
        else
            OnShowSkillListEnd();
    }

    private IEnumerator ShowCardSkill(PkSkill skill, Army caster)
    {
        ClearBanners();
        caster.MoveSoldier(skill.card, quick: true);
        if (showSkillinBossFightingHandler != null)
        {
            showSkillinBossFightingHandler();
            yield return Pause(ForDotGame);
            caster.HoldSoldiers();
        }
        else if (Speed == 1)
        {
            yield return Wait.Seconds(AfterRaise);
        }

        ShowClass(skill);
        yield return Pause(BeforeBanner);

        skillPanel.ShowSkill(skill, GetActor(), combo: false);
        SendLights(skill, caster);
        yield return Pause(AfterBanner);
        yield return ShowSkillEffect(skill, caster);
    }

    /// <summary>A combo, or a passive skill, which is shown like one.</summary>
    private IEnumerator ShowSquadCombo(PkSkill skill, Army caster)
    {
        ShowClass(skill);
        yield return Pause(BeforeBanner);

        ClearBanners();
        caster.EnableCombo(skill);
        if (skill.skillDetail?.percentAttack is not { Length: > 0 })
            SendLights(skill, caster);
        yield return Pause(AfterBanner);

        if (skill.comboShouldRemove)
            caster.DisableCombo();
        if (skill.skillDetail?.percentAttack is { Length: > 0 } missile)
        {
            LightTargets(skill);
            caster.PlayAttackAnim(missile, PointsOfTargets(skill));
            yield return Pause(ForFlight);
        }

        yield return ShowSkillEffect(skill, caster);
    }

    private IEnumerator ShowSkillEffect(PkSkill skill, Army caster)
    {
        TakeEffect(skill, caster);
        After((AfterEffect - StepAhead) / Speed, () => MakeWay(skill));
        yield return Pause(AfterEffect);
        yield return ShowPassiveSkills(skill.passiveSkills ?? []);
    }

    // A boss has no way to show its answers.
    private IEnumerator ShowPassiveSkills(List<PkSkill> answers)
    {
        foreach (var answer in answers)
        {
            if ((answer.passiveTeam == GetActor() ? this : opponent) is ArmyForce owner)
                yield return owner.ShowSquadCombo(answer, owner.GetArmyByName(answer.passiveSquad));
        }
    }

    // The last skill's banner or its answer's may still be open where the next one is shown.
    private void ClearBanners()
    {
        CloseBanners();
        (opponent as ArmyForce)?.CloseBanners();
    }

    private void TakeEffect(PkSkill skill, Army caster)
    {
        GetSkillTarget(skill).UseSkill(skill);
        foreach (var feedback in skill.skillFeedback ?? [])
            caster.playAniFeedback(feedback);
    }

    private void ShowClass(PkSkill skill)
    {
        if (mBattle.gvgBattle != null)
            GetInParents<PlayerFightingPanelView>()?.StartClassAnim(skill, opponent);
    }

    /// <summary>The squads of this side that a skill reaches.</summary>
    public Army[] TargetsOf(PkSkill skill)
    {
        var names = skill.skillDetail?.showList?.SelectMany(static entry => entry.targetSquad ?? []) ?? skill.targetSquad ?? [];
        return [.. names.Select(GetArmyByName).Distinct()];
    }

    private List<Vector3> PointsOfTargets(PkSkill skill)
    {
        var receiver = GetSkillTarget(skill);
        return receiver is ArmyForce army ? [.. (skill.targetSquad ?? []).Select(name => army.GetArmyByName(name).Middle)] : [receiver.TargetPoint];
    }

    // Nobody steps into the light before it is sure that they will be struck.
    private void LightTargets(PkSkill skill)
    {
        if (IsOfRound(skill) && GetSkillTarget(skill) == opponent && opponent is ArmyForce struck)
            struck.Face(struck.TargetsOf(skill));
    }

    private void MakeWay(PkSkill done)
    {
        if (!IsOfRound(done))
            return;

        if (IsLastBeforeBlow(done))
            opponent.Brace();
        else if (opponent is ArmyForce struck)
            struck.FallIn();
    }

    // Else it answers another skill.
    private bool IsOfRound(PkSkill skill) =>
        mRound.attackTeam == GetActor() && ((mRound.combos?.Contains(skill) ?? false) || (mRound.skills?.Contains(skill) ?? false));

    // They arrive with the skill's effect.
    private void SendLights(PkSkill skill, Army caster)
    {
        var receiver = GetSkillTarget(skill);
        var targets = receiver is ArmyForce army
            ? army.TargetsOf(skill).Where(squad => squad != caster).Select(static squad => squad.Middle)
            : [receiver.TargetPoint];
        if (targets.Any())
            caster.GetSoldierById(skill.card)?.figure.Strike(targets.First());
        After((AfterBanner - LightTime) / Speed, () =>
        {
            LightTargets(skill);
            caster.SendLights(skill.card, targets, LightTime / Speed);
        });
    }

    /// <summary>A skill of the other side has granted an attack on one of these squads.</summary>
    private void ForceAttack(Army victim, PkRound attack)
    {
        var striker = (opponent as ArmyForce)?.GetArmyByName(mRound.attackSquad);
        striker?.MarkOneSkill(SkillMarks.AttackUp, 1, 0);
        striker?.Attack(victim.Middle);
        victim.Defend(opponent.SparkColor);
        victim.UpdateHP(attack.hurtHP, showsNumber: true);
        if (attack.attackFeedback is { } feedback)
            striker?.playAniFeedback(feedback);
        if (!IsQuiet)
            doDefendHandler?.Invoke();
    }
}
