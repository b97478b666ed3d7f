namespace Game.Shop.Payments;

/// <summary>The server's verdict on a receipt.</summary>
public sealed class PayResultVO : BaseVO
{
    /// <summary>What came on top of the gems.</summary>
    public List<QuestRewardNewVO>? couponReward;

    /// <summary>Under "success": "true", "alreadyactivated" or "false".</summary>
    public Dictionary<string, string>? result;

    public int gems;
    public List<DeckItemVO>? card;
}
