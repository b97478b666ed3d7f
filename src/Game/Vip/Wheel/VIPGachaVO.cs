namespace Game.Vip.Wheel;

/// <summary>The wheel's offer and slots, and the card on exchange.</summary>
public sealed class VIPGachaVO : BaseVO
{
    public GachaItemVO? VipGacha;
    public VIPGachaPackVO? SummonPack;
    public VIPGachaPackVO? ExchangePack;
    public GachaRetryVO? RetryInfo;
}
