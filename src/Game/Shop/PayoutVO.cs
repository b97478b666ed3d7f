namespace Game.Shop;

/// <summary>The gems and offers for money. Answers "PayService.payouts".</summary>
public partial class PayoutVO : BaseVO;
