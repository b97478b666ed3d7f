namespace Game.Events.Donations;

public sealed class DonateRepairVO : BaseVO
{
    public DonateRepairItemVO[]? donateCards;
}
