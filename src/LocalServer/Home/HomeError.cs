namespace LocalServer.Home;

public static class HomeError
{
    public const int ChestClosed = 10941;
}
