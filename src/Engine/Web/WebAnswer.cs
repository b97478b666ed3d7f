namespace Engine.Web;

/// <summary>What a server answered.</summary>
public sealed record WebAnswer(int StatusCode, byte[] Body);
