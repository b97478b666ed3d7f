namespace Game.Data;

public partial class GDSProxy
{
    private const int TopEvolveLevel = 4;
    private const int TopFoilTier = 4;
    private const int RecastFoilRow = 5;

    /// <summary>What the full card id adds to the base id.</summary>
    public string EvolveLevelSuffix(int evolveLevel) => evolveLevel switch
    {
        2 => "0000",
        3 => "0001",
        TopEvolveLevel => "0002",
        _ => "",
    };

    /// <summary>The key of a card's record. Few cards have a record for the fourth evolve level; the base id answers for the others.</summary>
    public string GetCardFullId(int id, int evolveLevel)
    {
        string key = Utils.IntToString(id) + EvolveLevelSuffix(evolveLevel);
        return evolveLevel == TopEvolveLevel && gds_GetCard(key) == null ? Utils.IntToString(id) : key;
    }

    public GDS_CardVO? gds_GetCard(object? key) => Row(tree?.card, key);

    public GDS_CardVO? gds_GetCard(int id, int evolveLevel) => gds_GetCard(GetCardFullId(id, evolveLevel));

    public GDS_CardVO? gds_GetNextEvolveCard(object? key) => gds_GetCard(gds_GetCard(key)?.nextEvolve);

    public DeckItemVO? GetCardDeckItemVO(object? key) => gds_GetCard(key)?.ToDeckItemVO();

    public DeckItemVO? gds_GetDeckItemVO(int cardId) => GetCardDeckItemVO(cardId);

    /// <summary>New cards for these ids, without those that don't exist.</summary>
    public List<DeckItemVO> gds_GetMulitCard(IEnumerable<int> cardIds) => [.. cardIds.Select(gds_GetDeckItemVO).OfType<DeckItemVO>()];

    public int gds_GetCardOriginalStar(int cardId) => gds_GetCard(cardId)?.Star ?? -1;

    public DeckItemVO gds_GetRandomItemVO() => Tables.card!.ElementAt(Dice.Shared.Next(Tables.card!.Count)).Value.ToDeckItemVO();

    /// <summary>A new card on its highest level.</summary>
    public DeckItemVO? GetMaxLevelCard(object? key)
    {
        if (GetCardDeckItemVO(key) is not { } card)
            return null;

        card.level = card.maxLevel;
        return _Update_HP_ATK(card);
    }

    /// <summary>The hours that a new card of this star stays locked.</summary>
    public float GetHoursCardUnlock(int star) => (Row(tree?.cardDelayUnlockConfig, star)?.cooldown_time ?? 0) / (float)Utils.secondsPerHour;

    /// <summary>The price of a card's next speed level.</summary>
    public GDS_SpeedUp? GetSpeedUpConfig(DeckItemVO card) => Row(tree?.cardSpeedUp, card.speedlv + 1);

    /// <summary>The items that pay for speed.</summary>
    public List<int> GetSpeedUpItemsId() => [.. (tree?.cardSpeedUp ?? []).Values.OfType<GDS_SpeedUp>().Select(row => row.stone_id).Distinct()];

    /// <summary>What foiling costs on an evolve level; the highest has a price of its own for recasting.</summary>
    public GDS_FoilVO? gds_getFoilVO(int tier, bool isRecast)
    {
        if (tree?.foil == null || tier is < 1 or > TopFoilTier)
            return null;

        return Needed(tree.foil, tier == TopFoilTier && isRecast ? RecastFoilRow : tier);
    }

    public int GetFoilCost(bool isRare, int star, int tier, bool isRecast)
    {
        if (gds_getFoilVO(tier, isRecast) is not { } row)
            return 0;

        return star switch
        {
            1 => isRare ? row.RareStar1 : row.CommonStar1,
            2 => isRare ? row.RareStar2 : row.CommonStar2,
            3 => isRare ? row.RareStar3 : row.CommonStar3,
            4 => isRare ? row.RareStar4 : row.CommonStar4,
            5 => isRare ? row.RareStar5 : row.CommonStar5,
            6 => isRare ? row.RareStar6 : row.CommonStar6,
            7 => isRare ? row.RareStar7 : row.CommonStar7,
            8 => isRare ? row.RareStar8 : row.CommonStar8,
            9 => isRare ? row.RareStar9 : row.CommonStar9,
            _ => 0,
        };
    }

    public void GetFoilCost(int star, int tier, bool isRecast, out int common, out int rare)
    {
        common = GetFoilCost(false, star, tier, isRecast);
        rare = GetFoilCost(true, star, tier, isRecast);
    }
}
