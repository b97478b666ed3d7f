namespace LocalServer.Events;

/// <summary>Why festivals, daily chest, donation, boat and magic hut refuse.</summary>
public static class EventError
{
    /// <summary>The client goes home once this has been read.</summary>
    public const int FestivalOver = 10660;
    public const int OutOfTime = 10831;
    public const int ChestMissed = 10884;
    public const int DonationRefunded = 10928;
    public const int ChestNotDue = 10929;
    public const int ChestOpened = 10930;
    public const int NoCardPlaced = 10931;
    public const int CardPlacedAlready = 10939;
    public const int DonationsClosed = 10940;
    public const int OfferUsedUp = 25101;
    public const int SlotTaken = 25102;
    public const int FusionRuns = 25103;
    public const int WrongStars = 25104;
    public const int RecipeUsedUp = 25201;
    public const int MaterialsLacking = 25202;

    /// <summary>From 100,000 on the client goes home once the player has read it.</summary>
    public const int Over = 110905;
}
