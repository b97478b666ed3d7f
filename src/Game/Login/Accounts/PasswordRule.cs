namespace Game.Login.Accounts;

/// <summary>What the account service takes for a password.</summary>
public static class PasswordRule
{
    public const int Shortest = 7;

    public static bool IsLongEnough(string password) => password.Length >= Shortest;
}
