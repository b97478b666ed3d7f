namespace LocalServer.MiniGames.Snow;

internal static class SnowError
{
    public const int KnockedOut = 10951;
    public const int WeaponGone = 10952;
    public const int CardsMissing = 10953;
    public const int StillStanding = 10954;

    /// <summary>The event is over; leads the client home.</summary>
    public const int Over = 110906;
}
