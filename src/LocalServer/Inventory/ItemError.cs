namespace LocalServer.Inventory;

public static class ItemError
{
    public const int StaminaFull = 10154;
    public const int ManaFull = 10155;
    public const int NotUsable = 13001;
    public const int NotForSale = 13002;
    public const int Worthless = 13003;
    public const int NoMorePages = 13004;
    public const int NoRoom = 13005;
}
