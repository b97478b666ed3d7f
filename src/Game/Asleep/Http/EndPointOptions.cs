namespace Game.Asleep.Http;

/// <summary>How to tell a server, while nothing else is asked, that somebody is still there.</summary>
/// <param name="KeepAliveUrl">Follows the server's address.</param>
/// <param name="KeepAliveInterval">Seconds of silence that the server allows.</param>
public readonly record struct EndPointOptions(bool KeepAlive, string? KeepAliveUrl, int KeepAliveInterval);
