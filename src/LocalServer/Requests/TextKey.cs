namespace LocalServer.Requests;

/// <summary>An argument of a refusal or a hint that is a text itself. The client gets it in its language.</summary>
public sealed record TextKey(string Key);
