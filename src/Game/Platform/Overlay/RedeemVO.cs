namespace Game.Platform.Overlay;

public sealed class RedeemVO : BaseVO
{
    public bool redemptionSucccess;
}
