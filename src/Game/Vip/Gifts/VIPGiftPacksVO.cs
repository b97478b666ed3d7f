namespace Game.Vip.Gifts;

public class VIPGiftPacksVO : BaseVO
{
    public VIPGiftPacksData? WeeklyPacks;

    /// <summary>Only the first pack counts.</summary>
    public VIPGiftPacksData? MonthlyPacks;
}
