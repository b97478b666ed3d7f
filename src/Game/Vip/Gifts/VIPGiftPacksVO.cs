namespace Game.Vip.Gifts;

public sealed class VIPGiftPacksVO : BaseVO
{
    public VIPGiftPacksData? WeeklyPacks;

    /// <summary>Only the first pack counts.</summary>
    public VIPGiftPacksData? MonthlyPacks;
}
