namespace LocalServer.Shop;

public static class ShopError
{
    public const int AdvertsWatched = 10991;
    public const int WeekCardMissing = 10992;
    public const int RewardCollected = 10993;
    public const int SoldOut = 17201;
    public const int OfferGone = 17202;
    public const int NoBidsLeft = 17203;
    public const int BidMadeAlready = 17204;
    public const int TierNotReached = 17205;
}
