namespace LocalServer.Shop.Subscriptions;

/// <summary>A card that is bought for some days and has a gift on each. Days are counted from 1970; one that is missed is gone.</summary>
public abstract class DailyCard(int days)
{
    /// <summary>The first day without the card.</summary>
    public long EndDay { get; set; }

    public long GiftDay { get; set; }

    /// <summary>Today included.</summary>
    public int DaysLeft(Player player) => (int)Math.Max(EndDay - player.Today, 0);

    public bool IsGiftWaiting(Player player) => DaysLeft(player) > 0 && GiftDay != player.Today;

    public void Extend(Player player) => EndDay = Math.Max(EndDay, player.Today) + days;

    public void TakeGift(Player player, int refusal)
    {
        Refusal.Unless(IsGiftWaiting(player), refusal);
        GiftDay = player.Today;
    }
}
