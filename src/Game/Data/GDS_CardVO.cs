namespace Game.Data;

/// <summary>One evolve form of a card.</summary>
public sealed partial class GDS_CardVO
{
    /// <summary>The full card id, which names this form.</summary>
    public int ID;

    /// <summary>Shared by all forms of the card.</summary>
    public int baseId;

    public int evolveLevel;
    public int maxEvolveLevel;

    /// <summary>Full card id of the next form.</summary>
    public int nextEvolve;

    public string? Name;
    public int Star;
    public int BPCOST;
    public int Clan;

    /// <summary>Growth columns of health and attack: one or two of "multiple1" to "multiple3", joined by ",".</summary>
    public string? GrowType;

    public int Gender;
    public int SkillID;

    // Health and attack before growth.
    public int HP;
    public int ATK;

    public int MaxLevel;
    public string? Description;
    public int imgID;
    public int OTAVersion;
    public int resType;
    public int count;
    public int borderType;
    public int canFoil = 1;
    public int speed;

    public string GetCardName() => Names.OfCard(baseId);

    /// <summary>A new card of this form at level 1, with health and attack before growth.</summary>
    public DeckItemVO ToDeckItemVO() => new()
    {
        id = ID,
        baseId = baseId,
        evolveLevel = evolveLevel,
        maxEvolveLevel = maxEvolveLevel,
        level = 1,
        star = Star,
        clan = Clan,
        skillId = SkillID,
        baseHP = HP,
        HP = HP,
        baseATK = ATK,
        ATK = ATK,
        maxLevel = MaxLevel,
        imgID = imgID,
        resType = resType,
        count = count,
        borderType = borderType,
        cost = BPCOST,
        canFoil = canFoil,
        speed = speed,
    };
}
