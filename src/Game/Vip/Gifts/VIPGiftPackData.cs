namespace Game.Vip.Gifts;

/// <summary>The gift of one VIP level.</summary>
public sealed class VIPGiftPackData
{
    public int LV;
    public bool bClaimed;
    public List<QuestRewardNewVO>? Items;

    /// <summary>What it holds after it is renewed.</summary>
    public List<QuestRewardNewVO>? ItemsNext;
}
