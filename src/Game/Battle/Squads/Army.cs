namespace Game.Battle.Squads;

/// <summary>
/// A squad in battle: its cards, health, attack, combos and marks. It decides nothing. It applies the changes that the record
/// gives, and remembers only what it must take back when an effect ends.
/// </summary>
public sealed partial class Army : Component
{
    private const int Soldiers = 4;
    private const float ReviveTime = 2;

    /// <summary>Until the attack clips reach those who are struck.</summary>
    private const float BlowTime = 0.16f;

    private static readonly Layout NearSide = new(Spacing: 66, Scale: 0.5f, EffectsAt: 100, BannerAt: 120);
    private static readonly Layout FarSide = new(Spacing: 74, Scale: 0.57f, EffectsAt: -120, BannerAt: -120);

    // From the edge of the screen inwards: the plate, marks and combos, the cards. The sizes are those of the card templates.
    private const float IconsAt = 28;
    private const float CardsEdge = 40;
    private const float WholeCard = 293;
    private const float WholeWidth = 195;
    private const float TallCard = 176;
    private const float SmallCard = 126;

    private const float NumbersAhead = -12;

    private const float CombosRight = 134;
    private const float ComboStep = 30;

    /// <summary>How far the strip of the last squad's banner lies away from the buttons at the edge of the screen.</summary>
    private const float BannerAside = -92;

    // How dark waiting cards are, and those that make room for others who fight.
    private const float InLineShade = 0.2f;
    private const float AsideShade = 0.5f;

    /// <summary>By how much the danger's light is larger than the cards.</summary>
    private const float DangerRim = 16;

    // The cards fall one after another.
    private const float UntilFall = 0.15f;
    private const float BetweenFalls = 0.06f;

    // How far numbers lie from the edge of the cards, and how deep on those that are shown whole: below their faces.
    private const float NumberAside = 20;
    private const float NumberOnWhole = 0.13f;

    // How the cards of a fallen squad lie.
    private static readonly float[] Tilts = [7, -5, 4, -8];

    private static readonly Color Raised = Color.Parse("#8FE07A");
    private static readonly Color Lowered = Color.Parse("#FF7A6B");

    /// <summary>How far the squad steps towards the one that will strike it.</summary>
    public float ahead;

    /// <summary>Holds the cards and their mask.</summary>
    public ViewObject go_row = null!;

    public ViewObject soldierRoot = null!;
    public Soldier soldierTemplate = null!;

    /// <summary>Holds marks and combos.</summary>
    public ViewObject go_icons = null!;

    public ComboTableView comboTable = null!;

    /// <summary>The marks.</summary>
    public ComboTableView skillTable = null!;

    public HealthBar hpStat = null!;
    public Label lb_index = null!;
    public JumpingNumber aniAtk = null!;
    public Label lb_hp = null!;

    // Dim the squad while another one acts.
    public ViewObject go_mask = null!;
    public ViewObject go_mask_soldier = null!;
    public Sprite shade = null!;

    /// <summary>Holds what lies behind and in front of the middle of the cards.</summary>
    public ViewObject go_middle = null!;

    /// <summary>Lies on those who fight.</summary>
    public ViewObject go_spotlight = null!;

    /// <summary>Shown while the squad has no health.</summary>
    public ViewObject go_fallen = null!;

    /// <summary>Beats around the cards while little health is left.</summary>
    public Sprite danger = null!;

    public AniArmy aniArmyTemplate = null!;
    public ClipPlayer aniAction = null!;

    [SetByCode] public int mIndex;
    [SetByCode] public string squadName = "";

    private readonly List<Soldier> mSoldiers = [];
    private ArmyVO mArmy = new();
    private ArmyForce manager = null!;
    private AniArmy aniArmy = null!;
    private ComboItemView? activeCombo;
    private bool isQuiet;

    /// <summary>The health shown.</summary>
    public long mLastHP { get; private set; }

    /// <summary>The attack shown.</summary>
    public long mLastATK { get; private set; }

    public bool mIsDead { get; private set; }

    /// <summary>The middle of the cards, in the world.</summary>
    public Vector3 Middle => aniArmy.Position;

    /// <summary>The clan of the squad's first card; 0 for none.</summary>
    public int LeaderClan => mArmy.cards?.FirstOrDefault()?.clan ?? 0;

    /// <summary>Changes are applied without effects, numbers and sounds.</summary>
    [SetByCode, NotCopied]
    public bool IsQuiet
    {
        get => isQuiet;
        set
        {
            isQuiet = value;
            aniArmy.valid = !value;
        }
    }

    private bool IsOwn => manager.GetActor() == BattleSides.Self;

    // On narrow screens, and against a boss, the buttons lie over the last squad.
    private bool HasRoomAbove =>
        IsOwn && (mIndex < BattleSides.SquadCount - 1 || (manager.opponent is ArmyForce && !PlayerFightingPanelView.IsNarrow));

    private Layout Side => IsOwn ? NearSide : FarSide;

    private int TowardsMiddle => IsOwn ? 1 : -1;

    public void Init(ArmyForce force)
    {
        manager = force;
        for (int place = 0; place < Soldiers; place++)
        {
            mSoldiers[place].LocalPosition = new Vector3(Side.Spacing * place, 0, -10 * place);
            mSoldiers[place].LocalScale = new Vector3(Side.Scale, Side.Scale, 1);
        }

        aniArmy.LocalPosition = new Vector3(0, Side.EffectsAt, -150);
        aniArmy.ani_combo!.LocalPosition = new Vector3(0, Side.BannerAt, 0);
        var strip = aniArmy.ani_combo.ani_blackTape.Object;
        strip.LocalPosition = strip.LocalPosition with { X = mIndex == BattleSides.SquadCount - 1 ? BannerAside : 0 };
        go_icons.LocalPosition = go_icons.LocalPosition with { Y = IconsAt * TowardsMiddle };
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
        aniAtk.SetInstantly(Utils.IntToString(mLastATK), mLastATK);

        int count = Math.Min(cards.Count, Soldiers);
        for (int place = count - 1; place >= 0; place--)
            mSoldiers[place].SetContent(cards[place], isCovered: place < count - 1);
        ShowHealth(army.status.HP);

        // The skill of a single card is no combo.
        ArmyComboVO[] shown = [.. (combos ?? []).Where(static combo => combo.cards is { Count: not 1 }).Take(comboTable.items.Count)];
        comboTable.LocalPosition = comboTable.LocalPosition with { X = CombosRight - ComboStep * (shown.Length - 1) };
        foreach (var (icon, combo) in comboTable.items.Zip(shown))
            icon.SetContent(combo, showBorder: false);

        aniArmy.valid = false;
        foreach (var buff in buffs ?? [])
            PlayAniSkill(buff);
        aniArmy.valid = true;
        Stand(Stance.InLine, 0);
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
        hpStat.Reset();
        activeCombo = null;
        lastedAffectList.Clear();
        foreach (var mark in skillTable.items)
            mark.ClearSkillIcon(true);
        foreach (var soldier in mSoldiers)
            soldier.SetContent(null, isCovered: false);
        foreach (var icon in comboTable.items)
            icon.SetContent(null, showBorder: false);
    }

    /// <param name="showsNumber">The number that floats up is the whole change, even beyond what the squad had.</param>
    public void UpdateHP(long change, bool showsNumber)
    {
        SetLife(Math.Clamp(mLastHP + change, 0, mArmy.status.maxHP));
        if (change == 0 || !showsNumber)
            return;

        var weight = Weights.Of(Share(change), mIsDead);
        aniArmy.PlayAni_AddHP_Text(change, weight);
        if (change < 0 && !IsQuiet)
            manager.Struck?.Invoke(weight);
    }

    public void SetLife(long health)
    {
        ShowHealth(health);
        if (mIsDead && aniArmy.valid)
            SoundHelper.PlaySFX(SoundName.ON_TEAMDEATH);
    }

    public void UpdateATK(long change)
    {
        mLastATK = Math.Max(mLastATK + change, 0);
        aniAtk.number = mLastATK;
        aniAtk.SetColor(mLastATK == mArmy.status.ATK ? Color.White : mLastATK < mArmy.status.ATK ? Lowered : Raised);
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
        aniArmy.SendLights(Middle, [target], manager.SparkColor, BlowTime / manager.Speed);
        aniArmy.PlayAni_ArmyAction(IsOwn ? "ArmyAttack" : "EnemyAttack");
    }

    /// <param name="sparks">The colour of the attacker's.</param>
    public void Defend(Color sparks)
    {
        UpdateAnimationSpeed();
        ShowMask(false);
        aniArmy.PlayAni_Attack(sparks);
        aniArmy.PlayAni_ArmyAction("ArmyDefend");
        if (IsQuiet)
            return;

        // An avoided blow takes no health, so nothing else tells its weight.
        manager.Struck?.Invoke(Weight.Light);
        foreach (var soldier in mSoldiers)
            soldier.Suffer();
    }

    public void Revive(PkSkill combo)
    {
        ShowMask(false);
        EnableCombo(combo);
        aniArmy.PlayAni_Use_Revive();
        manager.After(ReviveTime, () =>
        {
            ComeBack(combo);
            ShowMask(true);
            manager.OnSquadRevived();
        });
    }

    /// <summary>What a revive leaves behind.</summary>
    public void ComeBack(PkSkill combo)
    {
        UseUpCombo(combo);
        UpdateHP(combo.skillDetail?.Revive ?? 0, showsNumber: true);
    }

    /// <summary>Shows the combo's banner, and makes its icon pulse if it has one.</summary>
    public void EnableCombo(PkSkill combo)
    {
        aniArmy.PlayAni_ShowComboInfo(combo, manager.GetActor());
        activeCombo = IconOf(combo);
        activeCombo?.PlayAni(2);
    }

    /// <summary>Banners take the same time at any speed. What comes next may be earlier, and needs their place.</summary>
    public void CloseBanner() => aniArmy.ani_combo?.Collapse();

    /// <summary>The combo has fired; unless it can do so again its icon goes.</summary>
    public void UseUpCombo(PkSkill combo)
    {
        activeCombo = IconOf(combo);
        if (combo.comboShouldRemove)
            DisableCombo();
    }

    /// <summary>Takes away the icon of the combo just shown, unless its effect goes on.</summary>
    public void DisableCombo()
    {
        if (activeCombo is { data: not ArmyComboVO { Lasts: true } })
            activeCombo.SetContent(null, showBorder: false);
    }

    public void ShowMask(bool show)
    {
        go_mask.Active = show;
        go_mask_soldier.Active = show;
        float width = Bounds.Of(soldierRoot, soldierRoot) is { IsEmpty: false } cards ? cards.Width : 0;
        go_mask_soldier.LocalScale = go_mask_soldier.LocalScale with { X = width + 1 };
    }

    /// <param name="seconds">How long the cards take to get there.</param>
    public void Stand(Stance stance, float seconds)
    {
        bool isFighting = stance is Stance.Acting or Stance.Facing;
        float cardHeight = stance switch
        {
            Stance.Acting => WholeCard,
            Stance.Facing => TallCard,
            _ => SmallCard,
        };
        foreach (var soldier in mSoldiers)
            soldier.Show(isWhole: stance == Stance.Acting, cardHeight);

        float height = CardsEdge + cardHeight * Side.Scale / 2 + (stance == Stance.Facing ? ahead : 0);
        var middle = new Vector3(0, height * TowardsMiddle, 0);
        int count = Math.Min(mArmy.cards?.Count ?? 0, Soldiers);
        Tween.Move(go_row, middle with { X = -Side.Spacing * (count - 1) / 2 }, seconds);
        go_middle.LocalPosition = middle;
        go_spotlight.Active = isFighting;
        if (stance == Stance.Acting)
            aniArmy.HideNumber();
        PlaceNumbers(middle.Y, cardHeight * Side.Scale, stance);
        float cardWidth = stance == Stance.Acting ? WholeWidth : SmallCard;
        danger.LocalScale = new Vector3(Side.Spacing * (count - 1) + cardWidth * Side.Scale + DangerRim, cardHeight * Side.Scale + DangerRim, 1);
        go_mask_soldier.LocalScale = go_mask_soldier.LocalScale with { Y = cardHeight * Side.Scale };

        // Fallen cards are dark themselves, and lie too crooked for a straight shade.
        shade.Alpha = isFighting || mIsDead ? 0 : stance == Stance.Aside ? AsideShade : InLineShade;
    }

    /// <summary>The card of this id steps forward, and the others leave it the light.</summary>
    public void MoveSoldier(int id, bool quick)
    {
        if (GetSoldierById(id) is not { } caster)
            return;

        aniArmy.HideNumber();
        bool hasDots = manager.showSkillinBossFightingHandler != null;
        foreach (var soldier in mSoldiers)
        {
            if (soldier == caster)
                soldier.Move(manager.GetActor(), quick, HasRoomAbove && !hasDots, manager.Speed);
            else
                soldier.StepBack(manager.Speed);
        }
    }

    /// <summary>The skill has been put off while its card was ahead already.</summary>
    public void HoldSoldiers() => mSoldiers.ForEach(static soldier => soldier.Stay());

    public Soldier? GetSoldierById(int id) => mSoldiers.Find(soldier => soldier.data?.id == id);

    /// <summary>A light from whoever casts a skill to those whom it will reach.</summary>
    /// <param name="card">Its id; the squad casts its combos together.</param>
    /// <param name="targets">Points of the world.</param>
    public void SendLights(int card, IEnumerable<Vector3> targets, float seconds)
    {
        var caster = GetSoldierById(card);
        aniArmy.SendLights(caster?.Position ?? Middle, targets, ClanSparks.Of(caster?.data?.clan ?? LeaderClan), seconds);
    }

    /// <summary>Sends a missile or a bolt to each of these points of the world.</summary>
    public void PlayAttackAnim(string name, IEnumerable<Vector3> targets) => aniArmy.PlayAttackAnim(name, targets);

    public void UpdateAnimationSpeed() => aniAction.SetSpeed(manager.Speed);

    protected override void Created()
    {
        for (int place = 0; place < Soldiers; place++)
        {
            var soldier = soldierTemplate.Copy(soldierRoot);
            soldier.tilt = Tilts[place];
            mSoldiers.Add(soldier);
        }

        aniArmy = aniArmyTemplate.Copy(Object);
        aniArmy.ani_army_action = aniAction;
    }

    private ComboItemView? IconOf(PkSkill combo) => comboTable.items.FirstOrDefault(icon => icon.data?.skill == combo.skill);

    private void ShowHealth(long health)
    {
        mLastHP = health;
        mIsDead = health == 0;
        hpStat.Show(Share(health));
        go_fallen.Active = mIsDead;
        danger.SetActive(hpStat.IsLow);
        float wait = mIsDead && !IsQuiet ? UntilFall : 0;
        foreach (var soldier in mSoldiers)
        {
            soldier.ShowCondition(mIsDead ? Condition.Fallen : hpStat.IsLow ? Condition.Doomed : Condition.Well, wait);
            wait += wait > 0 ? BetweenFalls : 0;
        }

        lb_hp.Text = Utils.IntToString(health);
    }

    private void PlaceNumbers(float middle, float cardHeight, Stance stance)
    {
        float aside = stance switch
        {
            Stance.Acting => -NumberOnWhole * cardHeight,

            // In front of those who step ahead stands the name of the skill that strikes them.
            Stance.Facing when ahead > 0 => -cardHeight / 2,
            _ => (cardHeight / 2 + NumberAside) * TowardsMiddle,
        };
        aniArmy.numberFrom = new Vector3(0, middle - Side.EffectsAt, NumbersAhead);
        aniArmy.numberTo = aniArmy.numberFrom with { Y = middle + aside - Side.EffectsAt };
    }

    private float Share(long health) => mArmy.status.maxHP > 0 ? health / (float)mArmy.status.maxHP : 0;

    private sealed record Layout(float Spacing, float Scale, float EffectsAt, float BannerAt);
}
