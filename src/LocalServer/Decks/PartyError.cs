namespace LocalServer.Decks;

public static class PartyError
{
    public const int TooCostly = 10006;
    public const int NoLeader = 10015;
    public const int DoubledCard = 12001;
    public const int SquadClosed = 12002;
    public const int NoMoreProfiles = 12003;
    public const int CardInParty = 12004;
}
