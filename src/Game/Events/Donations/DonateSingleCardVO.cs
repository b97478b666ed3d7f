namespace Game.Events.Donations;

public class DonateSingleCardVO : BaseVO
{
    public DonateCardItemVO? donateCard;
}
