namespace Game.Events.Donations;

public sealed class DonateSingleCardVO : BaseVO
{
    public DonateCardItemVO? donateCard;
}
