namespace Game.Inventory.Rewards;

/// <summary>Cards as item strings.</summary>
public static class BaseItemVoExtension
{
    /// <summary>The card with its evolve level and no count.</summary>
    public static BaseItemVO ConvertByDeckItemVO(this DeckItemVO? card) => card == null
        ? BaseItemVO.Empty
        : new BaseItemVO { type = GDS_TYPE.T_CARD, subtype = card.id, specialType = card.evolveLevel };

    /// <summary>The entry's card with its level and the entry's count.</summary>
    public static BaseItemVO ConvertByQuestRewardNewVO(this QuestRewardNewVO? entry) => entry?.card is { } card
        ? new BaseItemVO { type = GDS_TYPE.T_CARD, subtype = card.id, specialType = card.level, count = entry.count }
        : BaseItemVO.Empty;
}
