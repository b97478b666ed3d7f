namespace LocalServer.MiniGames.Snow;

internal static class SnowError
{
    public const int KnockedOut = 10951;
    public const int WeaponGone = 10952;
    public const int CardsMissing = 10953;
    public const int StillStanding = 10954;
}
