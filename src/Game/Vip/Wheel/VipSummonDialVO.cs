namespace Game.Vip.Wheel;

/// <summary>What the wheel opens with.</summary>
public sealed record VipSummonDialVO(VIPGachaPackVO? gachaItemsVo, GachaRetryVO? retryInfo);
