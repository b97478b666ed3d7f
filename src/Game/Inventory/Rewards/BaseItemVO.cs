namespace Game.Inventory.Rewards;

/// <summary>A number of one thing, as an item string such as "1_33:5" or "2_5012:3:1" names it.</summary>
public sealed class BaseItemVO
{
    /// <summary>One of <see cref="GDS_TYPE"/>.</summary>
    public int type;

    public int subtype;

    /// <summary>The middle number. For a card its evolve level, or its level where the card vault is concerned.</summary>
    public int specialType = -1;

    public int count;

    public static BaseItemVO Empty { get; } = new();

    public int Id => subtype;
    public bool IsItem => type == GDS_TYPE.T_ITEM;
    public bool IsCard => type == GDS_TYPE.T_CARD;
    public bool IsPlayerInfo => type == GDS_TYPE.T_PLAYERINFO;
    public bool IsEquipment => type == GDS_TYPE.T_EQUIPMENT;

    public DeckItemVO? GetCardDeckItemVO() => IsCard ? GDSProxy.Instance.gds_GetCard(subtype, specialType)?.ToDeckItemVO() : null;

    public ItemVO? GetItemVO() => IsItem ? ItemHelper.GetItemConfig(subtype) : null;

    /// <summary>The name of a card or of a listed item; null for anything else.</summary>
    public string? GetName() => IsCard ? GetCardDeckItemVO()?.Name : GetItemVO()?.itemName;

    public BaseItemVO Copy() => (BaseItemVO)MemberwiseClone();

    public override string ToString() => specialType == 0
        ? FormattableString.Invariant($"{type}_{subtype}:{count}")
        : FormattableString.Invariant($"{type}_{subtype}:{specialType}:{count}");
}
