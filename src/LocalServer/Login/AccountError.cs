namespace LocalServer.Login;

/// <summary>Why an account could not be made or opened. The client has texts of its own for some of these.</summary>
public static class AccountError
{
    /// <summary>Said of unknown addresses and of wrong passwords alike.</summary>
    public const int WrongLogin = 10319;
    public const int AddressTaken = 10379;
    public const int WeakPassword = 10919;
    public const int TooManyTries = 10921;
    public const int HasAccount = 112288;
    public const int NoAddress = 112296;
}
