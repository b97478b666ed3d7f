namespace Game.Shop.Payments;

/// <summary>The gems and offers for money. Answers "PayService.payouts".</summary>
public partial class PayoutVO : BaseVO;
