namespace Game.Events.Donations;

public sealed class DonateSingleRepairItemVO : BaseVO
{
    public DonateCardItemVO? donateCard;
    public DonateRepairItemVO? repairCard;
}
