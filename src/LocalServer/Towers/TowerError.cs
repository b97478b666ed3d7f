namespace LocalServer.Towers;

public static class TowerError
{
    public const int TooYoung = 10323;
}
