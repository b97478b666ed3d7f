namespace LocalServer.Events.Forests;

public static class ForestError
{
    public const int RaidsLeft = 10959;
    public const int NoTicket = 10965;
    public const int ExplorationOver = 10966;
    public const int NoParty = 25211;
    public const int StillExploring = 25212;
    public const int NotExploring = 25213;
    public const int NoRaidsLeft = 25214;
    public const int RivalGone = 25215;
}
