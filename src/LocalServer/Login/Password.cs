using System.Globalization;
using System.Security.Cryptography;

namespace LocalServer.Login;

/// <summary>Passwords are never kept, only what can tell whether one is right: "rounds.salt.hash".</summary>
public static class Password
{
    public const int Shortest = 7;
    public const int Longest = 200;

    private const int Rounds = 210_000;
    private const int Bytes = 32;

    /// <summary>Letters and digits that nobody takes for one another.</summary>
    private const string Readable = "abcdefghjkmnpqrstuvwxyz23456789";

    /// <summary>Checked when there is no account, so that an address without one takes as long as any other.</summary>
    private static readonly string Nobody = Hash(New());

    public static string New() => RandomNumberGenerator.GetString(Readable, 16);

    public static string Hash(string password)
    {
        byte[] salt = RandomNumberGenerator.GetBytes(Bytes);
        return $"{Rounds}.{Convert.ToBase64String(salt)}.{Convert.ToBase64String(Derive(password, salt, Rounds))}";
    }

    public static bool Matches(string password, string? hash)
    {
        string[] parts = (hash ?? Nobody).Split('.');
        byte[] derived = Derive(password, Convert.FromBase64String(parts[1]), int.Parse(parts[0], CultureInfo.InvariantCulture));
        return CryptographicOperations.FixedTimeEquals(derived, Convert.FromBase64String(parts[2])) && hash != null;
    }

    private static byte[] Derive(string password, byte[] salt, int rounds) =>
        Rfc2898DeriveBytes.Pbkdf2(password, salt, rounds, HashAlgorithmName.SHA512, Bytes);
}
