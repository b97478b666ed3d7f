namespace Game.Battle.Squads;

/// <summary>
/// A squad in battle: its cards, health, attack, combos and marks. It decides nothing. It applies the changes that the record
/// gives, and remembers only what it must take back when an effect ends.
/// </summary>
public partial class Army : Component
{
    private const int Soldiers = 4;
    private const float ReviveTime = 2;

    // The banner of the last squad makes way for the buttons at the edge of the screen.
    private const float BannerShift = -90;

    private static readonly Layout nearSide = new(Spacing: 68, Scale: 0.52f, new Vector3(0, 90, -150), BannerY: 120);

    // The acting squad stands as four whole cards.
    private const float WholeSpacing = 86;
    private const float WholeScale = 0.65f;

    private static readonly Layout farSide = new(Spacing: 74, Scale: 0.57f, new Vector3(0, -120, -150), BannerY: -120);

    private static readonly Color raised = Color.Parse("#8FE07A");
    private static readonly Color lowered = Color.Parse("#FF7A6B");

    /// <summary>Holds the cards and their mask, and is moved so that fewer than four stand in the middle.</summary>
    public ViewObject go_row = null!;

    public ViewObject soldierRoot = null!;
    public Soldier soldierTemplate = null!;
    public ComboTableView comboTable = null!;

    /// <summary>The marks.</summary>
    public ComboTableView skillTable = null!;

    public HpSlider hpStat = null!;
    public Label lb_index = null!;
    public JumpingNumber aniAtk = null!;
    public Label lb_hp = null!;

    // Dim the squad while another one acts.
    public ViewObject go_mask = null!;
    public ViewObject go_mask_soldier = null!;

    /// <summary>Shown while the squad has no health.</summary>
    public ViewObject go_fallen = null!;

    public AniArmy aniArmyTemplate = null!;
    public ClipPlayer aniAction = null!;

    [SetByCode] public int mIndex;
    [SetByCode] public string squadName = "";

    private readonly List<Soldier> mSoldiers = [];
    private ArmyVO mArmy = new();
    private ArmyForce manager = null!;
    private AniArmy aniArmy = null!;
    private ComboItemView? activeCombo;

    /// <summary>The health shown.</summary>
    public long mLastHP { get; private set; }

    /// <summary>The attack shown.</summary>
    public long mLastATK { get; private set; }

    public bool mIsDead { get; private set; }

    /// <summary>The middle of the cards, in the world.</summary>
    public Vector3 Middle => aniArmy.Position;

    private bool IsOwn => manager.GetActor() == BattleSides.Self;

    private Layout Side => IsOwn ? nearSide : farSide;

    public void Init(ArmyForce force)
    {
        manager = force;
        for (int place = 0; place < Soldiers; place++)
        {
            mSoldiers[place].LocalPosition = new Vector3(Side.Spacing * place, 0, IsOwn ? -10 * place : -1);
            mSoldiers[place].LocalScale = new Vector3(Side.Scale, Side.Scale, 1);
        }

        aniArmy.LocalPosition = Side.Effects;
        aniArmy.ani_combo!.LocalPosition = new Vector3(mIndex == BattleSides.SquadCount - 1 ? BannerShift : 0, Side.BannerY, 0);
    }

    /// <param name="buffs">What lies on the squad from the start; it is applied without effects or sounds.</param>
    public void SetContent(ArmyVO army, List<ArmyComboVO>? combos, List<PkSkill>? buffs)
    {
        Reset();
        UpdateAnimationSpeed();
        mArmy = army;
        if (army.cards is not { Count: > 0 } cards)
            return;

        mLastATK = army.status.ATK;
        aniAtk.SetInstantly(Utils.LongNumber(mLastATK), mLastATK);
        ShowHealth(army.status.HP);

        int count = Math.Min(cards.Count, Soldiers);
        for (int place = count - 1; place >= 0; place--)
            mSoldiers[place].SetContent(cards[place]);
        go_row.LocalPosition = go_row.LocalPosition with { X = -Side.Spacing * (count - 1) / 2 };

        // The skill of a single card is no combo.
        IEnumerable<ArmyComboVO> shown = (combos ?? []).Where(static combo => combo.cards is { Count: not 1 });
        foreach ((ComboItemView icon, ArmyComboVO combo) in comboTable.items.Zip(shown))
            icon.SetContent(combo, showBorder: false);

        aniArmy.valid = false;
        foreach (PkSkill buff in buffs ?? [])
            PlayAniSkill(buff);
        aniArmy.valid = true;
        ShowMask(true);
    }

    public void Reset()
    {
        aniArmy.Reset();
        aniAction.Play("ArmyRest");
        Utils.SetLabel(lb_index, mIndex + 1);
        mLastHP = mLastATK = 0;
        aniAtk.SetInstantly("0");
        aniAtk.SetColor(Color.White);
        hpStat.sliderValue = 0;
        activeCombo = null;
        lastedAffectList.Clear();
        foreach (ComboItemView mark in skillTable.items)
            mark.ClearSkillIcon(true);
        foreach (Soldier soldier in mSoldiers)
            soldier.SetContent(null);
        foreach (ComboItemView icon in comboTable.items)
            icon.SetContent(null, showBorder: false);
    }

    /// <param name="showsNumber">The number that floats up is the whole change, also beyond what the squad had.</param>
    public void UpdateHP(long change, bool showsNumber)
    {
        SetLife(Math.Clamp(mLastHP + change, 0, mArmy.status.maxHP));
        if (change != 0 && showsNumber)
            aniArmy.PlayAni_AddHP_Text(change);
    }

    public void SetLife(long health)
    {
        ShowHealth(health);
        if (mIsDead)
            SoundHelper.PlaySFX("sfx_teamdeath");
    }

    public void UpdateATK(long change)
    {
        mLastATK = Math.Max(mLastATK + change, 0);
        aniAtk.number = mLastATK;
        aniAtk.SetColor(mLastATK == mArmy.status.ATK ? Color.White : mLastATK < mArmy.status.ATK ? lowered : raised);
    }

    public void RestoreATK() => UpdateATK(mArmy.status.ATK - mLastATK);

    /// <summary>A change of attack, limited to what there is to take.</summary>
    public long GetRealCutATK(long change) => Math.Max(change, -mLastATK);

    public void playAniLastedAffect(int health)
    {
        aniArmy.PlayAni_HealthChange(health);
        UpdateHP(health, showsNumber: true);
    }

    public void playAniFeedback(PKFeedback feedback) => playAniLastedAffect(feedback.HP);

    /// <param name="target">The point of the world at which the cards strike.</param>
    public void Attack(Vector3 target)
    {
        UpdateAnimationSpeed();
        aniArmy.AimAt(target);
        aniArmy.PlayAni_ArmyAction(IsOwn ? "ArmyAttack" : "EnemyAttack");
    }

    public void Defend()
    {
        UpdateAnimationSpeed();
        ShowMask(false);
        aniArmy.PlayAni_Attack();
        aniArmy.PlayAni_ArmyAction("ArmyDefend");
    }

    public void Revive(PkSkill combo)
    {
        ShowMask(false);
        EnableCombo(combo);
        aniArmy.PlayAni_Use_Revive();
        manager.After(ReviveTime, () =>
        {
            if (combo.comboShouldRemove)
                DisableCombo();
            UpdateHP(combo.skillDetail?.Revive ?? 0, showsNumber: true);
            ShowMask(true);
            manager.OnSquadRevived();
        });
    }

    /// <summary>Shows the combo's banner, and lets its icon pulse if it has one.</summary>
    public void EnableCombo(PkSkill combo)
    {
        aniArmy.PlayAni_ShowComboInfo(combo, manager.GetActor());
        activeCombo = comboTable.items.FirstOrDefault(icon => icon.data?.skill == combo.skill);
        activeCombo?.PlayAni(2);
    }

    /// <summary>Takes the icon of the combo just shown away, unless its effect goes on.</summary>
    public void DisableCombo()
    {
        if (activeCombo is { data: not ArmyComboVO { Lasts: true } })
            activeCombo.SetContent(null, showBorder: false);
    }

    public void ShowMask(bool show)
    {
        Spread(!show);
        go_mask.Active = show;
        go_mask_soldier.Active = show;
        float width = Bounds.Of(soldierRoot, soldierRoot) is { IsEmpty: false } cards ? cards.Width : 0;
        go_mask_soldier.LocalScale = go_mask_soldier.LocalScale with { X = width + 1 };
    }

    /// <summary>Whole cards beside each other for the squad that acts, small ones without texts for those that wait.</summary>
    private void Spread(bool whole)
    {
        if (!IsOwn)
            return;
        float spacing = whole ? WholeSpacing : Side.Spacing;
        float scale = whole ? WholeScale : Side.Scale;
        int count = Math.Min(mArmy.cards?.Count ?? Soldiers, Soldiers);
        for (int place = 0; place < Soldiers; place++)
        {
            mSoldiers[place].LocalPosition = new Vector3(spacing * place, 0, -10 * place);
            mSoldiers[place].LocalScale = new Vector3(scale, scale, 1);
            mSoldiers[place].ShowWhole(whole);
        }

        go_row.LocalPosition = new Vector3(-spacing * (count - 1) / 2, whole ? 92 : 64, 0);
        // Marks and combos lie in one line above the cards, the marks from the left.
        skillTable.LocalPosition = skillTable.LocalPosition with { X = whole ? -154 : -118, Y = whole ? 170 : 117 };
        comboTable.LocalPosition = comboTable.LocalPosition with { X = whole ? 126 : 10, Y = whole ? 170 : 117 };
    }

    /// <summary>The card of this id steps forward.</summary>
    public void MoveSoldier(int id, bool quick) => GetSoldierById(id)?.Move(manager.GetActor(), quick);

    public Soldier? GetSoldierById(int id) => mSoldiers.Find(soldier => soldier.data?.id == id);

    /// <summary>Sends a missile or a bolt to each of these points of the world.</summary>
    public void PlayAttackAnim(string name, IEnumerable<Vector3> targets) => aniArmy.PlayAttackAnim(name, targets);

    public void UpdateAnimationSpeed() => aniAction.SetSpeed(FightingContext.Instance.PvpSpeed);

    protected override void Created()
    {
        for (int place = 0; place < Soldiers; place++)
            mSoldiers.Add(soldierTemplate.Copy(soldierRoot));
        aniArmy = aniArmyTemplate.Copy(Object);
        aniArmy.ani_army_action = aniAction;
    }

    private void ShowHealth(long health)
    {
        mLastHP = health;
        mIsDead = health == 0;
        go_fallen.Active = mIsDead;
        foreach (Soldier soldier in mSoldiers)
            soldier.ShowFallen(mIsDead);
        hpStat.sliderValue = mArmy.status.maxHP > 0 ? health / (float)mArmy.status.maxHP : 0;
        lb_hp.Text = Utils.LongNumber(health);
    }

    private sealed record Layout(float Spacing, float Scale, Vector3 Effects, float BannerY);
}
