namespace Game.Shop.Payments;

public sealed class PaymentRewardPage : Component
{
    public const int MAX_COUNT = 4;

    public RewardStrip cells = null!;
}
