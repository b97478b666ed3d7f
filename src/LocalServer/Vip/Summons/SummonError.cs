namespace LocalServer.Vip.Summons;

public static class SummonError
{
    public const int NoRetryLeft = 18101;
    public const int CardNotFresh = 18102;
    public const int BoxEmpty = 18103;
    public const int NotVip = 18104;
    public const int LevelTooLow = 18105;
}
