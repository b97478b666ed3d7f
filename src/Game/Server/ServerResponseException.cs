namespace Game.Server;

/// <summary>The server refused what a model asked for.</summary>
public sealed class ServerResponseException(string? message) : Exception("Server Error : " + message);
