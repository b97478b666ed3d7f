namespace Game.Data;

/// <summary>
/// What the card screens foretell before the server decides. It reckons in the same way, so the precision of each step,
/// the order of additions and the cutting off of fractions are part of the result.
/// </summary>
public partial class GDSProxy
{
    private const double ExpKeptByFeeding = 0.7;

    public GDS_RareVO? gds_getRareVO(object? star) => Row(Tables.rare, star);

    public GDS_GrowVO? gds_getGrowVO(object? level) => Row(Tables.grow, level);

    public GDS_CardEvolveLevelVO? gds_getEvolveVO(object? evolveLevel) => Row(Tables.evolveLevel, evolveLevel);

    public GDS_SpecialEnhanceVO? gds_getSpecialEnhanceVO(object? cardId) => Row(Tables.specialEnhance, cardId);

    /// <summary>The experience that this level takes.</summary>
    public float getGrowExp(int lv, int star)
    {
        var row = gds_getGrowVO(lv)
            ?? throw new InvalidOperationException($"gds error when calling getGrowExp(),ths lv is : {lv}, star is : {star}, return null ");
        float ofStar = star switch
        {
            1 => row.exp1,
            2 => row.exp2,
            3 => row.exp3,
            4 => row.exp4,
            5 => row.exp5,
            6 => row.exp6,
            7 => row.exp7,
            8 => row.exp8,
            9 => row.exp9,
            _ => 0,
        };
        return ofStar > 0 ? ofStar : row.exp;
    }

    public int CalculateExpToLevel(int curLevel, int targetLevel, int star)
    {
        int sum = 0;
        for (int lv = curLevel; lv < targetLevel; lv++)
            sum += (int)getGrowExp(lv, star);
        return sum;
    }

    /// <summary>All experience that the card has gathered since level 1.</summary>
    public int _Get_Card_Total_Exp(DeckItemVO card)
    {
        float sum = card.exp;
        for (int lv = 1; lv < card.level; lv++)
            sum += getGrowExp(lv, card.star);
        return (int)sum;
    }

    /// <summary>The experience that a card gives when it is fed to another, the player's VIP bonus included.</summary>
    public float CalculateCardExp(DeckItemVO feeder) => GetVipEnhanceBonuses() + FeederBaseExp(feeder);

    public int GetVipEnhanceBonuses() =>
        GetAdditionalEnhanceEXPByVIP((PlayerInfoProxy.Instance?.GetVipLevel() ?? 0) - 1);

    public int GetAdditionalEnhanceEXPByVIP(int index) => VipEntry(tree?.VIPCardEnhanceBonus, index);

    /// <summary>Turns gathered experience into levels.</summary>
    public DeckItemVO _UpdateLevel_With_Exp(DeckItemVO card)
    {
        int maxLevel = Needed(Tables.card, card.id).MaxLevel;
        while (card.level < maxLevel)
        {
            float needed = getGrowExp(card.level, card.star);
            if (needed > card.exp)
            {
                card.EXP = (int)needed;
                return card;
            }

            card.level++;
            card.exp -= (int)needed;
        }

        card.level = maxLevel;
        card.exp = 1;
        card.EXP = 1;
        return card;
    }

    /// <summary>Health and attack on the card's level. Levels beyond the last known one, which previews ask for, add nothing.</summary>
    public DeckItemVO _Update_HP_ATK(DeckItemVO card)
    {
        string[] columns = (Needed(Tables.card, card.id).GrowType ?? "").Split(',');
        string ofHP = columns[0];
        string ofATK = columns.Length > 1 ? columns[1] : ofHP;
        float hp = card.baseHP;
        float atk = card.baseATK;
        int level = Math.Min(card.level, Tables.grow!.Count);
        for (int lv = 1; lv <= level; lv++)
        {
            var row = Needed(Tables.grow, lv);
            hp *= Growth(row, ofHP);
            atk *= Growth(row, ofATK);
        }

        card.HP = (int)hp;
        card.ATK = (int)atk;
        return card;
    }

    /// <summary>The leader as it would be after eating the feeders.</summary>
    public DeckItemVO CalcEnhancedPreview(DeckItemVO leader, IEnumerable<DeckItemVO?> feeders, int VIPLV)
    {
        var card = new MirrorDeckItemVO().CopyFrom(leader);
        int maxLevel = Needed(Tables.card, leader.id).MaxLevel;
        int bonus = ApplicationVO.IsFeatureOn(ApplicationVO.FEATURE_VIP) ? GetAdditionalEnhanceEXPByVIP(VIPLV - 1) : 0;
        foreach (var feeder in feeders.OfType<DeckItemVO>())
        {
            if (card.level >= maxLevel)
                break;

            Feed(card, feeder, maxLevel);
            card.exp += bonus;
            _UpdateLevel_With_Exp(card);
        }

        return _Update_HP_ATK(card);
    }

    /// <summary>The gold that feeding takes.</summary>
    public int CalcEnhanceCost(DeckItemVO leader, IEnumerable<DeckItemVO?> feeders)
    {
        var rare = gds_getRareVO(leader.star) ?? throw new InvalidOperationException("gds error when calling CalcEnhanceCost(), null == rareVO");
        var grow = gds_getGrowVO(leader.level) ?? throw new InvalidOperationException("gds error when calling CalcEnhanceCost(), null == cfg_leader");
        float price = 0;
        foreach (var feeder in feeders.OfType<DeckItemVO>())
            price += getFeederPrice(feeder);

        return price == 0 ? 0 : (int)(rare.BaseMergeCost + grow.targetprice + price);
    }

    public float getFeederPrice(DeckItemVO feeder)
    {
        var row = Needed(Tables.grow, feeder.level);
        float ofStar = feeder.star switch
        {
            1 => row.feederprice1,
            2 => row.feederprice2,
            3 => row.feederprice3,
            4 => row.feederprice4,
            5 => row.feederprice5,
            6 => row.feederprice6,
            7 => row.feederprice7,
            8 => row.feederprice8,
            9 => row.feederprice9,
            _ => 0,
        };
        return ofStar > 0 ? ofStar : row.feederprice;
    }

    /// <summary>The gold that it takes to evolve two cards into one.</summary>
    public int calcEvolveCost(DeckItemVO? vo1, DeckItemVO? vo2)
    {
        if (vo1 == null || vo2 == null)
            return 0;

        return (int)(Needed(Tables.rare, vo1.star).BaseEvolveCost
            + Needed(Tables.grow, vo1.level).fatherprice
            + Needed(Tables.grow, vo2.level).motherprice);
    }

    private void Feed(DeckItemVO card, DeckItemVO feeder, int maxLevel)
    {
        if (gds_getSpecialEnhanceVO(feeder.id) is not { } special)
        {
            card.exp += (int)FeederBaseExp(feeder);
        }
        else if (special.addLvl != 0)
        {
            card.level = Math.Min(maxLevel, card.level + special.addLvl);
            card.exp = 0;
        }
        else
        {
            card.exp += special.addExp;
        }
    }

    private float FeederBaseExp(DeckItemVO feeder)
    {
        float ofRank = Needed(Tables.rare, feeder.star).BaseExp * Needed(Tables.evolveLevel, feeder.evolveLevel).BaseExp;
        return (float)(_Get_Card_Total_Exp(feeder) * ExpKeptByFeeding + ofRank);
    }

    private static float Growth(GDS_GrowVO row, string column) => column switch
    {
        "multiple1" => row.multiple1,
        "multiple2" => row.multiple2,
        _ => row.multiple3,
    };
}
