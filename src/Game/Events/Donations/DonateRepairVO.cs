namespace Game.Events.Donations;

public class DonateRepairVO : BaseVO
{
    public DonateRepairItemVO[]? donateCards;
}
