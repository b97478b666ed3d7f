namespace Engine.Web;

/// <summary>What a server answered.</summary>
public sealed record WebAnswer(int StatusCode, byte[] Body)
{
    /// <summary>Why this is no good answer, or null when it is one.</summary>
    public string? Error => StatusCode is >= 200 and <= 299 ? null : $"The server answered with status {StatusCode}.";
}
