namespace Game.Battle.Squads;

// Marks and lasting effects, and when they run out.
public partial class Army
{
    private readonly List<PKSkillLastedDetail> lastedAffectList = [];

    /// <summary>The names of the marks shown.</summary>
    public IEnumerable<string> Marks => skillTable.items.Select(static icon => icon.mSkillType).OfType<string>();

    /// <summary>Shows a mark on its old icon or on a free one; without either it isn't shown.</summary>
    /// <param name="continuing">Rounds that are counted down.</param>
    /// <param name="fixedCount">A number that stays until the mark is removed.</param>
    public void MarkOneSkill(string name, int continuing, int fixedCount)
    {
        if (continuing < 1 && fixedCount < 1)
            return;

        var icon = skillTable.items.FirstOrDefault(item => item.mSkillType == name)
            ?? skillTable.items.FirstOrDefault(static item => item.mSkillType == null);
        icon?.SetSkillIcon(name, continuing, fixedCount);
        icon?.PlayAni(1);
    }

    /// <param name="forced">Removes the mark at once; else it is counted down.</param>
    public void ClearSkill(string name, bool forced)
    {
        foreach (var icon in skillTable.items)
        {
            if (icon.mSkillType == name)
                icon.ClearSkillIcon(forced);
        }
    }

    public void RemoveMarks(ReadOnlySpan<string> names)
    {
        foreach (string name in names)
            ClearSkill(name, forced: true);
    }

    /// <summary>Keeps a copy of an effect, in place of an older one of its kind if its rule allows. Returns what this has changed.</summary>
    public PKSkillLastedDetail AddLastedEffect(PKSkillLastedDetail effect, int priority)
    {
        var change = new PKSkillLastedDetail().CopyFrom(effect);
        effect.priority = priority;

        var old = lastedAffectList.Find(kept => kept.skillSubtype == effect.skillSubtype);
        if (old == null)
        {
            var kept = new PKSkillLastedDetail().CopyFrom(effect);
            kept.RoundATK = change.RoundATK = GetRealCutATK(effect.RoundATK);
            lastedAffectList.Add(kept);
        }
        else if (effect.shouldReplace(old))
        {
            change.RoundHP -= old.RoundHP;
            change.RoundATK = GetRealCutATK(effect.RoundATK - old.RoundATK);
            old.CopyFrom(effect);
        }
        else
        {
            change.lastRound = change.RoundHP = 0;
            change.RoundATK = 0;
        }

        return change;
    }

    /// <summary>A purify.</summary>
    public void CleanupDebuff()
    {
        EndEffects(static effect => effect.RoundATK < 0, SkillMarks.Bleeding, SkillMarks.Poisoned, SkillMarks.Divine);
        RemoveMarks(SkillMarks.Harmful);
    }

    /// <summary>A dispel.</summary>
    public void CleanupBuff()
    {
        EndEffects(static effect => effect.RoundATK > 0, SkillMarks.Rejuvenation, SkillMarks.SkillShield);
        RemoveMarks(SkillMarks.Helpful);
    }

    /// <summary>The lasting effects have acted at the start of the squad's turn.</summary>
    public void lastedAffectClean()
    {
        foreach (var effect in NewestFirst().Where(static effect => SkillMarks.CountedAtTurn.Contains(MarkOf(effect))))
        {
            effect.roundCounter++;
            if (!effect.isValid)
                lastedAffectList.Remove(effect);
        }

        foreach (string mark in SkillMarks.CountedAtTurn)
            ClearSkill(mark, forced: false);
    }

    /// <summary>The squad's attack is over, and with it a round of all that changes its attack or hinders it.</summary>
    public void AttackClearup()
    {
        foreach (var icon in skillTable.items.Where(static item => item.mSkillType != null && !SkillMarks.OutlastsAttack(item.mSkillType)))
            icon.ClearSkillIcon(false);

        PKSkillLastedDetail[] changes = [.. NewestFirst().Where(static effect => effect.RoundATK != 0)];
        if (changes.Length == 0)
            RestoreATK();

        foreach (var effect in changes)
        {
            effect.roundCounter++;
            if (!effect.isValid)
                TakeBack(effect);
        }
    }

    /// <param name="avoided">The squad keeps its protection against attacks.</param>
    public void DefendClearup(bool avoided)
    {
        ShowMask(true);
        if (!avoided)
            ClearSkill(SkillMarks.AvoidHurt, forced: false);
    }

    private static string? MarkOf(PKSkillLastedDetail effect) => SkillMarks.Of(effect.skillSubtype);

    // A copy, so that effects can be removed on the way.
    private PKSkillLastedDetail[] NewestFirst() => [.. Enumerable.Reverse(lastedAffectList)];

    private void EndEffects(Predicate<PKSkillLastedDetail> changesAttack, params string[] marks)
    {
        foreach (var effect in NewestFirst())
        {
            if (changesAttack(effect))
                TakeBack(effect);
            else if (marks.Contains(MarkOf(effect)))
                lastedAffectList.Remove(effect);
        }
    }

    private void TakeBack(PKSkillLastedDetail effect)
    {
        UpdateATK(-effect.RoundATK);
        lastedAffectList.Remove(effect);
    }
}
