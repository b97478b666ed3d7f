namespace Game.Platform.Overlay;

public class RedeemVO : BaseVO
{
    public bool redemptionSucccess;
}
