namespace Game.Inventory.Rewards;

/// <summary>A reward: a number of one thing.</summary>
public class RewardBaseVO : StorageItemVO
{
    /// <summary>One of <see cref="GDS_TYPE"/>.</summary>
    public int type;

    /// <summary>The thing's id within its type.</summary>
    public int subtype;

    public int count;

    /// <summary>One of <see cref="SpecialItemType"/>.</summary>
    public int specialType;

    /// <summary>Another spelling of the instance id, which some replies use.</summary>
    public int gId;

    /// <summary>For a subscription box, not 0 while there is something to claim.</summary>
    public int param1;

    public string? fix_icon;
    public string? fix_name;
    public string? fix_desc;

    public RewardBaseVO()
    {
    }

    public RewardBaseVO(int type, int subtype, int count) => setValue(type, subtype, count);

    public bool IsItem => type == GDS_TYPE.T_ITEM;
    public bool IsCard => type == GDS_TYPE.T_CARD;
    public bool IsEquipment => type == GDS_TYPE.T_EQUIPMENT;

    public bool IsVAp => IsPlayerValue(PLAYER_SUBTYPE.ST_CUR_AP);
    public bool IsVBp => IsPlayerValue(PLAYER_SUBTYPE.ST_CUR_BP);
    public bool IsFriendPoint => IsPlayerValue(PLAYER_SUBTYPE.ST_FRIEND_POINT);
    public void setValue(int type, int subtype, int count)
    {
        this.type = type;
        this.subtype = subtype;
        this.count = count;
    }

    /// <summary>Whether the other is as many of the same thing.</summary>
    public bool isEqual(RewardBaseVO other) => type == other.type && subtype == other.subtype && count == other.count;

    /// <summary>Looks up icon, name and description. Cards are named by their own record and keep what they had.</summary>
    public override void fixData()
    {
        string name = fix_name ?? "", description = fix_desc ?? "", icon = fix_icon ?? "";
        ResourcePathConfig.ItemPathConfig(type, subtype, ref name, ref description, ref icon);
        (fix_name, fix_desc, fix_icon) = (name, description, icon);
        if (gId > 0 && gid < 1)
            gid = gId;
    }

    /// <summary>Null when this is no card, or one that the static data lacks.</summary>
    public GDS_CardVO? GetCard() => IsCard ? GDSProxy.Instance.gds_GetCard(subtype) : null;

    public DeckItemVO? GetCardDeckItemVO() => GetCard()?.ToDeckItemVO();

    private bool IsPlayerValue(int value) => type == GDS_TYPE.T_PLAYERINFO && subtype == value;
}
