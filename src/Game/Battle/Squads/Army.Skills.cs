namespace Game.Battle.Squads;

// What a skill does to the squad that it reaches. The order matters: a skill may remove what it has just set.
public partial class Army
{
    /// <param name="detail">The values for this squad; by default the skill's own.</param>
    public void PlayAniSkill(PkSkill skill, PkSkillDetail? detail = null)
    {
        detail ??= skill.skillDetail ?? new PkSkillDetail();
        bool isDodged = skill.IsSkillDodge(squadName, out var dodge);

        if (detail.HP > 0)
            aniArmy.PlayAni_Use_AddHP();
        long health = detail.HP < 0 ? detail.HP + Absorb(detail) : detail.HP;

        if (!isDodged)
            ChangeAttack(skill.skill, detail.ATK);
        if (detail.AvoidHurt > 0)
            Shield(SkillMarks.AvoidHurt);
        Hinder(skill.ParseResistSkillDetail(squadName));
        if (detail.AvoidMagicHurt > 0)
            Shield(SkillMarks.AvoidMagic);
        ChangeSkillChance(detail.TriggerPossibleAdd);
        if (detail.AntiProtect + (dodge?.skillDetail?.AntiProtect ?? 0) > 0)
        {
            MarkOneSkill(SkillMarks.AntiProtect, 1, 0);
            aniArmy.PlayAni_Use_Silence();
        }

        CleanseAll(detail);
        SetBans(detail);
        CleanseSome(detail);
        if (!isDodged && skill.lastSkillDetail is { } lasting)
            KeepLastingEffect(skill, lasting);

        if (detail.HP < 0)
            ShowHurt(skill.skillDetail?.percentAttack);
        UpdateHP(isDodged ? 0 : health, showsNumber: true);
    }

    /// <summary>The health that the shield against skills saves from a hit.</summary>
    private int Absorb(PkSkillDetail hit)
    {
        if (hit.avoidMagicHurtDetail == null)
            return 0;

        var shield = hit.avoidMagicHurtDetail.Find(entry => entry.squad == squadName);
        if (shield is null or { useOut: true })
            ClearSkill(SkillMarks.AvoidMagic, forced: false);
        return shield?.avoidValue ?? 0;
    }

    private void ChangeAttack(int skill, int wanted)
    {
        if (wanted == 0)
            return;

        long change = GetRealCutATK(wanted);
        MarkOneSkill(wanted > 0 ? SkillMarks.AttackUp : SkillMarks.AttackDown, 1, 0);
        AddLastedEffect(new PKSkillLastedDetail { skillSubtype = Utils.IntToString(skill), lastRound = 1, RoundATK = change }, 0);
        UpdateATK(change);
        ShowChange(isForBetter: wanted > 0);
    }

    private void ChangeSkillChance(int change)
    {
        if (change == 0)
            return;

        MarkOneSkill(change > 0 ? SkillMarks.SkillUp : SkillMarks.SkillDown, 1, 0);
        ShowChange(isForBetter: change > 0);
    }

    private void ShowChange(bool isForBetter)
    {
        if (isForBetter)
            aniArmy.PlayAni_Use_Buff();
        else
            aniArmy.PlayAni_Use_Debuff();
    }

    private void Shield(string mark)
    {
        aniArmy.PlayAni_Use_AvoidMagic();
        MarkOneSkill(mark, 1, 0);
    }

    /// <summary>Stun, freeze and silence. A skill shield takes each of them for one of its chances.</summary>
    private void Hinder(PkSkillDetail control)
    {
        var shield = lastedAffectList.Find(static effect => effect.isValid && MarkOf(effect) == SkillMarks.SkillShield);

        // A missile's impact takes the place of the stun's and the silence's own effect.
        bool hasImpact = !string.IsNullOrEmpty(control.percentAttack);
        if (Lands(control.stun, SkillMarks.Stun) && !hasImpact)
            aniArmy.PlayAni_Use_Stun();
        if (Lands(control.freeze, SkillMarks.Freeze))
            aniArmy.PlayAni_Use_Freeze();
        if (Lands(control.silence, SkillMarks.Silence) && !hasImpact)
            aniArmy.PlayAni_Use_Silence();
        if (shield is { isValid: false })
            ClearSkill(SkillMarks.SkillShield, forced: true);

        bool Lands(int strength, string mark)
        {
            if (strength <= 0)
                return false;

            if (shield != null)
                shield.chanceCounter++;
            else
                MarkOneSkill(mark, 1, 0);
            return shield == null;
        }
    }

    private void CleanseAll(PkSkillDetail detail)
    {
        if (detail.Purify > 0)
        {
            CleanupDebuff();
            aniArmy.PlayAni_Use_CutHP();
        }

        if (detail.Dispel > 0)
        {
            CleanupBuff();
            aniArmy.PlayAni_Use_CutHP();
        }
    }

    private void SetBans(PkSkillDetail detail)
    {
        if (detail.Imprecation < 0)
            ClearSkill(SkillMarks.Imprecation, forced: true);
        else
            MarkOneSkill(SkillMarks.Imprecation, 0, detail.Imprecation);

        if (detail.AntiRevive < 0)
            ClearSkill(SkillMarks.AntiRevive, forced: true);
        else
            MarkOneSkill(SkillMarks.AntiRevive, detail.AntiRevive, 0);
    }

    /// <summary>These take off marks only; lasting effects and the attack stay as they are.</summary>
    private void CleanseSome(PkSkillDetail detail)
    {
        Remove(detail.PurifyOne, SkillMarks.Freeze, SkillMarks.Silence);
        Remove(detail.PurifyTwo, SkillMarks.Imprecation, SkillMarks.Divine);
        Remove(detail.PurifyThree, SkillMarks.Stun);
        Remove(detail.PurifyFour, SkillMarks.AntiRevive, SkillMarks.AntiProtect);
        Remove(detail.PurifyFive, SkillMarks.AttackDown, SkillMarks.Curse, SkillMarks.Poisoned, SkillMarks.Bleeding);
        Remove(detail.DispelOne, SkillMarks.SkillShield, SkillMarks.AvoidHurt, SkillMarks.AvoidMagic);
        Remove(detail.DispelTwo, SkillMarks.Rejuvenation);
        Remove(detail.DispelThree, SkillMarks.Enrage);

        void Remove(int strength, params ReadOnlySpan<string> marks)
        {
            if (strength > 0)
                RemoveMarks(marks);
        }
    }

    private void KeepLastingEffect(PkSkill skill, PKSkillLastedDetail lasting)
    {
        lasting.skillSubtype = skill.subType;
        var change = AddLastedEffect(lasting, skill.priority);
        if (MarkOf(lasting) is not { } mark)
            return;

        MarkOneSkill(mark, change.lastRound, 0);
        if (mark is SkillMarks.Enrage or SkillMarks.Curse)
            UpdateATK(change.RoundATK);
    }

    private void ShowHurt(string? missile)
    {
        if (string.IsNullOrEmpty(missile))
            aniArmy.PlayAni_Use_CutHP();
        else if (!IsQuiet)
            aniArmy.ShowSkillEffect(missile);
    }
}
