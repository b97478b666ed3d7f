namespace Game.Events.Donations;

public class DonateSingleRepairItemVO : BaseVO
{
    public DonateCardItemVO? donateCard;
    public DonateRepairItemVO? repairCard;
}
