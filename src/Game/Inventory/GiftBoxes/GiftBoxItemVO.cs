namespace Game.Inventory.GiftBoxes;

/// <summary>A gift, or one of the things that came out of a chest.</summary>
public sealed class GiftBoxItemVO
{
    public string? name;
    public int giftGid;

    /// <summary>One of <see cref="GDS_TYPE"/>, as a text.</summary>
    public string? type;
    public int id;
    public int count;

    /// <summary>The key of the text that says where it comes from.</summary>
    public string? from;
    public string? getTime;

    /// <summary>For a gift of the login bonus, its day.</summary>
    public int day;
    public string? source;

    /// <summary>It is opened on the spot rather than collected.</summary>
    public bool IsChest => source == "4";

    public RewardBaseVO ToReward() => new(Utils.NumberOf(type) ?? 0, id, count);
}
