namespace Game.Cards;

/// <summary>
/// A card that someone owns, or that is shown as if. Lists, tiles and card pictures share the record, so all of them
/// see a change.
/// </summary>
public partial class DeckItemVO : StorageItemVO
{
    private const int Locked = 1;
    private const int Unlocking = 2;

    /// <summary>As the server sent it; screens show <see cref="Name"/>.</summary>
    public string? name;

    /// <summary>The card's family, whatever it has evolved to.</summary>
    public int baseId;

    /// <summary>The card in its present form.</summary>
    public int id;

    public int level = 1;
    public int maxLevel;

    /// <summary>Health, with what the foil adds; likewise the attack.</summary>
    public int HP;

    public int ATK;
    public int skillId;

    /// <summary>One of <see cref="ClanType"/>.</summary>
    public int clan;

    public int gender;

    /// <summary>What the card costs in a party.</summary>
    public int cost;

    public int star;
    public int timestamp;

    /// <summary>What the card sells for.</summary>
    public int gold;

    /// <summary>The experience gathered on this level.</summary>
    public int exp;

    /// <summary>The experience that the next level takes.</summary>
    public int EXP;

    /// <summary>1 for a card that has not evolved.</summary>
    public int evolveLevel;

    public int imgID;
    public int maxEvolveLevel;

    /// <summary>Health on the first level.</summary>
    public int baseHP;

    public int baseATK;

    /// <summary>0 for flat art, 1 for layered art that moves.</summary>
    public int resType;

    /// <summary>Not 0 when the card may go beyond the limit of the storage.</summary>
    public int canExceed;

    /// <summary>When the player got the card.</summary>
    public int get;

    public int multipleHP = 1;
    public int multipleATK = 1;
    public int count = 1;

    /// <summary>0 unlocked, 1 locked, 2 unlocking.</summary>
    public int lock_state;

    /// <summary>Seconds that unlocking takes, from <see cref="fixed_time"/> on.</summary>
    public int unlock_countdown;

    /// <summary>The real seconds since start at which this record was made.</summary>
    [NotOnWire] public float fixed_time = Clock.RealTime;

    /// <summary>1 while the card stands in a party.</summary>
    public int parted;

    /// <summary>1 while any party has a place for the card, even one that could do without it.</summary>
    public int spared;

    public int isNew;

    /// <summary>1 when the player's catalog has the card.</summary>
    public int collected;

    public bool isFoil;
    public int canFoil;

    /// <summary>The lowest and the highest foil bonus, in percent.</summary>
    public int[] foilFactor = [5, 20];

    /// <summary>This card's foil bonus in percent.</summary>
    public int foilBonus;

    public bool isRecast;
    public int foilExtraHP;
    public int foilExtraATK;
    public int commonProgress;
    public int rareProgress;

    /// <summary>What the progress has to reach, by <see cref="FoilType"/>.</summary>
    public int[] foilLimit = [0, 0];

    /// <summary>Speed, with what the speed levels add.</summary>
    public int speed;

    public int speedlv;

    /// <summary>What an upgrade would make of the card, while an upgrade screen shows it.</summary>
    public int previewHP;

    public int previewATK;
    public int previewMaxHP;
    public int previewMaxATK;

    public enum FoilType
    {
        common = 0,
        rare = 1,
    }

    public string Name => Names.OfCard(id);
    public bool IsRecast => isRecast;
    public bool IsFoil => isFoil;
    public bool IsLayered => resType == 1;
    public bool CanFoil => canFoil != 0;
    public bool IsLocked => lock_state == Locked || IsUnlocking;
    public bool IsUnlocking => lock_state == Unlocking && Clock.RealTime < fixed_time + unlock_countdown;
    public bool IsParted => parted == 1;
    public bool IsSpared => spared == 1 || IsParted;
    public bool canEvolve => evolveLevel < maxEvolveLevel;
    public bool isSuperStar => star >= GameConstant.superStar && !canEvolve;

    /// <summary>The player should be warned before spending the card.</summary>
    public bool IsHighPrice() => isFoil || IsInFoilProgress() || speedlv > 0;

    /// <summary>Whether the card may be spent without the player having chosen it.</summary>
    public bool CanGoUnasked() => !(IsLocked || IsSpared || IsHighPrice());

    public bool IsHighRare() => star > 6;

    public bool IsEvolved() => evolveLevel > 1;

    /// <summary>A card that is meant to be fed to others.</summary>
    public bool IsFeederCard() => baseId is (>= 1001 and <= 1003) or (>= 91005 and <= 91008);

    public bool IsInFoilProgress() => commonProgress != 0 || rareProgress != 0;

    public bool CanRecast() => isFoil && evolveLevel == 4 && foilBonus < foilFactor[1];

    public int getBonusHP() => Bonus(HP);

    public int getBonusATK() => Bonus(ATK);

    /// <summary>The speed as text, with what the speed levels add or would add.</summary>
    public string GetSpeedDesc(int speedUp)
    {
        int plain = speed - speedlv;
        int added = speedUp + speedlv;
        return added < 1 ? $"{plain}" : $"{plain} [FF00FF](+{added})[-]";
    }

    public float GetFoilProgress(FoilType type) => GetFoilProgress(type, out _, out _);

    /// <summary>How far foiling has come, 0 to 1. A foiled card starts from 0.</summary>
    public float GetFoilProgress(FoilType type, out int value, out int maxValue)
    {
        value = ProgressOf(type);
        maxValue = foilLimit[(int)type];
        return maxValue == 0 || isFoil ? 0 : value / (float)maxValue;
    }

    /// <summary>Adds material and tells whether it is enough now.</summary>
    public bool AddFoilProcess(FoilType type, int count)
    {
        int limit = foilLimit[(int)type];
        ref int progress = ref ProgressOf(type);

        if (progress < limit)
            progress += count;

        return progress >= limit;
    }

    /// <summary>Looks up how much material foiling this card takes.</summary>
    public void UpdateFoilLimit()
    {
        int star = GDSProxy.Instance.gds_GetCardOriginalStar(baseId);
        GDSProxy.Instance.GetFoilCost(star, evolveLevel, isRecast, out foilLimit[0], out foilLimit[1]);
    }

    /// <summary>Takes over what makes up the card itself, but not how many there are nor what a foil would cost.</summary>
    public DeckItemVO CopyFrom(DeckItemVO o)
    {
        name = o.name;
        baseId = o.baseId;
        gid = o.gid;
        id = o.id;
        level = o.level;
        maxLevel = o.maxLevel;
        HP = o.HP;
        ATK = o.ATK;
        skillId = o.skillId;
        clan = o.clan;
        gender = o.gender;
        cost = o.cost;
        star = o.star;
        timestamp = o.timestamp;
        gold = o.gold;
        exp = o.exp;
        EXP = o.EXP;
        evolveLevel = o.evolveLevel;
        imgID = o.imgID;
        maxEvolveLevel = o.maxEvolveLevel;
        baseHP = o.baseHP;
        baseATK = o.baseATK;
        resType = o.resType;
        borderType = o.borderType;
        lock_state = o.lock_state;
        unlock_countdown = o.unlock_countdown;
        parted = o.parted;
        spared = o.spared;
        isFoil = o.isFoil;
        foilBonus = o.foilBonus;
        foilExtraHP = o.foilExtraHP;
        foilExtraATK = o.foilExtraATK;
        commonProgress = o.commonProgress;
        rareProgress = o.rareProgress;
        previewMaxHP = o.previewMaxHP;
        previewMaxATK = o.previewMaxATK;
        speed = o.speed;
        speedlv = o.speedlv;
        get = o.get;
        fixed_time = o.fixed_time;
        return this;
    }

    /// <summary>The same card was locked or unlocked.</summary>
    public void TakeLock(DeckItemVO changed) =>
        (lock_state, unlock_countdown, fixed_time) = (changed.lock_state, changed.unlock_countdown, changed.fixed_time);

    /// <summary>A copy that shares the foil's bounds and limits with this record.</summary>
    public virtual DeckItemVO Clone() => (DeckItemVO)MemberwiseClone();

    private int Bonus(int value) => (int)(value * (level >= maxLevel ? 0.1f : 0.05f));

    private ref int ProgressOf(FoilType type)
    {
        if (type == FoilType.common)
            return ref commonProgress;

        return ref rareProgress;
    }
}
