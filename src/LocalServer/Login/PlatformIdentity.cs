namespace LocalServer.Login;

/// <summary>Who somebody is to a game service or a social network.</summary>
/// <param name="Type">"googleplay", "facebook" or "gamecenter".</param>
/// <param name="Token">What the platform gave the player to prove it.</param>
public sealed record PlatformIdentity(string Type, string Id, string Token)
{
    internal string Key => $"{Type} {Id}";
}
