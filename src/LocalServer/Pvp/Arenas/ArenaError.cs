namespace LocalServer.Pvp.Arenas;

public static class ArenaError
{
    public const int Closed = 20101;
    public const int NotAdmitted = 20102;
    public const int NotEntered = 20103;
    public const int NoSuchRival = 20104;
    public const int NoBattlesLeft = 20105;
    public const int FeeTooHigh = 20106;
}
