namespace Game.Shop.Gambling;

/// <summary>The offers of the random shop; answers all its requests.</summary>
public sealed class GamblingShopVO : BaseVO
{
    public List<GamblingShopItemVO> items = [];

    /// <summary>Seconds, from the reply on, during which new offers cost <see cref="refreshGems"/>.</summary>
    public int refreshCountdown;

    public int refreshGems;

    /// <summary>What a purchase gave.</summary>
    public List<QuestRewardNewVO> results = [];

    private float arrival;

    public float UntilFreeRenewal => refreshCountdown - (Clock.RealTime - arrival);

    public void FixData() => arrival = Clock.RealTime;
}
