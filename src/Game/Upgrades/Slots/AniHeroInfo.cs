namespace Game.Upgrades.Slots;

/// <summary>A card's health and attack, or what an upgrade adds to them, in rolling numbers.</summary>
public sealed class AniHeroInfo : Component
{
    private const float PopSeconds = 0.5f;

    private static readonly Vector3 PoppedLevel = new(64, 64, 1);
    private static readonly Vector3 RestingLevel = new(40, 40, 1);

    public Label? lb_HP;
    public Label? lb_ATK;

    /// <summary>Pops when the level changes; its text is the card's business.</summary>
    public Label? lb_level;

    private int? mLastLevel;

    [SetByCode]
    public bool HasPlusSymbol
    {
        set
        {
            aniHP?.HasPlusSymbol = value;
            aniATK?.HasPlusSymbol = value;
        }
    }

    private JumpingNumber? aniHP => lb_HP?.Object.GetOrAdd<JumpingNumber>();

    private JumpingNumber? aniATK => lb_ATK?.Object.GetOrAdd<JumpingNumber>();

    public void Preview(DeckItemVO? vo, bool bSound) => Preview(vo, null, bSound, false);

    /// <param name="oldVO">With it, the gains are shown.</param>
    public void Preview(DeckItemVO? vo, DeckItemVO? oldVO, bool bSound, bool bHyphenInsteadOf0)
    {
        if (vo == null)
        {
            Clear(bHyphenInsteadOf0);
            return;
        }

        int health = oldVO?.HP ?? 0;
        int attack = oldVO?.ATK ?? 0;
        Preview(
            vo.HP - health, vo.ATK - attack, vo.level, bSound, bHyphenInsteadOf0, oldVO != null,
            vo.previewMaxHP == 0 ? 0 : vo.previewMaxHP - health, vo.previewMaxATK == 0 ? 0 : vo.previewMaxATK - attack);
    }

    /// <param name="maxHP">Not 0 where luck decides: the number is then shown as a range.</param>
    public void Preview(int HP, int ATK, int LV, bool bSound, bool bHyphenInsteadOf0, bool bHasPlusSymbol, int maxHP, int maxATK)
    {
        if (HP < 0 || ATK < 0 || LV < 1)
        {
            Clear(bHyphenInsteadOf0);
            return;
        }

        if (HP != 0)
            aniHP?.HasPlusSymbol = bHasPlusSymbol;
        else if (bHyphenInsteadOf0)
            aniHP?.SetInstantly("-");
        aniATK?.HasPlusSymbol = bHasPlusSymbol;
        Roll(aniHP, HP, maxHP, bSound);
        Roll(aniATK, ATK, maxATK, bSound);
        if (LV != mLastLevel)
            PopLevel();
        mLastLevel = LV;
    }

    public void SetColor(Color color)
    {
        aniHP?.SetColor(color);
        aniATK?.SetColor(color);
    }

    private static void Roll(JumpingNumber? number, int value, int most, bool withSound)
    {
        if (number == null)
            return;
        number.bNeedSound = withSound;
        number.number = value;
        number.maxNumber = most;
    }

    private void Clear(bool withHyphen)
    {
        mLastLevel = null;
        foreach (var number in new[] { aniHP, aniATK })
        {
            if (withHyphen)
                number?.SetInstantly("-");
            else
                number?.number = 0;
        }
    }

    private void PopLevel()
    {
        if (lb_level == null)
            return;
        if (lb_level.Get<TweenScale>() is not { } pop)
        {
            pop = lb_level.Add<TweenScale>();
            (pop.From, pop.To, pop.Duration) = (PoppedLevel, RestingLevel, PopSeconds);
        }

        pop.ResetToStart();
        pop.PlayForward();
    }
}
