namespace LocalServer.Requests;

/// <summary>
/// Why the server refuses. Up to 10000 the client restarts or locks the game, 20000 is silent, from 100000 on it goes back
/// home; all others show their text. A subsystem's own codes live in its folder, their texts beside its other texts.
/// </summary>
public static class ErrorCode
{
    public const int UnknownAction = 15;
    public const int SignInAgain = 2001;
    public const int Maintenance = 2002;
    public const int Banned = 3001;
    public const int Suspended = 3002;
    public const int Silent = 20000;

    /// <summary>The account or its token is not known here; the client offers its account screen.</summary>
    public const int UnknownAccount = 11010;

    public const int NothingToClaim = 10872;
    public const int Malformed = 10901;
    public const int WrongSignature = 10902;
    public const int ServerFault = 10903;
    public const int NotStored = 10904;
    public const int NoSuchPlayer = 10909;

    /// <summary>The event or the phase is over, or hasn't begun.</summary>
    public const int NotRunning = 10906;

    public const int NotEnoughGems = 10911;
    public const int NotEnoughGold = 10912;
    public const int NotEnoughItems = 10913;
    public const int NotEnoughPoints = 10914;
    public const int AlreadyClaimed = 10915;
    public const int NotThere = 10916;
}
