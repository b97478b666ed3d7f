namespace LocalServer.GuildWar.Classes;

public static class ClassError
{
    public const int AlreadyLearning = 13201;
    public const int Mastered = 13202;
    public const int ClassTooLow = 13203;
    public const int TooManyAtOnce = 13204;
}
