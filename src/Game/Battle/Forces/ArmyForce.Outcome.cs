namespace Game.Battle.Forces;

// What a round does to the squads, without showing it.
public partial class ArmyForce
{
    public override void TakeLastingEffects()
    {
        foreach (int change in mRound.roundHP ?? [])
            fighter.UpdateHP(change, showsNumber: false);
        fighter.lastedAffectClean();
    }

    public override void TakeSkills(List<PkSkill> skills, bool areCombos)
    {
        foreach (var skill in skills)
            TakeSkill(skill, fighter, isCombo: areCombos);
    }

    public override void TakeRevives(string moment)
    {
        foreach (var revive in RevivesOf(moment))
            GetArmyByName(revive.targetSquad?.FirstOrDefault()).ComeBack(revive);
    }

    public override void TakeAttack()
    {
        if (mRound is { action: true, attackFeedback: { } feedback })
            fighter.playAniFeedback(feedback);
        fighter.AttackClearup();
    }

    public override void TakeBlow()
    {
        if (mRound.action)
            fighter.UpdateHP(mRound.hurtHP, showsNumber: false);
        fighter.DefendClearup(mRound.avoidHurt);
    }

    // A passive skill counts as a combo.
    private void TakeSkill(PkSkill skill, Army caster, bool isCombo)
    {
        if (isCombo)
            caster.UseUpCombo(skill);
        TakeEffect(skill, caster);
        foreach (var answer in skill.passiveSkills ?? [])
        {
            if ((answer.passiveTeam == GetActor() ? this : opponent) is ArmyForce owner)
                owner.TakeSkill(answer, owner.GetArmyByName(answer.passiveSquad), isCombo: true);
        }
    }
}
