using System.Collections;

namespace Game.Battle.Forces;

/// <summary>A boss as the player's opponent. It has no squads, lasting effects or revives, and takes its time at any speed.</summary>
public sealed class BossForce : BaseForce
{
    private const float BlowTime = 1;
    private const float BeforeBanner = 0.8f;
    private const float AfterBanner = 1.5f;
    private const float AfterEffect = 1.2f;
    private const float LightTime = 0.4f;
    private const float UntilDeathCry = 0.625f;

    /// <summary>A boss has the health of many squads, so a blow feels heavier than the share of it that it takes.</summary>
    private const float Bulk = 6;

    private static readonly Vector3 ArtSize = new(541, 761, 1);
    private static readonly Vector3 EffectsPlace = new(0, -250, -100);

    public HealthBar slider_hp = null!;
    public Label lb_bossName = null!;
    public Label lb_bossHP = null!;
    public Label lb_bossLv = null!;
    public OTA_Texture ota_boss = null!;
    public ClipPlayer ani = null!;
    public EffectObject go_smokeRoot = null!;
    public AniArmy aniArmyTemplate = null!;
    public ArmySkill skillPanel = null!;

    /// <summary>Shows the rounds of stun that the boss has taken.</summary>
    public ComboTableView m_bufferTable = null!;

    /// <summary>This fight is for a part of the boss's health, so the boss stays when it has lost.</summary>
    [SetByCode] public bool Survives;

    /// <summary>Hears the share of health that is left after each change in a battle.</summary>
    [SetByCode, NotCopied] public Action<float>? OnHpChanged;

    private AniArmy aniArmy = null!;
    private long maxHp = 1;

    /// <summary>The health shown.</summary>
    public long lastHp { get; private set; }

    public override Vector3 TargetPoint => aniArmy.Position;

    public override Color SparkColor => ClanSparks.Of(GDSProxy.Instance.GetCardDeckItemVO(mBattle.boss!.cardId)?.clan ?? 0);

    public override bool IsQuiet
    {
        set
        {
            base.IsQuiet = value;
            aniArmy.valid = !value;

            // No entrance for a battle that is over.
            ani.Time = ani.Length;
        }
    }

    public override bool IsHurried
    {
        set
        {
            base.IsHurried = value;
            ani.SetSpeed(Haste);
        }
    }

    private int Haste => IsHurried ? FightingContext.Fastest : 1;

    public override void SetContent(BattleInfoVO vo)
    {
        base.SetContent(vo);

        // Clearing the table only counts its marks down, which would leave the stuns of the last battle.
        foreach (var mark in m_bufferTable.items)
            mark.ClearSkillIcon(true);
        m_bufferTable.Clear(false);
        skillPanel.Collapse();
        aniArmy.Reset();
        slider_hp.Reset();

        var boss = vo.boss!;
        ota_boss.SetBossRes(Utils.IntToString(boss.imgID));
        ota_boss.LocalScale = ArtSize;
        lb_bossName.Text = Names.OfCard(boss.cardId);
        Utils.SetLabel(lb_bossLv, boss.level);
        maxHp = boss.maxHP;
        ShowHealth(boss.HP);
        ani.Play("BossEnter");
    }

    public override void UpdateHP(long hurtHP, bool bAni)
    {
        ShowHealth(Math.Clamp(lastHp + hurtHP, 0, maxHp));
        if (hurtHP != 0 && bAni)
            ShowWeight(hurtHP);
        OnHpChanged?.Invoke(slider_hp.sliderValue);
    }

    public override void Attack(BaseForce defender)
    {
        defender.Brace();
        aniArmy.AimAt(defender.TargetPoint);
        aniArmy.PlayAni_ArmyAction("BossAttack");
        if (mRound.attackFeedback is { } feedback)
            ShowFeedback(feedback);

        After(BlowTime / Haste, () =>
        {
            OnAttackEnd();
            SoundHelper.PlaySFX(SoundName.ON_BOSS_ATTACK);
        });
    }

    public override void Defend()
    {
        aniArmy.PlayAni_Attack(opponent.SparkColor);
        aniArmy.PlayAni_ArmyAction("BossDefend");
        LightUp.Briefly(ota_boss.texture);
        UpdateHP(mRound.hurtHP, bAni: true);
        After(BlowTime / Haste, OnDefendEnd);
    }

    public override void TakeSkills(List<PkSkill> skills, bool areCombos)
    {
        foreach (var skill in skills)
            TakeEffect(skill);
    }

    public override void TakeAttack()
    {
        if (mRound is { action: true, attackFeedback: { } feedback })
            ShowFeedback(feedback);
    }

    public override void TakeBlow()
    {
        if (mRound.action)
            UpdateHP(mRound.hurtHP, bAni: false);
    }

    public override void ShowSkillList(string type) => StartRoutine(ShowSkills(SkillLists.Of(mRound, type)));

    public override void UseSkill(PkSkill skill)
    {
        if (skill.skillDetail is not { } detail)
            return;

        Suffer(detail);
        foreach (var entry in detail.showList ?? [])
            Suffer(entry);
    }

    public override void OnDefeated()
    {
        ani.Play(Survives ? "BossBeaten" : "BossDie");
        After(UntilDeathCry, static () => SoundHelper.PlaySFX(SoundName.ON_BOSS_DEATH));
        if (!Survives)
            go_smokeRoot.Play();
    }

    /// <summary>Shows the whole boss again after a fight for a part of its health.</summary>
    public void ShowHealth(long health, long most)
    {
        maxHp = most;
        ShowHealth(health);
    }

    protected override void Created()
    {
        aniArmy = aniArmyTemplate.Copy(Object, EffectsPlace);
        aniArmy.ani_army_action = ani;
    }

    private void ShowHealth(long health)
    {
        lastHp = health;
        slider_hp.Show(Share(health));
        lb_bossHP.Text = Utils.IntToString(health);
    }

    private float Share(long health) => maxHp > 0 ? health / (float)maxHp : 0;

    private IEnumerator ShowSkills(List<PkSkill> skills)
    {
        foreach (var skill in skills)
        {
            var struck = GetSkillTarget(skill) as ArmyForce;
            aniArmy.PlayAni_ArmyAction("BossSkill");
            yield return Wait.Seconds(BeforeBanner / Haste);

            skillPanel.ShowSkill(skill, GetActor(), combo: false);
            if (struck != null)
                After((AfterBanner - LightTime) / Haste, () => SendLights(struck, struck.TargetsOf(skill)));
            yield return Wait.Seconds(AfterBanner / Haste);

            TakeEffect(skill);
            yield return Wait.Seconds(AfterEffect / Haste);

            struck?.FallIn();
        }

        OnShowSkillListEnd();
    }

    private void SendLights(ArmyForce side, Army[] struck)
    {
        side.Face(struck);
        aniArmy.SendLights(aniArmy.Position, struck.Select(static squad => squad.Middle), SparkColor, LightTime / Haste);
    }

    private void ShowWeight(long change)
    {
        var weight = Weights.Of(Share(change) * Bulk, kills: lastHp == 0);
        aniArmy.PlayAni_AddHP_Text(change, weight);
        if (change < 0 && !IsQuiet)
            Struck?.Invoke(weight);
    }

    private void TakeEffect(PkSkill skill)
    {
        GetSkillTarget(skill).UseSkill(skill);
        foreach (var feedback in skill.skillFeedback ?? [])
            ShowFeedback(feedback);
    }

    private void ShowFeedback(PKFeedback feedback)
    {
        aniArmy.PlayAni_HealthChange(feedback.HP);
        UpdateHP(feedback.HP, bAni: true);
    }

    private void Suffer(PkSkillDetail detail)
    {
        aniArmy.PlayAni_HealthChange(detail.HP);
        if (detail.stun > 0)
            m_bufferTable.UpdateSkillRounds(SkillMarks.Stun, detail.stun);
        if (detail.ATK > 0)
            aniArmy.PlayAni_Use_Buff();
        else
            aniArmy.PlayAni_Use_Debuff();
        UpdateHP(detail.HP, bAni: true);
    }
}
