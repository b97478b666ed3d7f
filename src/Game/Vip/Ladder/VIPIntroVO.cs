namespace Game.Vip.Ladder;

public sealed class VIPIntroVO : BaseVO
{
    public bool CanClaimGift;

    /// <summary>Of all levels, in their order.</summary>
    public VIPGiftPacksData? WeeklyPacks;
}
