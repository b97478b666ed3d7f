namespace LocalServer.Login;

/// <summary>A password that a client sent, after the slow look at it.</summary>
/// <param name="Hash">The stored hash that it was held against, or one for a new account.</param>
internal sealed record CheckedPassword(string? Hash, bool IsRight)
{
    /// <summary>Whether it opens what has this hash. One that was changed since the look stays closed.</summary>
    public bool Opens(string? stored) => IsRight && stored != null && stored == Hash;
}
