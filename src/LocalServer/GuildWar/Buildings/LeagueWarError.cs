namespace LocalServer.GuildWar.Buildings;

public static class LeagueWarError
{
    public const int NoWar = 10377;
    public const int BuildingFull = 10630;
    public const int DefendsElsewhere = 10631;
    public const int TooLateToEnrol = 10632;
    public const int PostsClosed = 10633;
    public const int BattleOver = 10634;
    public const int OwnBuilding = 23201;
    public const int NoSupplies = 23202;
    public const int NotInside = 23203;
    public const int NoDefender = 23204;
    public const int SuppliesFull = 23205;
    public const int NoRefillsLeft = 23206;
    public const int NotMarching = 23207;
}
