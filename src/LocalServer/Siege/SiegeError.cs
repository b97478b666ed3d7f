namespace LocalServer.Siege;

public static class SiegeError
{
    public const int GarrisonInBattle = 10103;
    public const int WrongRoad = 24101;
    public const int NoEncounter = 24102;
    public const int NotTheOwner = 24103;
    public const int HighestLevel = 24104;
    public const int OtherPrice = 24105;
}
