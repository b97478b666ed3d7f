namespace Engine.Web;

/// <summary>What goes to a server: a GET, or a POST when there is a body.</summary>
public sealed record WebCall(string Url, byte[]? Body, string? ContentType, WebOptions Options);
